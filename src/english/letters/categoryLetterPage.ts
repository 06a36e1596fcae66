import { Texture } from "pixi.js";
import { SoundManager } from "#core/SoundManager";
import { Utils } from "#core/Utils";
import { DBCenter } from "#course/DBCenter";
import { ease } from "#platform/ease";
import { download } from "#platform/http";
import { res } from "#platform/resources/Resources";
import { Scope } from "#platform/Scope";
import { Skinned } from "#platform/view/Component";
import { type Taps, wire } from "#screens/controls";
import { CategoryLetterSkin, letterGames, songButtons } from "#skins/english/categoryLetter";
import { eDBCenter } from "../eDBCenter";
import { LoadingNet } from "../loadingViews";
import { openPage, Page } from "../Page";
import { alphabetSong } from "./alphabetSong";
import { itemsOf, letters } from "./items";
import type * as pages from "./screens";

const SLIDE_MS = 300;
/** The welcome comes in from here, by one unit a tick. */
const TICKER_X = 600;
const TICK_MS = 20;
/** The partner whose build has a welcome of its own. */
const ORVEL = 1809;

type LetterPage = Exclude<keyof typeof pages, "categoryLetterPage">;

/** The old letter course's menu: the song and the letters, three at a time, each letter with its five games. */
export class categoryLetterPage extends Skinned(CategoryLetterSkin, Page) {
  /** The panel that is shown. */
  currentIndex = 0;
  /** What the next page is opened with. */
  letter = "";
  #slide = new Scope();

  constructor() {
    super();
    const isOrvel = eDBCenter.ins.pid === ORVEL;
    this.msgLabel.text = isOrvel ? "Welcome to Orvel English" : "欢迎小朋友来到 Pimbo English";
    this.msgLabel.x = TICKER_X;
    if (DBCenter.isKnown) this.#showUser();
    res.createGroup(
      "gameLetterPart",
      letters.flatMap((letter) => itemsOf(letter)).map((item) => `${item}_png`),
    );
  }

  protected get home() {
    return "mainPage" as const;
  }

  override onShow(): void {
    super.onShow();
    const { msgLabel } = this;
    this.scope.every(TICK_MS, () => {
      if (--msgLabel.x < -msgLabel.width) msgLabel.x = TICKER_X;
    });
  }

  override addEvents(): void {
    super.addEvents();
    const taps: Taps = { turnLeft: () => this.moveLeft(), turnRight: () => this.moveRight() };
    for (const letter of letters) {
      const capital = letter.toUpperCase();
      taps[`${letter}Btn`] = () => this.#enter("GameLetterPage", capital);
      for (const game of letterGames)
        taps[`gameLetter${game}${capital}`] = () => this.#enter(`GameLetter${game}Page`, letter);
    }
    for (const name of songButtons)
      taps[name] = () => this.#enter("GameLetterSongPage", name, "gameLetterSong", alphabetSong.key);
    wire(this, this.scope, taps);
  }

  moveLeft(): void {
    this.#turn(-1);
  }

  moveRight(): void {
    this.#turn(1);
  }

  /** No button leads to this game. */
  enterGameLetterJump(letter: string): void {
    Utils.btnClickEff();
    this.#enter("GameLetterJumpPage", letter);
  }

  readonly showGameLetter = this.#showing("GameLetterPage");
  readonly showGameLetterStickFind = this.#showing("GameLetterStickFindPage");
  readonly showGameLetterPair = this.#showing("GameLetterPairPage");
  readonly showGameLetterCut = this.#showing("GameLetterCutPage");
  readonly showGameLetterSound = this.#showing("GameLetterSoundPage");
  readonly showGameLetterSong = this.#showing("GameLetterSongPage");
  readonly showGameLetterJump = this.#showing("GameLetterJumpPage");

  /** What puts that page in the menu's place, for a letter or else for the last one. */
  #showing(page: LetterPage): (letter?: string) => void {
    return (letter) => {
      this.letter = letter || this.letter;
      this.close();
      openPage(page, this.letter);
    };
  }

  #enter(page: LetterPage, letter: string, group = "gameLetterPart", song = ""): void {
    this.letter = letter;
    LoadingNet.Ins.set("", "", "fruit");
    LoadingNet.Ins.cover(
      // The song first: its group would have it come at once.
      Promise.all([SoundManager.loadSong(song), res.loadGroup(group)]),
      0,
      this.#showing(page),
    );
  }

  #turn(by: 1 | -1): void {
    const panels = this.letterArray;
    panels[this.currentIndex]!.visible = false;
    this.currentIndex = (this.currentIndex + by + panels.length) % panels.length;
    const panel = panels[this.currentIndex]!;
    this.#slide.end();
    this.#slide = this.scope.child();
    // Also a panel that is left on its way is found at its place.
    this.#slide.own(() => {
      panel.x = 0;
    });
    panel.visible = true;
    panel.x = by * this.width;
    this.#slide.move(panel).to({ x: 0 }, SLIDE_MS, ease.circInOut);
  }

  #showUser(): void {
    const { gold = 0, avatar } = eDBCenter.ins;
    this.login.visible = false;
    this.userInfo.visible = true;
    this.userid.text = DBCenter.userid;
    this.gold.text = gold;
    if (avatar) this.#showAvatar(avatar).catch(() => console.log(`加载资源${avatar}出错`));
  }

  async #showAvatar(address: string): Promise<void> {
    const pixels = await createImageBitmap(await download(address));
    if (this.destroyed) return;
    const texture = Texture.from(pixels);
    this.once("destroyed", () => texture.destroy(true));
    this.avatar.sprite.texture = texture;
    this.avatar.mask = this.masksp.draw;
    this.avatar.layout();
  }
}

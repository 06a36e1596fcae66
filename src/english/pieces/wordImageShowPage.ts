/*
 * Fills a card with a frame picked at random, the picture and both written words, grows it from
 * nothing, then hands a list of timed cues to inTurn. The cues say the Chinese word, say the other
 * word while its picture swells, end the speech scope that isSpeaking reads, and close the page.
 */
import { Panel } from "#core/Panel";
import { single } from "#core/single";
import { whenSaid } from "#core/speak";
import { Utils } from "#core/Utils";
import { between } from "#platform/chance";
import { ease } from "#platform/ease";
import type { Scope } from "#platform/Scope";
import { Skinned } from "#platform/view/Component";
import { WordImageShowSkin } from "#skins/english/wordCard";
import { written } from "../words";
import { inTurn } from "./inTurn";

/** From the card to its first word. */
const SPEAK_MS = 800;

/** Shows and says what the child has put together, above the page, which still hears touches. */
export class wordImageShowPage extends Skinned(WordImageShowSkin, Panel) {
  static get Ins(): wordImageShowPage {
    return single(wordImageShowPage);
  }

  #speech?: Scope;

  constructor() {
    super();
    this.eventMode = "none";
  }

  /** Until both words have been heard. */
  get isSpeaking(): boolean {
    // False before the first show, when there is no scope to ask. It turns true as soon as show
    // runs, so the silence before the first voice counts as speaking too.
    return this.#speech?.ended === false;
  }

  /** It lets the page end what that is saying. */
  show(word: string, chineseWord: string, isPageSpeaking = () => false): void {
    this.open();
    const { scope, wordImageShow, objImg } = this;
    this.kuang.source = `wordImgKuang${between(1, 5)}_png`;
    this.englishWord.text = written(word);
    this.chineseWord.text = written(chineseWord);
    objImg.source = `${word}_png`;
    objImg.fit(230);
    objImg.zoom = 1;
    wordImageShow.zoom = 0;
    scope.move(wordImageShow).to({ zoom: 1 }, 300, ease.sineOut);
    const turn = Utils.rotate(this.bgQuan, 6000, true);
    scope.own(() => turn.stop());
    const swell = () => {
      scope.move(objImg).to({ zoom: 1.2 }, 300, ease.sineOut).to({ zoom: 1 }, 300, ease.sineOut);
    };
    const speech = scope.child();
    this.#speech = speech;
    // A function, because inTurn counts its times from the moment it is called, which must be
    // after the page's own voice. With nothing to wait for, the card closes at the earliest 800 +
    // 2400 = 3200 ms after show, and later if the voices run long.
    const say = () =>
      inTurn(scope, [
        { at: 0, voice: `${chineseWord}_mp3` },
        { at: 1000, voice: `${word}_mp3`, begun: swell },
        { at: 0, begun: () => speech.end() },
        { at: 2400, begun: () => this.close() },
      ]);
    scope.after(SPEAK_MS, () => whenSaid(scope, isPageSpeaking, say));
  }
}

import { hear, MsgManager } from "#core/buses";
import { Effects } from "#core/effects/Effects";
import { Panel } from "#core/Panel";
import { ResManager } from "#core/ResManager";
import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import { courses } from "#course/courses";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import type { Timer } from "#platform/clock";
import { host } from "#platform/host";
import type { Scope } from "#platform/Scope";
import { store } from "#platform/store";
import { Skinned } from "#platform/view/Component";
import { askConsent, parentTaps, showAccount, showMoreLessons, wire } from "#screens/controls";
import { leaveFor, makeDetour, openPlainHome } from "#screens/homes";
import { flyAcross } from "#screens/homes/flyAcross";
import { HomePanel } from "#screens/homes/HomePanel";
import { MainPageSkin, PANORAMA } from "#skins/english/main";
import { byName } from "#skins/screens/homeParts";
import { eDBCenter } from "../eDBCenter";
import { LoadingCategory } from "../loadingViews";
import { chapterOf, type Topic, topics } from "../topics";
import { isReached, restoreProgress } from "./progress";
import type { TopicEntry } from "./TopicEntry";

/** From the world's coming to rest to the first figure's turn, and from one turn to the next. */
const FIRST_TURN_MS = 1000;
const TURN_MS = 2000;

const groupsOf = (topic: Topic) => ["englishCategory", `topic_${topic}`];

/** The scene course's home: a road through a wide world, with a topic at each bend. Every topic can be entered. */
export class mainPage extends Skinned(MainPageSkin, Panel) {
  static get Ins(): mainPage {
    return single(mainPage);
  }

  readonly entries = byName(topics, (topic) => this[`${topic}Btn`]);
  /** It hasn't been open since the child was at the hub. */
  #isNew = true;
  #carousel?: Timer;
  #pointing?: Scope;
  /** The topic to go on with, as it was last shown. */
  #furthest?: TopicEntry;
  readonly #butterfly = Utils.createMovieClip("hd");

  constructor() {
    super();
    if (store.get("version") === null) store.set("version", eDBCenter.ins.version);
    // A parent may log in from a chapter's page, too.
    MsgManager.on("updateUserInfo", () => this.updateUserInfo());
    this.myScroller.onRest = () => this.gundong();
    this.#populate();
  }

  override onShow(): void {
    super.onShow();
    if (this.#isNew) {
      SoundManager.stopMusic();
      for (const question of ["getDeviceId", "isShowAppMarket"]) host.send(question, 0);
    }
    this.#isNew = false;
    DBCenter.enter("en");
    SoundManager.playMusic("bgMain_mp3");
    wire(this, this.scope, {
      ...parentTaps,
      ...Object.fromEntries(topics.map((topic) => [`${topic}Btn`, () => this.enterCategory(topic)])),
      letterBtn: () => this.#enterCourse("zm"),
      pyBtn: () => this.#enterCourse("py"),
      testGroup: () => makeDetour(this, "ClassTestMainPanel", "en"),
      moreGroup: () => this.closePage(),
      btn_Close: () => this.closePage(),
    });
    hear(this.scope, "isShowAppMarket", () => this.updateAppMarketInfo());
    this.updateAppMarketInfo();
    this.updateUserInfo();
    this.gundong();
    this.#enliven();
    askConsent();
  }

  override onResize(): void {
    this.mainGroup.y = (this.height - PANORAMA.height) / 2;
    this.myScroller.keepInRange();
  }

  /** Progress is restored, and shown by the locks, only for a child with an account. */
  updateUserInfo(): void {
    LessonManager.restoreAccount();
    showAccount(this);
    const { isKnown } = DBCenter;
    restoreProgress();
    for (const topic of topics) this.entries[topic].suo.visible = !(isKnown && isReached(topic));
    this.fruitBtn.suo.visible = false;
    if (this.IsShow) this.#showFurthest();
  }

  updateAppMarketInfo(): void {
    for (const part of [this.moreGroup, this.btn_Close]) part.visible = DBCenter.isShowAppMarket === "1";
  }

  enterCategory(topic: Topic): void {
    this.#load(topic, groupsOf(topic), () => leaveFor(this, chapterOf(topic).page));
  }

  /** To the hub of all courses, which starts its music anew. */
  closePage(): void {
    this.#isNew = true;
    SoundManager.stopMusic();
    leaveFor(this, "MainPanel");
  }

  /** The figures in view take turns to move, round after round. */
  gundong(): void {
    this.#carousel?.stop();
    this.shouYeDonghuaLunBo();
    this.#carousel = this.scope.every(FIRST_TURN_MS + TURN_MS * this.#inView.length, () =>
      this.shouYeDonghuaLunBo(),
    );
  }

  shouYeDonghuaLunBo(): void {
    for (const [i, entry] of this.#inView.entries())
      this.scope.after(FIRST_TURN_MS + i * TURN_MS, () => entry.greet());
  }

  /** The topics of which two thirds can be seen. */
  get #inView(): TopicEntry[] {
    const { scrollX, width } = this.myScroller;
    return Object.values(this.entries).filter(
      (entry) => entry.x - scrollX > entry.width / 6 && entry.x - scrollX <= width - entry.width / 6,
    );
  }

  #enterCourse(code: "zm" | "py"): void {
    this.#load("park", [courses[code].module], () => {
      this.close();
      HomePanel.cameFrom = "en";
      openPlainHome(code);
    });
  }

  /** Shows a topic's place while the groups come. */
  #load(place: Topic, groups: string[], then: () => void): void {
    const loading = new Promise<void>((done) => ResManager.whenLoaded(groups, done));
    LoadingCategory.Ins.set("", "", place);
    LoadingCategory.Ins.cover(loading, 0, then);
  }

  /** A finger taps the topic to go on with; the world moves only for one that is new. */
  #showFurthest(): void {
    const topic = topics.filter(isReached).at(-1)!;
    const entry = this.entries[topic];
    // It is the one that the child is likely to enter.
    ResManager.whenLoaded(groupsOf(topic), () => {});
    if (entry !== this.#furthest) this.myScroller.bringIntoView(entry);
    this.#furthest = entry;
    this.#pointing?.end();
    this.#pointing = this.scope.child();
    this.finger.pointAt(entry, this.#pointing, { x: 95, y: 128 });
    this.#pointing.pulse(entry, 1.05, 900);
    this.#pointing.own(() => {
      entry.zoom = 1;
    });
  }

  #populate(): void {
    const { width, height, count } = PANORAMA;
    for (let i = 0; i < count; i++)
      Utils.playDb(`shouye0${i + 1}`, this.scenery, { motion: "idle", x: (i + 0.5) * width, y: height });
    Utils.playDb("shouyeyun", this.sky, { motion: "yun01", x: 300, y: 170 });
    Utils.playDb("shouyeyun", this.sky, { motion: "yun02", x: 900, y: 190, scaleX: 0.7 });
    Utils.playDb("bird", this.donghuaGroup, { motion: "fly", scaleX: 0.6 });
    this.sky.addChild(this.donghuaGroup);
    if (this.#butterfly) this.scenery.addChild(this.#butterfly.gotoAndPlay("flyLeft", 0));
    showMoreLessons(this.moreGroup);
    // Scrolling then moves the world as a whole, and not each of its corners.
    this.mainGroup.enableRenderGroup();
  }

  #enliven(): void {
    flyAcross(this.donghuaGroup, this, this.scope);
    const butterfly = this.#butterfly;
    if (!butterfly) return;
    butterfly.position.set(40, 440);
    const floating = Effects.floatUpdown(butterfly, 5000, true, 50);
    this.scope.own(() => floating.stop());
  }
}

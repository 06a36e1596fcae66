/*
 * Sets up the sentence games whose pictures hide under covers: each page names its kind of cover
 * and its scripts, while peeking, speaking and judging are inherited. A right answer is praised at
 * once and its cover opens a second later, as the sentence is repeated. Some pages also knock when
 * a cover is touched, before the touch is judged.
 */
import { Skinned } from "#platform/view/Component";
import { CoverSentenceSkin } from "#skins/english/dialogue";
import {
  BoxCell,
  type Cell,
  ChuanghuCell,
  CupCell,
  DoorCell,
  HuaCell,
  HuashengCell,
  HuluCell,
  ShanziCell,
} from "./cells";
import { MARK_MS } from "./PeekPage";
import { SentencePage } from "./SentencePage";
import { sentencesOf, shuffledFirst } from "./scripts";

/** The pictures hide under covers, and the right one opens for good. */
abstract class CoverSentencePage extends Skinned(CoverSentenceSkin, SentencePage) {
  /**
   * In the first level the last cover opens at 6000 ms and shuts at 7500, so the sentence starts
   * half a second after it, and a second before touches count at 9000.
   */
  protected readonly sentenceMs = 8000;
  protected override readonly pauseMs = 3500;
  /**
   * Typed as `number` because a readonly field would otherwise have the literal type 3500, and the
   * pages that set 2500 wouldn't compile.
   */
  protected override readonly lastPauseMs: number = 3500;

  protected override praise(cell: Cell): void {
    // Queued before `super.praise` queues the repeated sentence for the same moment, so the cover
    // is heard first. It runs on the level, since the round is over by now.
    this.level.after(MARK_MS, () => cell.reveal(this.level));
    super.praise(cell);
  }
}

/** Covers that are heard when they are touched. */
abstract class KnockingPage extends CoverSentencePage {
  protected override compareBackTouch(cell: Cell): void {
    this.sound("touch_mp3");
    super.compareBackTouch(cell);
  }
}

export class GameSentenceBoxPage extends CoverSentencePage {
  protected readonly Cell = BoxCell;
  protected readonly scripts = sentencesOf("fruit_1", "colors", "park_1", "traffic", "animal", "professions");
}

export class GameSentenceChuanghuPage extends KnockingPage {
  protected readonly Cell = ChuanghuCell;
  protected readonly scripts = sentencesOf("family_1", "home", "colors", "animal", "professions");
}

export class GameSentenceCupPage extends CoverSentencePage {
  protected readonly Cell = CupCell;
  protected readonly scripts = sentencesOf("animal_1");
  /**
   * The cover opens 1000 ms after the answer, which leaves it 1500 ms in view.
   */
  protected override readonly lastPauseMs = 2500;
}

export class GameSentenceDoorPage extends KnockingPage {
  protected readonly Cell = DoorCell;
  protected readonly scripts = sentencesOf("animal", "colors_1", "family", "home_1");
}

export class GameSentenceHuaPage extends KnockingPage {
  protected readonly Cell = HuaCell;
  protected readonly scripts = sentencesOf("body", "professions", "colors", "animal", "family", "ocean");
}

/** Its first level has an order of its own each time that the page is opened. */
export class GameSentenceHuashengPage extends CoverSentencePage {
  protected readonly Cell = HuashengCell;
  protected readonly scripts = sentencesOf("body_1", "food_1", "animal").map(shuffledFirst);
  protected override readonly lastPauseMs = 2500;
}

export class GameSentenceHuluPage extends CoverSentencePage {
  protected readonly Cell = HuluCell;
  protected readonly scripts = sentencesOf("farm", "ocean", "sports", "family");
  protected override readonly lastPauseMs = 2500;
}

export class GameSentenceShanziPage extends KnockingPage {
  protected readonly Cell = ShanziCell;
  protected readonly scripts = sentencesOf(
    "food",
    "professions_1",
    "traffic_1",
    "colors",
    "animal",
    "family",
  );
}

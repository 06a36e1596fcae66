import type { Silhouette } from "#english/pieces/Silhouette";
import type { Topic } from "#english/topics";
import { beckon } from "#games/shared/motions";
import { StickPage } from "./StickPage";

const SKYLESS: Topic[] = ["body", "ocean", "food", "home"];
/** In the other topics the word card says the English word twice. */
const TRANSLATED: Topic[] = ["fruit", "animal", "food", "colors"];
const CLOUD_MS = 90000;

/** The scene fills one by one: only the silhouette that is asked for shows, and beckons. */
export class gameStickPage extends StickPage {
  protected override init(): void {
    if (!SKYLESS.includes(this.topic)) this.sky.start(this.scope, CLOUD_MS);
    super.init();
  }

  protected override captionOf(word: string): string {
    return TRANSLATED.includes(this.topic) ? super.captionOf(word) : word;
  }

  protected override ask(shape: Silhouette): void {
    super.ask(shape);
    for (const one of this.stickImgObj) one.visible = one === shape || one.isRevealed;
    beckon(shape, this.newRound());
  }

  /** The picture stays as large as it was caught. */
  protected override placed(shape: Silhouette): void {
    const { zoom } = shape;
    this.round.end();
    shape.zoom = zoom;
    super.placed(shape);
  }
}

import type { ClassPage } from "#english/ClassPage";
import type { Constructor } from "#platform/view/Component";

/** A game of the English scenes as brain training has it: it opens no lesson, and leads back to that home. */
export function Puzzle<B extends Constructor<ClassPage>>(Game: B, background: string): B {
  abstract class Borrowed extends (Game as Constructor<ClassPage>) {
    protected override get background(): string {
      return background;
    }

    protected override get home() {
      return "NaoliMainPanel" as const;
    }

    protected override finishLesson(): void {}
  }
  return Borrowed as unknown as B;
}

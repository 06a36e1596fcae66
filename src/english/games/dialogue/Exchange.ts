import { SoundManager } from "#core/SoundManager";
import { Utils } from "#core/Utils";
import type { Scope } from "#platform/Scope";
import type { Cast, Turn } from "./Cast";

interface Cues {
  /** This turn's line begins. */
  begun?(turn: number): void;
  /** The last line has been said. */
  heard?(): void;
}

/**
 * The lines of a round. The finger shows whose turn it is, and the child's tap makes that one speak; after the last
 * line it can all be heard again.
 */
export class Exchange {
  /** From a tap until the next speaker takes one. */
  isBusy = false;
  /** How often the last line has been said. */
  protected hearings = 0;

  constructor(
    protected readonly cast: Cast,
    protected readonly round: Scope,
    protected readonly turns: readonly Turn[],
    protected readonly cues: Cues,
  ) {}

  start(): void {
    for (const { line } of this.turns) SoundManager.loadSound(line.voice);
    this.awaitTurn(0);
  }

  protected awaitTurn(i: number): Scope {
    const waiting = this.round.child();
    this.isBusy = false;
    this.point(i, waiting);
    this.listen(i, waiting);
    return waiting;
  }

  protected point(i: number, waiting: Scope): void {
    this.cast.pointAt(this.turns[i]!.speaker, waiting);
  }

  protected listen(i: number, waiting: Scope): void {
    const turn = this.turns[i]!;
    waiting.tap(turn.speaker, () => {
      waiting.end();
      this.isBusy = true;
      turn.speaker.hasSpoken = true;
      this.take(turn, () => {
        if (this.round.ended) return;
        if (i + 1 < this.turns.length) this.awaitTurn(i + 1);
        else {
          this.hearings++;
          this.finish();
        }
      });
    });
  }

  protected take(turn: Turn, then: () => void): void {
    this.cast.say(turn, then);
    this.cues.begun?.(this.turns.indexOf(turn));
  }

  protected finish(): void {
    this.awaitTurn(0);
    this.cues.heard?.();
  }
}

/** Another hearing takes the choice away: the finger leads there once, or who follows it would never choose. */
class OnceLedExchange extends Exchange {
  protected override point(i: number, waiting: Scope): void {
    if (i > 0 || this.hearings < 2) super.point(i, waiting);
  }
}

const LOOKING_MS = 10000;

/** After the answer the child has something to watch, and the asker keeps quiet so long. */
export class PatientExchange extends OnceLedExchange {
  protected override finish(): void {
    this.round.after(LOOKING_MS, () => this.awaitTurn(0));
    this.cues.heard?.();
  }
}

/** Whoever has answered once answers also out of turn. */
export class OpenExchange extends Exchange {
  protected override awaitTurn(next: number): Scope {
    const waiting = super.awaitTurn(next);
    for (const [i, { speaker }] of this.turns.entries()) {
      if (i > 0 && i !== next && speaker.hasSpoken) this.listen(i, waiting);
    }
    return waiting;
  }

  protected override take(turn: Turn, then: () => void): void {
    Utils.btnClickEff();
    super.take(turn, then);
  }
}

/** A line is shown only while it is spoken. */
export class BriefExchange extends OnceLedExchange {
  protected override take(turn: Turn, then: () => void): void {
    super.take(turn, () => {
      this.cast.bubble.hide();
      then();
    });
  }
}

/** The first hearing sets a task, from which a second one doesn't lead away: it has no finger, and sets nothing. */
export class TaskExchange extends BriefExchange {
  protected override point(i: number, waiting: Scope): void {
    if (this.hearings === 0) super.point(i, waiting);
  }

  protected override finish(): void {
    this.awaitTurn(0);
    if (this.hearings === 1) this.cues.heard?.();
  }
}

const WALK = 190;
const WALK_MS = 1200;

/** Each speaker walks towards the other for its line, and back after it. */
export class WalkingExchange extends TaskExchange {
  protected override take(turn: Turn, then: () => void): void {
    const way = turn === this.turns[0] ? WALK : -WALK;
    this.#walk(turn, way, () => super.take(turn, () => this.#walk(turn, -way, then)));
  }

  #walk({ speaker }: Turn, way: number, then: () => void): void {
    const { round } = this;
    // Left and right are the figure's own.
    const [turn, walk, face] =
      way > 0 ? ["turnLeft", "walkLeft", "leftTurnForward"] : ["turnRight", "walkRight", "rightTurnForward"];
    const arrive = () => {
      speaker.play("idle");
      then();
    };
    speaker.perform(turn, round, () => {
      speaker.play(walk);
      round
        .move<{ x: number }>(speaker)
        .to({ x: speaker.x + way }, WALK_MS)
        .call(() => speaker.perform(face, round, arrive));
    });
  }
}

import { Player } from "../core/Player";
import { Motion } from "../platform/Motion";

/** Thirty frames: fifteen up and fifteen down. */
const JUMP_MS = 500;

/** The lion, with a jump of its own. */
export class JumpingPlayer extends Player {
  #isJumping = false;

  /** Up and down again, and meanwhile `dx` to the right. A jump that is under way goes on. */
  jump(height: number, dx = 0, onJumpEnd?: () => void, onMoveEnd?: () => void): void {
    if (this.#isJumping) return;
    this.#isJumping = true;
    this.playJump();
    const { x, y } = this;
    new Motion<Player>(this)
      .to({ y: y - height }, JUMP_MS / 2)
      .to({ y }, JUMP_MS / 2)
      .call(() => {
        this.#isJumping = false;
        onJumpEnd?.();
      });
    if (dx !== 0) new Motion<Player>(this).to({ x: x + dx }, JUMP_MS).call(() => onMoveEnd?.());
  }
}

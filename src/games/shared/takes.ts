import { hear } from "#core/buses";
import { host } from "#platform/host";
import type { Scope } from "#platform/Scope";

/** What the phone can do with a take of the child's voice, which it keeps in a slot. */
export const Take = { RECORD: 1, STOP: 2, PLAY: 3 } as const;

export const askForMicrophone = (): void => host.send("getPermission", 0);

/**
 * Has the phone record or play. It is told to stop when the scope ends or the app goes to the background, unless
 * what is returned has been called: then it plays on to the take's end.
 */
export function startTake(action: number, slot: number, scope: Scope): () => void {
  const take = scope.child();
  let isLeftToEnd = false;
  host.send("record", action, slot);
  take.own(() => isLeftToEnd || host.send("record", Take.STOP, slot));
  hear(take, "onPause", () => take.end());
  return () => {
    isLeftToEnd = true;
    take.end();
  };
}

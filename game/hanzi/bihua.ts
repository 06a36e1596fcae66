/*
 * Draws the grid at once, then waits for the table and either lets the character be traced or
 * shows it.
 */
import { filled } from "./hanzi-json";
import { drawGrid, open, share } from "./page";
import { action, type, zi } from "./query";

const PAUSE_MS = 1000;

const size = share(4 / 7);
drawGrid(size);

void filled.then((table) => {
  if (type === "quiz") {
    open(size, table)?.quiz({
      onComplete: () => window.bihua?.writeRes(`You did it! You finished drawing ${zi}`),
    });
  } else if (type === "animation") {
    const view = open(size, table);
    // With another action the bare outlines stay as they are.
    if (action === "1") void view?.loop(PAUSE_MS);
  }
});

/*
 * Lets a character be traced and reports each judged stroke to the native app by its name.
 */
import { filled } from "./hanzi-json";
import { drawGrid, open, share } from "./page";
import { type } from "./query";

const size = share(9 / 10);
drawGrid(size);

void filled.then((table) => {
  if (type !== "quiz") return;
  const view = open(size, table);
  const tell = (stroke: number) => {
    // With "横、撇" stroke 1 gives "撇"; a character without names reports only its completion.
    const name = view?.hanzi.ch?.split("、")[stroke];
    if (name) window.write?.writeRes(name);
  };
  view?.quiz({ onMistake: tell, onRight: tell, onComplete: () => window.write?.writeRes("complete") });
});

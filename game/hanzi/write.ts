import { drawGrid, open, share, type } from "./page";
import { StrokeView } from "./StrokeView";

const size = share(9 / 10);
drawGrid(size);

if (type === "quiz") {
  const view = open(size);
  const names = (view instanceof StrokeView && view.hanzi.ch?.split("、")) || [];
  const tell = (stroke: number) => {
    if (names[stroke]) window.write?.writeRes(names[stroke]);
  };
  view?.quiz({ onMistake: tell, onRight: tell, onComplete: () => window.write?.writeRes("complete") });
}

import { action, drawGrid, open, share, type, zi } from "./page";

const size = share(4 / 7);
drawGrid(size);

if (type === "quiz") {
  open(size)?.quiz({
    onComplete: () => window.bihua?.writeRes(`You did it! You finished drawing ${zi}`),
  });
} else if (type === "animation") {
  const view = open(size);
  if (action === "1") void view?.loop(1000);
}

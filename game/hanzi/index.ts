import { hanziArray } from "./hanzi-json";
import { drawGrid, open, share, type } from "./page";

const table = { 天: hanziArray.天!, 地: hanziArray.地! };

drawGrid(share(2 / 3));
if (type === "quiz") open(share(2 / 3), table)?.quiz({ onComplete: () => {} });
else if (type === "animation") void open(share(1), table)?.animate();

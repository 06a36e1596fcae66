export { GameNumbersPage } from "./GameNumbersPage";
export { GamePairPage } from "./GamePairPage";
export { GameSoundPage } from "./GameSoundPage";
export { gameStickFindPage } from "./gameStickFindPage";
export { gameStickPage } from "./gameStickPage";

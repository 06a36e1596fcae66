export { categoryLetterPage } from "./categoryLetterPage";
export { GameLetterCutPage } from "./GameLetterCutPage";
export { GameLetterJumpPage } from "./GameLetterJumpPage";
export { GameLetterPage } from "./GameLetterPage";
export { GameLetterPairPage } from "./GameLetterPairPage";
export { GameLetterSongPage, GameSongPage } from "./GameLetterSongPage";
export { GameLetterSoundPage } from "./GameLetterSoundPage";
export { GameLetterStickFindPage } from "./GameLetterStickFindPage";

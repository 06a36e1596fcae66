export { GameArtilleryHorPage } from "./GameArtilleryHorPage";
export { GameArtilleryPaoPage } from "./GameArtilleryPaoPage";
export { GameDialogueLikePage } from "./GameDialogueLikePage";
export { GameDrumFallPage1 } from "./GameDrumFallPage1";
export { GameJumpXuLiPage } from "./GameJumpXuLiPage";
export { GameSceneDialoguePage } from "./GameSceneDialoguePage";
export { GameSentencePage } from "./GameSentencePage";

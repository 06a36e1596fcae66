export { GameArtilleryHorPage } from "./GameArtilleryHorPage";
export { GameArtilleryPaoPage } from "./GameArtilleryPaoPage";
export { GameDrumFallPage1 } from "./GameDrumFallPage1";
export { GameJumpXuLiPage } from "./GameJumpXuLiPage";

export { GameArtilleryPage } from "./GameArtilleryPage";
export { GameCleanPage } from "./GameCleanPage";
export { GameCutFindPage } from "./GameCutFindPage";
export { GameCutPage } from "./GameCutPage";
export { GameDrumFallPage } from "./GameDrumFallPage";
export { GameFallPage } from "./GameFallPage";
export { GameJumpPage } from "./GameJumpPage";

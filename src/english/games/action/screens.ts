export { GameCutPage } from "./GameCutPage";
export { GameJumpPage } from "./GameJumpPage";

export { GameCutPage } from "./GameCutPage";

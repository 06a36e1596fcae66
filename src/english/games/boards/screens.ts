export { GamePairPage } from "./GamePairPage";

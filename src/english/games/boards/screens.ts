export { GameNumbersPage } from "./GameNumbersPage";
export { GamePairPage } from "./GamePairPage";

export { GameChallengePanel } from "./GameChallengePanel";
export { GameClassTestPanel } from "./GameClassTestPanel";
export { GameFenhezhuanxiangPanel } from "./GameFenhezhuanxiangPanel";
export { GameJisuanqiPanel } from "./GameJisuanqiPanel";
export { GameUnitTestPanel } from "./GameUnitTestPanel";

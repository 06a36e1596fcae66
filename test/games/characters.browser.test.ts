import { playGamesOf } from "./play";

await playGamesOf("sz");

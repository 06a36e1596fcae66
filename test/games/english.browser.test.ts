import { playGamesOf } from "./play";

await playGamesOf("en");

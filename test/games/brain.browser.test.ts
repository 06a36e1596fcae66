import { playGamesOf } from "./play";

await playGamesOf("nl");

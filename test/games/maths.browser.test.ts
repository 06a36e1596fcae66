import { playGamesOf } from "./play";

await playGamesOf("sx");

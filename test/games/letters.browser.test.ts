import { playGamesOf } from "./play";

await playGamesOf("zm");

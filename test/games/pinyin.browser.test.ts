import { playGamesOf } from "./play";

await playGamesOf("py");

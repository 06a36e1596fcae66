export { ScoreGame as TappingGame } from "../ScoreGame";

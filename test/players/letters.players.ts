import { hop } from "./action.players";
import { cut, turnPair } from "./english.players";
import { traceSign } from "./englishBoards.players";
import { listen, stick } from "./shadows.players";
import { team } from "./team";

export default team({
  GameLetterPage: traceSign,
  GameLetterStickFindPage: stick,
  GameLetterPairPage: turnPair,
  GameLetterCutPage: cut,
  GameLetterSoundPage: listen,
  GameLetterJumpPage: hop,
});

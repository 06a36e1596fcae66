import type { LearnGame } from "../../src/games/learn/LearnGame";
import { tap } from "../finger";
import { type Player, team } from "./team";

const follow: Player<LearnGame<object>> = ({ GP_Finger }) => {
  if (GP_Finger.visible) tap(GP_Finger);
};

export default team({ ZimuLearnPanel: follow, ShiziLearnPanel: follow, PinyinLearnPanel: follow });

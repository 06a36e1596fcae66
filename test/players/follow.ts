import type { View } from "#platform/view/View";
import { tap } from "../finger";
import type { Player } from "./team";

/** Touches whatever the game's own finger points at. */
export const follow: Player<{ GP_Finger: View }> = ({ GP_Finger }) => {
  if (GP_Finger.visible) tap(GP_Finger);
};

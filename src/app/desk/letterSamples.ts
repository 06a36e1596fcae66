import { screens } from "#core/screens";
import { DBCenter } from "#course/DBCenter";

const menu = () => screens.get("categoryLetterPage");

/** The old letter course: its games for the first letter and for the fullest, and its menu with an account. */
export const letterSamples: Record<string, () => void> = {
  "categoryLetterPage-account": () => {
    DBCenter.userid = "20481";
    menu().open();
    for (let i = 0; i < 2; i++) menu().moveLeft();
  },
};

for (const game of ["", "StickFind", "Pair", "Cut", "Sound", "Jump"] as const) {
  for (const letter of ["a", "r", "w"])
    letterSamples[`GameLetter${game}Page-${letter}`] = () => menu()[`showGameLetter${game}`](letter);
}

import { box, type Drawing, drawing, icon, ink, line, square, write } from "../drawing";
import { tile } from "../signs";

/** What the courses' homes show beside their lessons. Keys come without "_png". */

/** A small text on white, as on a counter. */
const chip = (text: string, x: number, y: number, size: number) =>
  box(x - size / 2, y - size / 2, size, size, size * 0.28, { fill: "#fff" }) +
  write(text, "number", size * 0.8, x, y + size * 0.28, { fill: ink });

export const homeThings: Record<string, Drawing> = {
  finger: square(130, "backhand-index-pointing-left"),
  lessonTest: tile(130, "violet", icon("star", 21, 15, 88)),

  // Signs on round buttons
  sign_test: square(100, "memo"),
  sign_challenge: square(100, "trophy"),
  sign_games: square(100, "joystick"),
  sign_sums: square(100, "abacus"),
  sign_bonds: drawing(
    100,
    100,
    line("M50 34L26 66M50 34L74 66", "#fff", 7),
    chip("5", 50, 26, 38),
    chip("2", 26, 74, 38),
    chip("3", 74, 74, 38),
  ),
  sign_pinyin: drawing(
    100,
    100,
    icon("speech-balloon", 0, 0, 100),
    write("ā", "letter", 50, 50, 60, { fill: "#3d8a1a" }),
  ),
  sign_letters: square(100, "input-latin-uppercase"),

  // Beside the path
  home_tree: square(240, "deciduous-tree"),
  home_pine: square(220, "evergreen-tree"),
  home_house: square(220, "house-with-garden"),
  home_tulip: square(80, "tulip"),
  home_flower: square(80, "cherry-blossom"),
  home_sun: square(140, "sun-with-face"),
  home_cloud: drawing(170, 116, icon("cloud", 0, -28, 170)),
};

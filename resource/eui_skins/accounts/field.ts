/*
 * Makes a text input on a white card with a border. The card goes in as child 0, beneath the rest,
 * and is pinned to fill the input.
 */
import { Box, type Place, place } from "#platform/view/build";
import { TextInput, type TextInputStyle } from "#platform/view/TextInput";
import { fonts } from "../kit";

/** A white field to type in. */
export function field(style: TextInputStyle & Place): TextInput {
  // The style is spread last, so a placeholderFont in it wins over this one.
  const input = new TextInput({ placeholderFont: fonts.title, ...style });
  const paper = new Box({ color: "#ffffff", radius: 24, border: { color: "#ffc14d", width: 5 } });
  paper.pin = { fill: true };
  input.addChildAt(paper, 0);
  return place(input, style);
}

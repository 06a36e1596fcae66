/*
 * Draws the front of a woven basket to a given size, clipping the weave to the slanting body and
 * laying the rim over its upper edge.
 */
import { box, type Drawing, drawing, line, shade, tag } from "../drawing";

/** What sums are shown with. Keys come without "_png". */
export const groups = ["math"];

/** The front of a wide basket; what lies in it looks out above. */
function basket(width: number, height: number): Drawing {
  const { defs, fill } = shade("basket", "#f0b36a", "#c67c33");
  const step = 30;
  const weave = Array.from({ length: Math.ceil(width / step) }, (_, i) =>
    [0, 1, 2].map((row) => {
      // The middle row starts half a step later, at 15, 45 and so on, so the strands interlock
      // like bricks. The gap this leaves at the left lies outside the slanting body, and strands
      // that run past the right side are clipped off.
      const x = i * step + (row % 2 ? step / 2 : 0);
      return line(`M${x} ${46 + row * 24}q${step / 2} 14 ${step} 0`, "#a8611f", 5, { opacity: 0.55 });
    }),
  );
  return drawing(
    width,
    height,
    defs,
    tag(
      "clipPath",
      { id: "body" },
      tag("path", {
        d: `M14 20H${width - 14}L${width - 44} ${height - 22}Q${width - 50} ${height - 4} ${width - 74} ${height - 4}H74Q50 ${height - 4} 44 ${height - 22}Z`,
      }),
    ),
    tag("g", { "clip-path": "url(#body)" }, box(0, 0, width, height, 0, { fill }), ...weave.flat()),
    box(2, 4, width - 4, 32, 16, { fill: "#a8611f" }),
    box(2, 1, width - 4, 29, 14.5, { fill: "#f7c98a" }),
  );
}

export const sumThings: Record<string, Drawing> = {
  lanzi: basket(360, 120),
};

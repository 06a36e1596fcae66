/*
 * Renders the pictures of one topic at a time, reduces each to the set of pixels it covers, and
 * names the pairs whose sets overlap too much. Pictures from different topics are not compared
 * with each other.
 */
import { expect, test } from "vitest";
import { render } from "#tools/assets/render";
import { type Drawing, square } from "./drawing";
import { topics } from "./topics";

/** Of the area that two silhouettes cover together, the most that they may share. */
const MOST_SHARED = 0.85;

/**
 * A pixel counts as covered when it is more than half opaque. Its number is reckoned in the full
 * picture, not in the rendered part, so two sets line up only if their full widths agree.
 */
async function silhouette(picture: string | Drawing): Promise<Set<number>> {
  const drawn = typeof picture === "string" ? square(200, picture) : picture;
  const { pixels, width, height, left, top, fullWidth } = await render(drawn, 0.25);
  const covered = Array.from({ length: width * height }, (_, i) => i).filter((i) => pixels[i * 4 + 3]! > 127);
  return new Set(covered.map((i) => (top + Math.floor(i / width)) * fullWidth + left + (i % width)));
}

test.each(Object.keys(topics))("no two silhouettes of %s are alike", { timeout: 60_000 }, async (topic) => {
  // Two spellings of one word share their picture.
  const words = new Map(Object.entries(topics[topic]!).map(([word, picture]) => [picture, word]));
  const all = await Promise.all(
    [...words].map(async ([picture, word]) => ({ word, area: await silhouette(picture) })),
  );
  const alike = all.flatMap((one, i) =>
    all.slice(i + 1).flatMap((other) => {
      // Shared pixels over the union: two areas of 100 sharing 90 give 90 / 110 = 0.82 and pass,
      // sharing 95 gives 0.90 and fails.
      const shared = [...one.area].filter((pixel) => other.area.has(pixel)).length;
      return shared / (one.area.size + other.area.size - shared) > MOST_SHARED
        ? `${one.word} and ${other.word}`
        : [];
    }),
  );
  expect(alike).toEqual([]);
});

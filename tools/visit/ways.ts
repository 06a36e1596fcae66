import type { CourseCode } from "#course/records";

const LESSON = ["tiles.0", "chapsContainer.children.0", "btn_Ok"];

/** What is touched from each course's home to its first game, in both editions. */
export const ways: Record<CourseCode, { plain: string[]; vireo: string[] }> = {
  zm: { plain: LESSON, vireo: LESSON },
  py: { plain: LESSON, vireo: ["btn_Games", ...LESSON.slice(1)] },
  sx: { plain: LESSON, vireo: LESSON },
  sz: { plain: LESSON, vireo: LESSON },
  en: { plain: ["fruitBtn", "buttons.0"], vireo: LESSON },
  nl: { plain: ["tiles.0", "btn_Ok"], vireo: ["tiles.0", "btn_Ok"] },
};

export const doors = Object.entries(ways).flatMap(([course, editions]) =>
  Object.entries(editions).map(([edition, way]) => ({ course, edition, way })),
);

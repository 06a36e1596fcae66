/** A progress, as it is stored and as the server hands it back, is a list of chapters: ",sx_3_1". */
export const entriesOf = (progress: string | null): string[] => progress?.split(",").filter(Boolean) ?? [];

/** "sx_3" of "sx_3_1". The scene course counts in hundreds: "3" of "305". */
export const idOfLesson = (id: string): string =>
  id.includes("_") ? id.split("_", 2).join("_") : id.slice(0, -2);

/**
 * How far along a course's chapters this one lies. One that only another package has counts as the first of its
 * lesson; -1 if the lesson is unknown too.
 */
export function placeAmong(chapters: string[], id: string): number {
  const place = chapters.indexOf(id);
  return place >= 0 ? place : chapters.findIndex((one) => idOfLesson(one) === idOfLesson(id));
}

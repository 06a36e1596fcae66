import type { LessonRecord } from "../records";
import { chain } from "./build";
import { plainLessons } from "./maths/plain";
import { vireoLessons } from "./maths/vireo";

export const sx: LessonRecord[] = chain(plainLessons);

/** Its links to further lessons are its own, and some lead nowhere. */
export const sxVireo: LessonRecord[] = vireoLessons;

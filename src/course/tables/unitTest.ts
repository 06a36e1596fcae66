import { LGames } from "../LGames";
import type { LessonRecord, TableName } from "../records";
import { lesson } from "./build";

type Tested = "zm" | "py" | "sx";

/** The lesson that ends a unit: twenty of the questions that the course has for it, in ten minutes. */
export function unitTest(
  project: Tested,
  unit: number,
  unitDesc: string,
  table: TableName = project,
  isOpen = false,
): LessonRecord {
  const name = "单元测试";
  const game = { gameID: LGames.UNITTEST, time: 600, unitName: name, project, unit, unitDesc, timuNum: 20 };
  return lesson(table, {
    key: `test${unit}`,
    lessonName: "unitTest",
    lessonTitle: name,
    lessonIcon: "lessonIcon_4_png",
    lessonIsUnLock: isOpen,
    chaps: [{ kind: "1", chapName: name, chapTitle: name, chapIsUnLock: isOpen, games: [game] }],
  });
}

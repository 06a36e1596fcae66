import type { LessonRecord, TableName } from "../records";
import { chain, lesson } from "./build";
import { chapters } from "./characterGames";
import { characters } from "./characterRows";

/** One lesson a character. A road that isn't open begins with its first chapter alone. */
const road = (table: TableName, kinds: string[], open: boolean): LessonRecord[] =>
  chain(
    characters.map((character) => {
      const first = character.index === 0;
      return lesson(table, {
        key: character.zi,
        lessonIsUnLock: open || first,
        chaps: () =>
          kinds.map((kind, i) => ({
            kind,
            chapIsUnLock: open || (first && i === 0),
            games: () => chapters[kind]!(character),
          })),
      });
    }),
  );

/** The characters course. */
export class ShiziLessonConfig {
  static readonly sz = road("sz", ["learn", "write", "drill", "spell"], false);
}

/** Its Vireo edition, open throughout. */
export class ShiziVireoLessonConfig {
  static readonly szVireo = road("szVireo", Object.keys(chapters), true);
}

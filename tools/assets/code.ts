import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";

/** The code in some folders, file by file, without tests. */
export const codeIn = (folders: string[]): string[] =>
  folders.flatMap((folder) =>
    readdirSync(folder, { recursive: true, withFileTypes: true })
      .filter((entry) => entry.isFile() && /(?<!\.test)\.ts$/.test(entry.name))
      .map((entry) => readFileSync(join(entry.parentPath, entry.name), "utf8")),
  );

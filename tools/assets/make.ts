/*
 * Compares a hash of the sources with the one noted by the last run and, when they differ or the
 * configuration is gone, takes a lock file and brings the pack folder up to date. Bundles and
 * fonts have hashes of their own in the same memory file, so a small change costs little. A
 * bundle's layout goes to the cache and is read back from there, fresh or kept, to put the
 * configuration together. The memory is written last, so a run that breaks off before leaves the
 * old hashes.
 */
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  rmSync,
  statSync,
  utimesSync,
  writeFileSync,
} from "node:fs";
import { basename, dirname, join } from "node:path";
import { setTimeout } from "node:timers/promises";
import { soundFiles } from "#art/voices/files";
import type { Bundle, Group, ResourceConfig } from "#platform/resources/bundle";
import { hash, means, write } from "./cache";
import type { Content } from "./contents";
import { inTurns, pixelsOf } from "./turns";

// Makes the pictures, the fonts and the resource configuration. Only what changed is made again.

const SOURCES = ["art", "game", "resource/eui_skins", "src", "tools/assets", "package-lock.json"];
const PACK = "resource/assets/pack";
const RECORDINGS = "resource/assets/allSound";
const CONFIG = "resource/default.res.json";
const MEMORY = ".cache/assets.json";
const LAYOUTS = ".cache/bundles";
const LOCK = ".cache/assets.lock";
const SILENT_MS = 30_000;

/**
 * A path with an extension counts as one file, and a missing one gives an empty list. Sorted, so
 * that the folder's own listing order can't alter the hash of the sources.
 */
function files(path: string): string[] {
  if (!existsSync(path)) return [];
  if (/\.\w+$/.test(path)) return [path];
  return readdirSync(path, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => join(entry.parentPath, entry.name))
    .sort();
}

/** One run at a time: who comes second finds everything made. */
async function lock(): Promise<void> {
  mkdirSync(dirname(LOCK), { recursive: true });
  for (let isWaiting = false; ; ) {
    try {
      // The flag makes creation fail with EEXIST when the file is there, so of two runs that start
      // together only one gets past this line.
      writeFileSync(LOCK, String(process.pid), { flag: "wx" });
      // Touched each second, far below the thirty after which others take the lock for abandoned;
      // unref lets the process end in spite of the timer.
      setInterval(() => existsSync(LOCK) && utimesSync(LOCK, new Date(), new Date()), 1000).unref();
      process.on("exit", () => rmSync(LOCK, { force: true }));
      return;
    } catch (error) {
      // On a full disk, or one that can't be written, no waiting helps.
      if ((error as NodeJS.ErrnoException).code !== "EEXIST") throw error;
      if (!isRunning(readLock()) || isSilent()) rmSync(LOCK, { force: true });
      else if (!isWaiting) {
        isWaiting = true;
        console.log("Another run seems to be drawing the app's pictures: waiting for it.");
      }
      await setTimeout(200);
    }
  }
}

/** A run touches its lock all the while. In a container, the number of one that was killed is soon another process's. */
const isSilent = () =>
  Date.now() - (statSync(LOCK, { throwIfNoEntry: false })?.mtimeMs ?? Date.now()) > SILENT_MS;

const readLock = () => (existsSync(LOCK) ? Number(readFileSync(LOCK, "utf8")) : 0);

function isRunning(pid: number): boolean {
  try {
    // Signal 0 only tests whether the process exists, and throws if it doesn't. Number 0, which a
    // lock that has just vanished reads as, is ruled out first: sent to process 0, the test would
    // reach the caller's own group.
    return pid > 0 && process.kill(pid, 0);
  } catch {
    return false;
  }
}

/** What everything was made from when it was last made. */
const remember = (): Record<string, string> =>
  existsSync(MEMORY) ? JSON.parse(readFileSync(MEMORY, "utf8")) : {};
/**
 * Recordings enter by path alone, because make uses only their names.
 */
const sources = hash(
  ...SOURCES.flatMap(files).flatMap((file) => [file, readFileSync(file)]),
  ...files(RECORDINGS),
);
const isMade = () => remember().sources === sources && existsSync(CONFIG);

if (!isMade()) {
  await lock();
  // Asked again, since the run that held the lock may have finished the work meanwhile; isMade
  // reads the memory file afresh each time.
  if (!isMade()) await make();
}

/**
 * This and the functions below must stay declarations: the await above runs them before the module
 * gets to any const down here.
 */
async function make(): Promise<void> {
  const memory = remember();
  const { bundles, groups } = await import("./contents");
  const made: Record<string, string> = {};
  const layout = (name: string) => join(LAYOUTS, `${name}.json`);
  const read = (name: string): Bundle => JSON.parse(readFileSync(layout(name), "utf8"));
  // The filter also notes the hash of each bundle, kept ones included, for the memory at the end.
  // A bundle is made again when its hash differs, its layout is gone or one of its images is gone.
  const missing = Object.entries(bundles).filter(([name, content]) => {
    made[name] = hash(means, JSON.stringify(content));
    const isKept = memory[name] === made[name] && existsSync(layout(name));
    return !(isKept && imagesOf(read(name)).every(existsSync));
  });
  const tell = progress(missing.flatMap(([, { pictures }]) => Object.keys(pictures)).length);
  // A bundle's pictures are all held until they lie on its sheets.
  await inTurns(
    missing,
    ([, { density, pictures }]) =>
      Object.values(pictures).reduce((sum, drawing) => sum + pixelsOf(drawing, density), 0),
    async ([name, content]) => write(layout(name), JSON.stringify(await makeBundle(name, content, tell))),
  );
  const packed = Object.fromEntries(Object.keys(bundles).map((name) => [name, read(name)]));
  const kept = [...Object.values(packed).flatMap(imagesOf), ...(await makeFonts(made, memory))];
  const images = Object.keys(bundles).flatMap((name) =>
    packed[name]!.images.map((image) => ({ name, image })),
  );
  // A wanted name can be a bundle, which brings all its images, or a frame, which brings the image
  // that it lies on.
  const groupOf = (wanted: string[]): Group => ({
    files: images
      .filter(({ name, image }) => wanted.some((one) => one === name || one in image.frames))
      .map(({ image }) => image.file),
    sounds: wanted.filter((one) => one.endsWith("_mp3")),
  });
  const config: ResourceConfig = {
    bundles: Object.keys(bundles).map((name) => packed[name]!),
    groups: Object.fromEntries(Object.entries(groups).map(([name, wanted]) => [name, groupOf(wanted)])),
    soundFiles,
    courseSounds: courseSounds(),
  };
  write(CONFIG, JSON.stringify(config));
  for (const file of files(PACK)) if (!kept.includes(file)) rmSync(file);
  write(MEMORY, JSON.stringify({ ...made, sources }));
}

/** Says how far the drawing is: on one line of a terminal, or with each tenth in a log. */
function progress(all: number): (drawn: number) => void {
  let drawn = 0;
  let tenths = -1;
  const tell = (more: number) => {
    drawn += more;
    const text = `Drawing the app's pictures, which are then kept: ${drawn} of ${all}`;
    if (process.stdout.isTTY) process.stdout.write(`\r${text}${drawn === all ? "\n" : ""}`);
    else if (Math.floor((10 * drawn) / all) > tenths) console.log(text);
    // With 25 pictures drawn one by one, the third gives tenth 1 and is logged, the fourth gives 1
    // again and is not, the fifth gives 2.
    tenths = Math.floor((10 * drawn) / all);
  };
  if (all > 0) tell(0);
  return tell;
}

function imagesOf({ images }: Bundle): string[] {
  return images.map(({ file }) => join(PACK, file));
}

/** Recordings named by a course's code; those that are asked for by that very name are found anyway. */
function courseSounds(): string[] {
  return files(RECORDINGS)
    .map((file) => basename(file, ".mp3"))
    .filter((name) => /^(zm|py|sx|sz|en|nl)_/.test(name));
}

async function makeFonts(made: Record<string, string>, memory: Record<string, string>): Promise<string[]> {
  const { subset, webfonts } = await import("./webfonts");
  const fonts = Object.entries(webfonts()).map(async ([name, font]) => {
    const path = join(PACK, "fonts", `${name}.woff2`);
    made[path] = hash(JSON.stringify(font));
    if (memory[path] !== made[path] || !existsSync(path)) write(path, await subset(font));
    return path;
  });
  return Promise.all(fonts);
}

async function makeBundle(name: string, content: Content, tell: (drawn: number) => void): Promise<Bundle> {
  const { sheets } = await import("./bundle");
  const { figures, clips } = content;
  const images = await sheets(name, content, tell);
  // The sheets are on disk before the caller stores the layout that names them; their pixels don't
  // go into the layout.
  for (const { image, data } of images) write(join(PACK, image.file), data);
  return { images: images.map(({ image }) => image), figures, clips };
}

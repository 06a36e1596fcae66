// Runs the project's commands on a machine that has nothing but Node.js: what is missing is installed first.
import { execFileSync, spawnSync } from "node:child_process";
import {
  copyFileSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  realpathSync,
  renameSync,
  rmSync,
  writeFileSync,
} from "node:fs";
import { availableParallelism } from "node:os";

const INSTALLED = "node_modules/.installed";
/** None of the packages needs the script that it would run. */
const INSTALL = "ci --engine-strict --ignore-scripts --include=dev --no-audit --no-fund".split(" ");

const run = (command, ...args) => {
  const { status, signal, error } = spawnSync(command, args, { stdio: "inherit", env: process.env });
  if (status === 0) return;
  if (error) console.error(error.message);
  // When what tsx runs is killed, tsx itself ends with 137. The line break ends the line that tells the progress.
  if (signal === "SIGKILL" || status === 137) console.error("\nKilled, probably because the memory ran out.");
  process.exit(status ?? 1);
};
const tool = (name, ...args) => run(process.execPath, `node_modules/${name}`, ...args);
/** On Windows npm is a script, which can't be started by its name. */
const npm = (...args) =>
  process.platform === "win32"
    ? run(process.execPath, process.env.npm_execpath, ...args)
    : run("npm", ...args);
const find = (name) => {
  try {
    return execFileSync("which", [name], { stdio: ["ignore", "pipe", "ignore"] })
      .toString()
      .trim();
  } catch {
    return "";
  }
};

/** In a folder of its own: an npm that was interrupted runs on for a while, and takes away what the next one brings. */
function installPackages() {
  const lock = readFileSync("package-lock.json", "utf8");
  const isThere = () => existsSync(INSTALLED) && readFileSync(INSTALLED, "utf8") === lock;
  if (isThere()) return;
  mkdirSync(".cache", { recursive: true });
  // npm refuses a path that leads through a link.
  const folder = realpathSync(mkdtempSync(".cache/packages-"));
  const clear = () => {
    try {
      // Windows may still hold its files for a moment. Each level of folders doubles the wait.
      rmSync(folder, { recursive: true, force: true, maxRetries: 1 });
    } catch {
      // A server that still runs holds the old ones.
    }
  };
  process.once("exit", clear);
  for (const file of ["package.json", "package-lock.json"]) copyFileSync(file, `${folder}/${file}`);
  npm(...INSTALL, "--prefix", folder);
  writeFileSync(`${folder}/${INSTALLED}`, lock);
  // Another run may have been quicker.
  if (!isThere()) {
    try {
      // By that name, a server that runs already doesn't look into it.
      mkdirSync(`${folder}/old`);
      if (existsSync("node_modules")) renameSync("node_modules", `${folder}/old/node_modules`);
      renameSync(`${folder}/node_modules`, "node_modules");
    } catch {
      // A container's volume can't be moved, nor can what came with its image.
      if (!isThere()) npm(...INSTALL);
      writeFileSync(INSTALLED, lock);
    }
  }
  clear();
}

/** The browser that the tests run in: CHROMIUM, one that is there, Debian's, or Playwright's own. */
function installBrowser() {
  process.env.CHROMIUM ||=
    find("chromium-headless-shell") || find("chromium") || find("google-chrome") || find("chrome");
  if (process.env.CHROMIUM) return;
  const hasApt = find("apt-get") && process.getuid?.() === 0;
  if (hasApt) run("apt-get", "update", "-qq");
  // Ubuntu has no such package.
  if (hasApt && spawnSync("apt-cache", ["show", "chromium-headless-shell"]).status === 0) {
    run("apt-get", "install", "-y", "-qq", "--no-install-recommends", "chromium-headless-shell");
    process.env.CHROMIUM = find("chromium-headless-shell");
  } else {
    tool("playwright/cli.js", "install", ...(hasApt ? ["--with-deps"] : []), "chromium");
  }
}

const assets = () => {
  // Pictures are drawn on as many threads as there are cores.
  process.env.UV_THREADPOOL_SIZE ||= String(availableParallelism());
  const { env } = process;
  // Linux's allocator would raise this by itself, and keep the memory of large pictures: three times as much.
  process.env = { MALLOC_MMAP_THRESHOLD_: "131072", ...env };
  tool("tsx/dist/cli.mjs", "tools/assets/make.ts");
  process.env = env;
};
const vite = (...args) => tool("vite/bin/vite.js", ...args);

const commands = {
  start(...args) {
    assets();
    vite("--host", ...args);
  },
  build(...args) {
    assets();
    vite("build", ...args);
  },
  test(...args) {
    installBrowser();
    assets();
    if (args.length === 0) {
      tool("typescript/bin/tsc", "-p", ".");
      tool("@biomejs/biome/bin/biome", "check", "--error-on-warnings");
    }
    tool("vitest/vitest.mjs", "run", ...args);
  },
  shots(...args) {
    installBrowser();
    assets();
    tool("tsx/dist/cli.mjs", "tools/shots.ts", ...args);
  },
  bench(...args) {
    installBrowser();
    assets();
    tool("tsx/dist/cli.mjs", "tools/bench.ts", ...args);
  },
  assets,
  format() {
    tool("@biomejs/biome/bin/biome", "check", "--write");
  },
};

const [name, ...args] = process.argv.slice(2);
if (!Object.hasOwn(commands, name)) {
  console.error(`Commands: ${Object.keys(commands).join(", ")}`);
  process.exit(1);
}
installPackages();
commands[name](...args);

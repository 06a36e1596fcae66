import { mkdir } from "node:fs/promises";
import sharp from "sharp";
import { build, type Rolldown } from "vite";
import { openBrowser, openPage, serveApp } from "./browser";

/**
 * Photographs the screens that are named, or all of them: npm run shots -- EndPanel GameXuanfuhaoPanel.
 * Options: --still=MS after which the picture is taken, --size=WIDTHxHEIGHT, --phone for a touch screen, on which
 * the scene turns with the phone; for a game of the scene course --level=N, and --play=right or =wrong to have it played meanwhile.
 * A name may have its own time: GameCutPage-fruit@2600. With --readme it makes the README's picture.
 */
const words = process.argv.slice(2);
const option = (name: string, own: string) =>
  words.find((word) => word.startsWith(`--${name}=`))?.split("=")[1] ?? own;
const [width = 1334, height = 750] = option("size", "1334x750").split("x").map(Number);
const still = option("still", "3000");

const GALLERY = "src/app/desk/gallery.ts";
const README = [
  "mainPage",
  "gameStickFindPage-animal",
  "GameSentenceDoorPage-animal@4200",
  "MathMainPanel",
  "GameJiafaDaojuPanel",
  "LetterWritePanel",
];

/** The gallery's script in one piece: a thousand modules, fetched for each picture, would take longer than the picture. */
async function script(): Promise<string> {
  const made = await build({
    configFile: false,
    logLevel: "error",
    build: {
      write: false,
      minify: false,
      rolldownOptions: { input: GALLERY, output: { codeSplitting: false } },
    },
  });
  return (made as Rolldown.RolldownOutput).output[0].code;
}

const [server, body] = await Promise.all([serveApp(), script()]);
const address = `${server.address}gallery.html`;
const browser = await openBrowser();
const phone = words.includes("--phone") && { hasTouch: true, isMobile: true, deviceScaleFactor: 2 };
const page = await openPage(browser, { viewport: { width, height }, ...phone });
await page.route(`**/${GALLERY}`, (route) => route.fulfill({ body, contentType: "text/javascript" }));
page.on("pageerror", (error) => console.error(error.message));
page.on("console", (line) => {
  if (["warning", "error"].includes(line.type())) console.log(`  ${line.text()}`);
});

const isForReadme = words.includes("--readme");
let names = isForReadme ? README : words.filter((word) => !word.startsWith("--"));
if (names.length === 0) {
  await page.goto(address);
  await page.waitForSelector("nav a");
  names = await page.locator("nav a").allTextContents();
}
await mkdir("shots", { recursive: true });
for (const name of names) {
  console.log(name);
  const [screen, time = still] = name.split("@");
  await page.goto(
    `${address}?name=${screen}&still=${time}&level=${option("level", "")}&play=${option("play", "")}`,
  );
  await page
    .waitForFunction(() => document.title === "ready", undefined, { timeout: 30_000 })
    .catch(() => {
      console.error(`  ${name} didn't open.`);
    });
  await page.screenshot({ path: `shots/${name}.png` });
}
if (isForReadme) {
  const small = await Promise.all(names.map((name) => sharp(`shots/${name}.png`).resize(440).toBuffer()));
  await sharp(small, { join: { across: 3, shim: 6, background: "#ffffff" } }).toFile("art/screens.webp");
}
await browser.close();
await server.close();

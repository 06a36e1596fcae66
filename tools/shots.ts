import { mkdir } from "node:fs/promises";
import { openBrowser, serveApp } from "./browser";

/**
 * Photographs the screens that are named, or all of them: npm run shots -- EndPanel GameXuanfuhaoPanel.
 * Options: --still=MS after which the picture is taken, --size=WIDTHxHEIGHT, --phone for a touch screen, on which
 * the scene turns with the phone.
 */
const words = process.argv.slice(2);
const option = (name: string, own: string) =>
  words.find((word) => word.startsWith(`--${name}=`))?.split("=")[1] ?? own;
const [width = 1334, height = 750] = option("size", "1334x750").split("x").map(Number);
const still = option("still", "3000");

const server = await serveApp();
const address = `${server.address}gallery.html`;
const browser = await openBrowser();
const phone = words.includes("--phone") && { hasTouch: true, isMobile: true, deviceScaleFactor: 2 };
const page = await browser.newPage({ viewport: { width, height }, ...phone });
page.on("pageerror", (error) => console.error(error.message));
page.on("console", (line) => {
  if (["warning", "error"].includes(line.type())) console.log(`  ${line.text()}`);
});

let names = words.filter((word) => !word.startsWith("--"));
if (names.length === 0) {
  await page.goto(address);
  await page.waitForSelector("nav a");
  names = await page.locator("nav a").allTextContents();
}
await mkdir("shots", { recursive: true });
for (const name of names) {
  console.log(name);
  await page.goto(`${address}?name=${name}&still=${still}`);
  await page
    .waitForFunction(() => document.title === "ready", undefined, { timeout: 60_000 })
    .catch(() => {
      console.error(`  ${name} didn't open.`);
    });
  await page.screenshot({ path: `shots/${name}.png` });
}
await browser.close();
await server.close();

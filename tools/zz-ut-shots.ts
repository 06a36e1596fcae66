/*
 * Takes pictures of the unit test panel in several states. It starts a Vite server and a browser,
 * then `go` loads the gallery page anew for each picture, brings the panel to the wanted state
 * from inside the page and saves a screenshot. The calls share one page, so each must be awaited
 * before the next. Arguments on the command line limit the run to pictures whose names contain one
 * of them.
 */
import { chromium } from "playwright";
import { createServer } from "vite";
const [w = 1334, h = 750] = (process.env.SIZE ?? "1334x750").split("x").map(Number);
const only = process.argv.slice(2);
/**
 * Port 0 lets the system choose a free one, so the address can be read only after `listen`.
 * Without watching or hot reload, an edit during the run doesn't disturb a page.
 */
const server = await createServer({ logLevel: "warn", server: { port: 0, hmr: false, watch: null } });
await server.listen();
const address = `http://localhost:${(server.httpServer!.address() as { port: number }).port}/gallery.html`;
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM, args: ["--use-angle=swiftshader", "--enable-unsafe-swiftshader", "--ignore-gpu-blocklist"] });
const page = await browser.newPage({ viewport: { width: w, height: h } });
page.on("pageerror", (e) => console.error(e.message));
page.on("console", (l) => { if (["warning", "error"].includes(l.type())) console.log("  " + l.text()); });
// The function given to `evaluate` travels as source text and can't reach this module's helpers.
// Should it call `__name`, the page has one that returns its argument unchanged.
await page.addInitScript("globalThis.__name = (x) => x");
const go = async (name: string, args: object) => {
  if (only.length && !only.some((o) => name.includes(o))) return;
  await page.goto(`${address}?name=PassTips&still=2000`);
  await page.waitForFunction(() => document.title === "ready", undefined, { timeout: 60000 });
  // This runs in the page: it sees only what is passed in `args`, and imports the app's modules
  // from the server by path.
  await page.evaluate(async ({ project, unit, pages, right, bank }: any) => {
    const load = (p: string) => import(/* @vite-ignore */ p);
    const { GameUnitTestPanel } = await load("/src/games/tests/GameUnitTestPanel.ts");
    const { DBCenter } = await load("/src/course/DBCenter.ts");
    const { Player } = await load("/src/core/Player.ts");
    const { clock } = await load("/src/platform/clock.ts");
    const { stage } = await load("/src/platform/stage.ts");
    DBCenter.enter(project);
    const panel = GameUnitTestPanel.Ins;
    const desc = "对已经学过的数字1到5和比大小进行测试，检测小朋友是否已经熟练掌握比大小和符号。";
    const start = () => panel.start({ gameID: 42, time: 600, unitName: "单元测试", project, unit, unitDesc: desc, timuNum: 20 }, new Player(), () => {});
    // Sample questions take the unit's place before `start`, so that the panel opens with them.
    // The next page load drops them.
    if (bank) Object.defineProperty(DBCenter.unitTest[project], unit, { value: bank });
    start();
    // The tap is emitted on the object itself, so its position on the screen doesn't matter.
    const touch = (v: any) => v.emit("pointertap", { global: { x: 0, y: 0 }, pointerId: 1 });
    const view = () => (panel.testWrong.visible ? panel.testWrong : panel.test).children[0];
    clock.advance(600);
    if (pages !== "intro") {
      touch(panel.startBtn);
      // For "run", `right` of 1 taps the second choice, and 0 leaves the question unanswered.
      if (pages === "run") { clock.advance(400); if (right) touch(view().choose[1]); }
      else for (let i = 0; panel.test.visible; i++) {
        // The first `right` questions are answered correctly and the rest wrongly: with 11, `i`
        // from 0 to 10 picks the choice equal to the answer, and from 11 on one that differs. The
        // loop ends when the panel hides the test.
        const { question, choose } = view();
        const ok = i < right;
        touch(choose.find((o: any) => (String(o.value) === String(question.answer)) === ok));
        touch(panel.nextTimu);
      }
    }
    if (pages === "again") { panel.clickClose(); start(); }
    if (pages === "wrong") { touch(panel.result.wrongBtn); touch(panel.nextTimu0); }
    clock.advance(900);
    stage.draw();
    await new Promise((r) => requestAnimationFrame(r));
    stage.draw();
  }, args as never);
  await page.screenshot({ path: `shots/zz-${name}.png` });
  console.log(name);
};
await go("intro", { project: "sx", unit: 1, pages: "intro" });
await go("sx1", { project: "sx", unit: 1, pages: "run", right: 1 });
await go("sx4", { project: "sx", unit: 4, pages: "run", right: 0 });
await go("zm", { project: "zm", unit: 1, pages: "run", right: 1, bank: [{ question: "_lephant", choose: ["e", "a", "b", "g"], answer: "e" }, { question: "_lephant", choose: ["e", "a", "b", "g"], answer: "e" }] });
await go("pic", { project: "zm", unit: 1, pages: "run", right: 1, bank: [{ question: "elephant", choose: ["elephant", "watermelon", "egg"], answer: "egg", type: 1 }, { question: "elephant", choose: ["elephant", "watermelon", "egg"], answer: "egg", type: 1 }] });
await go("py1", { project: "py", unit: 1, pages: "run", right: 1 });
await go("py3", { project: "py", unit: 2, pages: "run", right: 1 });
await go("pylong", { project: "py", unit: 5, pages: "run", right: 1, bank: [0, 1].map(() => ({ question: "yáng q__ 羊群（ü遇到q，去掉两点）", choose: ["vn_0", "vn_1", "vn_2", "vn_3"], answer: "vn_1", type: 3 })) });
await go("story", { project: "sx", unit: 5, pages: "run", right: 1, bank: [0, 1].map(() => ({ question: "停车场有十二辆车，开走了五辆，还剩几辆？", choose: ["7", "8", "9", "10"], answer: "7", })) });
await go("won", { project: "sx", unit: 1, pages: "result", right: 20 });
await go("lost", { project: "sx", unit: 1, pages: "result", right: 11 });
await go("again", { project: "sx", unit: 1, pages: "again", right: 17 });
await go("wrong", { project: "sx", unit: 1, pages: "wrong", right: 11 });
// An open browser or a listening server would keep the process from ending.
await browser.close();
await server.close();

import { type Browser, type BrowserContextOptions, chromium, type Page } from "playwright";
import { createServer } from "vite";

/** Software drawing: no graphics card is needed. */
export const launchOptions = {
  executablePath: process.env.CHROMIUM || undefined,
  args: ["--use-angle=swiftshader", "--enable-unsafe-swiftshader", "--ignore-gpu-blocklist"],
};

export const openBrowser = () => chromium.launch(launchOptions);

export const HIDE_CARD = "tools/visit/hideCard.js";

/** A page in which the app draws as on phones. */
export async function openPage(browser: Browser, options: BrowserContextOptions): Promise<Page> {
  const page = await browser.newPage(options);
  await page.addInitScript({ path: HIDE_CARD });
  return page;
}

/** The development server, at an address of its own. */
export async function serveApp(): Promise<{ address: string; close: () => Promise<void> }> {
  const server = await createServer({
    logLevel: "warn",
    server: { port: 0, hmr: false, watch: null, preTransformRequests: false },
  });
  await server.listen();
  return { address: server.resolvedUrls!.local[0]!, close: () => server.close() };
}

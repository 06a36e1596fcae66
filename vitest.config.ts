import { playwright } from "@vitest/browser-playwright";
import { defineConfig } from "vitest/config";

/** Software drawing: the tests need no graphics card. */
const browser = playwright({
  launchOptions: {
    executablePath: process.env.CHROMIUM || undefined,
    args: ["--use-angle=swiftshader", "--enable-unsafe-swiftshader", "--ignore-gpu-blocklist"],
  },
});

export default defineConfig({
  test: {
    projects: [
      {
        extends: "./vite.config.ts",
        test: {
          name: "rules",
          include: ["{src,art,tools}/**/*.test.ts"],
          exclude: ["**/*.browser.test.ts"],
          environment: "node",
        },
      },
      {
        extends: "./vite.config.ts",
        test: {
          name: "app",
          include: ["{src,test}/**/*.browser.test.ts"],
          testTimeout: 60_000,
          browser: {
            enabled: true,
            provider: browser,
            headless: true,
            screenshotFailures: false,
            instances: [{ browser: "chromium", viewport: { width: 1334, height: 750 } }],
          },
        },
      },
    ],
  },
});

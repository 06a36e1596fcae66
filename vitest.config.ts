import { playwright } from "@vitest/browser-playwright";
import { defineConfig } from "vitest/config";
import { launchOptions } from "./tools/browser";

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
            provider: playwright({ launchOptions }),
            headless: true,
            screenshotFailures: false,
            instances: [{ browser: "chromium", viewport: { width: 1334, height: 750 } }],
          },
        },
      },
    ],
  },
});

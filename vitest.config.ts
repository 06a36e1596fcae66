import { readdirSync } from "node:fs";
import { basename } from "node:path";
import { playwright } from "@vitest/browser-playwright";
import { defineConfig } from "vitest/config";
import { HIDE_CARD, launchOptions } from "./tools/browser.ts";

declare module "vitest" {
  interface ProvidedContext {
    /** The names of the sounds that have a file. */
    recordings: string[];
  }
}

// Settings are a release's: the tests see neither the environment's nor, by `envDir`, those of `.env` files.
for (const name of Object.keys(process.env)) if (name.startsWith("VITE_")) delete process.env[name];

const recordings = readdirSync("resource/assets/allSound").map((file) => basename(file, ".mp3"));

export default defineConfig({
  envDir: false,
  test: {
    // A green run prints its result; what the app logs is of use only beside a failure.
    silent: "passed-only",
    reporters: "dot",
    projects: [
      {
        extends: "./tools/visit/app.config.ts",
        test: {
          name: "rules",
          include: ["{src,art,tools}/**/*.test.ts"],
          exclude: ["**/*.browser.test.ts"],
          environment: "node",
          testTimeout: 60_000,
        },
      },
      {
        envDir: false,
        test: {
          name: "built",
          include: ["test/built/*.test.ts"],
          testTimeout: 300_000,
          hookTimeout: 60_000,
        },
      },
      {
        extends: "./tools/visit/app.config.ts",
        test: {
          name: "app",
          include: ["{src,test}/**/*.browser.test.ts"],
          setupFiles: [HIDE_CARD, "test/missing.ts"],
          provide: { recordings },
          testTimeout: 60_000,
          hookTimeout: 180_000,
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

import { hash } from "node:crypto";
import { cp, readFile } from "node:fs/promises";
import { relative } from "node:path";
import legacy from "@vitejs/plugin-legacy";
import { defineConfig, type Plugin } from "vite";
import type { ResourceConfig } from "./src/platform/resources/bundle.ts";
import { CONFIG, FIRST_FONTS, LATER_FONTS, PACK } from "./src/platform/resources/files.ts";
import { apiStandIn } from "./tools/server/apiStandIn.ts";

/** What a build calls the files that keep their names here while they change. */
const builtNames: Record<string, string> = {};

/** No browser or proxy then gives a page those of another release. */
function nameByContent(): Plugin {
  return {
    name: "name-by-content",
    apply: "build",
    async config() {
      for (const file of [CONFIG, ...Object.values({ ...FIRST_FONTS, ...LATER_FONTS })]) {
        const content = hash("sha1", await readFile(file)).slice(0, 8);
        builtNames[file] = file.replace(/\.\w+$/, `-${content}$&`);
      }
      return { define: { "import.meta.env.BUILT_NAMES": builtNames } };
    },
  };
}

/**
 * What a build takes along as it is: pictures and recordings, which are fetched by key while the app runs, and the names
 * and licences of those whose work is in it, which belong into every copy.
 */
function copyFiles(): Plugin {
  return {
    name: "copy-files",
    apply: "build",
    async writeBundle({ dir }) {
      const filter = (file: string) => !(file.replaceAll("\\", "/") in builtNames);
      for (const name of ["resource/assets", "CREDITS.md", "licences"])
        await cp(name, `${dir}/${name}`, { recursive: true, filter });
      for (const [file, name] of Object.entries(builtNames)) await cp(file, `${dir}/${name}`);
    },
  };
}

/**
 * The page names the launch screen's files; the app would come to them only one after the other. It doesn't preload
 * them: nobody could end that, and with its scripts they would take all of the browser's connections.
 */
function askAhead(): Plugin {
  return {
    name: "ask-ahead",
    apply: "build",
    async transformIndexHtml(_page, { path }) {
      if (path !== "/index.html") return;
      const { groups }: ResourceConfig = JSON.parse(await readFile(CONFIG, "utf8"));
      const files = [
        ...[CONFIG, ...Object.values(FIRST_FONTS)].map((file) => builtNames[file]),
        ...groups.loading!.files.map((file) => PACK + file),
      ];
      return [{ tag: "meta", attrs: { name: "ahead", content: files.join(" ") }, injectTo: "head" }];
    },
  };
}

/** A page's scripts run in its order: the one that notices when another doesn't come must wait for none. */
function watchFirst(): Plugin {
  return {
    name: "watch-first",
    apply: "build",
    transformIndexHtml: {
      order: "post",
      handler: (page) => page.replace(/(<head>)(.*)(<script [^>]*helpers-[^>]*><\/script>)/s, "$1$3$2"),
    },
  };
}

/**
 * Vite's own helper fetches the code of an `import()` ahead, but doesn't notice when the line loses it. That one also adds
 * styles, which no screen has.
 */
function hearCode(): Plugin {
  return {
    name: "hear-code",
    apply: "build",
    enforce: "pre",
    load: {
      filter: { id: /vite\/preload-helper/ },
      handler: () => `export { importCode as __vitePreload } from "#platform/resources/code";`,
    },
  };
}

/** Newer syntax is rewritten for these web views, and they are given the methods of `lib` in tsconfig.json that they lack. */
const oldPhones = () =>
  legacy({
    modernTargets: ["ios_saf >= 15.0", "chrome >= 90"],
    renderLegacyChunks: false,
    modernPolyfills: [
      ...["array.at", "string.at-alternative", "typed-array.at", "object.has-own"],
      ...["find-last", "find-last-index", "to-reversed", "to-sorted", "to-spliced", "with"].map(
        (name) => `array.${name}`,
      ),
    ].map((name) => `es.${name}`),
  });

export default defineConfig({
  base: "./",
  // Some 24,000 files, for which no page is renewed. Older systems let nobody watch so many. A pattern would also match
  // the folders that the project lies in.
  server: {
    watch: { ignored: (path) => /^(\.cache|resource.assets.(allSound|pack))\b/.test(relative(".", path)) },
  },
  optimizeDeps: { include: ["pixi.js", "pixi.js/graphics", "pixi.js/text", "pixi.js/unsafe-eval"] },
  build: {
    chunkSizeWarningLimit: 2000,
    license: { fileName: "licences/code.md" },
    modulePreload: {
      // No `import()` asks for what the page itself names: where browsers may keep nothing, that would come twice.
      resolveDependencies: (_, files, { hostType }) =>
        hostType === "js"
          ? files.filter((file) => !/\/(helpers|rolldown-runtime|drawing|start)-/.test(file))
          : files,
    },
    rolldownOptions: {
      checks: { pluginTimings: false },
      output: {
        codeSplitting: {
          groups: [
            // Small, for nothing can help a start without it. The stroke pages ask the network as the app does, but need
            // nothing else of its start.
            { name: "helpers", test: /^\0|platform.(http|log|ahead)\.ts|src.app.watch/ },
            // In one piece, the drawing library doesn't fetch its parts one after the other.
            { name: "drawing", test: /node_modules.pixi/ },
            // What the app starts with is one file. The stroke pages share only in the games' rules.
            { name: "start", test: /[/\\]src[/\\](?!games)/, tags: ["$initial"] },
          ],
        },
      },
      // The host opens the stroke pages by themselves.
      input: ["index.html", ...["bihua", "index", "write"].map((page) => `game/hanzi/${page}.html`)],
    },
  },
  plugins: [oldPhones(), nameByContent(), copyFiles(), askAhead(), watchFirst(), hearCode(), apiStandIn()],
});

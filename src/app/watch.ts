import { importCode } from "#platform/resources/code";

/** Has all that the polyfills bring: what came last into browsers is there. */
const IS_NEW_PHONE = "with" in Array.prototype;

/** A build's scripts lie in one folder. Others are a host's or a browser's extension's, and the app doesn't need them. */
const FOLDER = import.meta.url.replace(/[^/]*$/, "");

/** This runs before the other scripts of the app that the page names, and notices when one of them doesn't come. */
async function watchScripts(): Promise<void> {
  // One after the other: old phones need the polyfills first.
  for (const script of document.querySelectorAll<HTMLScriptElement>('script[type="module"]')) {
    if (!script.src.startsWith(FOLDER)) continue;
    // A new one opens without them, and a child who plays there must not be interrupted.
    if (IS_NEW_PHONE && script.src.includes("/polyfills-")) continue;
    await importCode(() => import(/* @vite-ignore */ script.src));
    // Before a new start, only those that are left are asked for again.
    script.remove();
  }
}

// On a desk, all scripts come. The stroke pages have this in one file with their own helpers.
if (!import.meta.env.DEV && document.getElementById("stage")) void watchScripts();

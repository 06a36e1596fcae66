import { awaitCode } from "#platform/resources/code";

/** This runs before the other scripts that the page names, and notices when one of them doesn't come. */
async function watchScripts(): Promise<void> {
  // One after the other: old phones need the polyfills first.
  for (const script of document.querySelectorAll<HTMLScriptElement>('script[type="module"]')) {
    await awaitCode(import(/* @vite-ignore */ script.src));
    // Before a new start, only those that are left are asked for again.
    script.remove();
  }
}

// The stroke pages have this in one file with their own helpers.
if (document.getElementById("stage")) void watchScripts();

import "#platform/ahead";
import "./watch";
import { Main } from "./Main";

// No waiting outside a function: the stand-in uses the stage, which a build keeps in one file with this.
async function start(): Promise<void> {
  if (import.meta.env.DEV || import.meta.env.VITE_STAND_IN === "1") await import("./desk/standIn");
  await new Main().start(document.getElementById("stage")!);
}

void start();

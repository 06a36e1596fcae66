import { Main } from "./Main";

if (import.meta.env.DEV) await import("./desk/standIn");
void new Main().start(document.getElementById("stage")!);

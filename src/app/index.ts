import { Main } from "./Main";

if (import.meta.env.DEV || import.meta.env.VITE_STAND_IN === "1") await import("./desk/standIn");
void new Main().start(document.getElementById("stage")!);

import { autoDetectRenderer, Container, Graphics } from "pixi.js";
import "pixi.js/unsafe-eval";

/** What any page with the drawing library takes: one shape on an empty stage. */
const renderer = await autoDetectRenderer({ preference: "webgl", antialias: true });
document.body.append(renderer.canvas);
const stage = new Container();
stage.addChild(new Graphics().circle(100, 100, 50).fill("#ff8a1f"));
renderer.render(stage);
window.sendToNative?.("screenOrientation|1");

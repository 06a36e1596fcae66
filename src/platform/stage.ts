// The renderer can draw only what was known when it was made, and the code of most screens comes later.
import "pixi.js/graphics";
import "pixi.js/text";
// Hosts may forbid a page to make code from texts.
import "pixi.js/unsafe-eval";
import {
  autoDetectRenderer,
  CanvasPool,
  Container,
  canvasUtils,
  type Matrix,
  type PointData,
  type Renderer,
  TexturePool,
} from "pixi.js";
import { clock } from "./clock";
import { pixels } from "./resources/Pixels";
import { SecondTap } from "./SecondTap";
import { turns } from "./turns";

type Orientation = "landscape" | "portrait";

/** The scene that is always wholly visible; on other screens the stage shows more of what lies around it. */
const LONG = 1334;
const SHORT = 750;
const MOST_PIXELS_PER_UNIT = 2;
const MOST_FINGERS = 2;

/** While the clock stands still, the display and some touches go on. */
interface Standstill {
  /** Is asked before each frame, with what has passed since the last one. */
  lasts(passed: number): boolean;
  /** Whether a finger that goes down there now is heard. */
  hears(point: PointData): boolean;
}

/**
 * Whether the processor plays the graphics card: a plain canvas is then several times as fast. WebKit, whose canvas has
 * no filters, tells nobody.
 */
function isCardPlayed(renderer: Renderer): boolean {
  if (!("gl" in renderer)) return false;
  const { gl } = renderer;
  const name = gl.getExtension("WEBGL_debug_renderer_info")?.UNMASKED_RENDERER_WEBGL ?? gl.RENDERER;
  return /SwiftShader|llvmpipe|Basic Render/.test(gl.getParameter(name));
}

/** What the renderer does badly on a plain canvas. */
function mendCanvas(context: CanvasRenderingContext2D): void {
  // Its curve for rounded corners is flatter, which makes round buttons squarish.
  context.quadraticCurveTo = (cornerX, cornerY, x, y) =>
    context.arcTo(cornerX, cornerY, x, y, Math.abs(x - cornerX) + Math.abs(y - cornerY));
  // It fills with a small picture of each gradient, and to smooth that takes longer than all else that is drawn.
  const { fill } = context;
  context.fill = (...how: unknown[]) => {
    context.imageSmoothingEnabled = false;
    Reflect.apply(fill, context, how);
  };
  // It would read pixels to find this out, and browsers that hide what a canvas holds answer with noise.
  canvasUtils.canUseMultiply = true;
}

/**
 * The one drawing surface, measured in units: the short side of the scene fills the screen, and the stage is
 * wider or higher than the scene where the screen is.
 */
export class Stage {
  width = LONG;
  height = SHORT;
  /** Pixels for one unit. */
  density = 1;
  orientation: Orientation = "landscape";
  readonly root = new Container({ label: "stage" });
  /** Fingers that are scrolling something, and so tap nothing when they are lifted. */
  readonly scrolling = new Set<number>();
  readonly secondTap = new SecondTap();
  renderer!: Renderer;
  standstill: Standstill = { lasts: () => false, hears: () => true };
  /** A screen has come or gone since the last frame. Until the next one its parts lie in a heap, and no finger is heard. */
  isUnseen = false;

  #resized = new Set<() => void>();
  /** The fingers that are down: those that count, with how they came, and those that found no place. */
  #fingers = new Map<number, PointerEvent>();
  #surplus = new Set<number>();
  #frame = 0;
  #last = 0;

  async init(host: HTMLElement): Promise<void> {
    // Before the renderer is made, so as to hear every finger before it does.
    this.#admitFingers(host);
    const make = (preference: "webgl" | "canvas") =>
      autoDetectRenderer({
        // A surface that is made in another size must be made twice.
        ...this.#fit(host)?.canvas,
        preference,
        antialias: true,
        background: "#fff4d6",
        eventFeatures: { globalMove: true, wheel: false },
      });
    let renderer = await make("webgl");
    if (isCardPlayed(renderer)) {
      renderer.destroy();
      renderer = await make("canvas");
    }
    this.renderer = renderer;
    const plain = (renderer.canvas as HTMLCanvasElement).getContext("2d");
    if (plain) mendCanvas(plain);
    this.renderer.canvas.style.touchAction = "none";
    // A finger that rests on a laptop's screen would open the browser's menu, and lose what it holds.
    this.renderer.canvas.addEventListener("contextmenu", (event) => event.preventDefault());
    // The renderer remembers what the graphics card has; a new drawing context has nothing of it.
    this.renderer.canvas.addEventListener("webglcontextrestored", () => this.renderer.resetState());
    // The renderer doesn't hear a touch that the system takes away.
    this.renderer.canvas.addEventListener("pointercancel", (event) => this.#lift(event as PointerEvent));
    host.append(this.renderer.canvas);
    new ResizeObserver(() => this.resize()).observe(host);
    this.resize();
  }

  get sceneWidth(): number {
    return this.orientation === "landscape" ? LONG : SHORT;
  }

  get sceneHeight(): number {
    return this.orientation === "landscape" ? SHORT : LONG;
  }

  turn(orientation: Orientation): void {
    if (this.orientation === orientation) return;
    this.orientation = orientation;
    if (this.renderer) this.resize();
  }

  onResize(run: () => void): { stop(): void } {
    const once = () => run();
    this.#resized.add(once);
    return { stop: () => void this.#resized.delete(once) };
  }

  resize(): void {
    const fit = this.#fit(this.renderer.canvas.parentElement!);
    if (!fit) return;
    const { canvas, turned, scale } = fit;
    this.width = (turned ? canvas.height : canvas.width) / scale;
    this.height = (turned ? canvas.width : canvas.height) / scale;
    this.density = scale * canvas.resolution;
    this.renderer.resize(canvas.width, canvas.height, canvas.resolution);
    // Both have just been told the screen's size, and would round a text's canvas otherwise than its texture, which
    // then keeps the letters of the text before.
    for (const pool of [CanvasPool, TexturePool]) pool.removeScreen(this.renderer.uid);
    // The renderer's own way to do that overlooks a window that is zoomed: it has as many pixels as before.
    Object.assign(this.renderer.canvas.style, { width: `${canvas.width}px`, height: `${canvas.height}px` });
    this.root.scale.set(scale);
    this.root.angle = turned ? 90 : 0;
    this.root.position.set(turned ? canvas.width : 0, 0);
    for (const run of [...this.#resized]) run();
    // A canvas is empty in its new size, and must not be seen so.
    this.draw();
  }

  /** From the canvas to the stage. */
  point(canvas: PointData): PointData {
    return this.root.toLocal(canvas);
  }

  /** Lays an element of the page, measured in units, over the stage; the matrix leads from it to the canvas. */
  lay({ style }: HTMLElement, { a, b, c, d, tx, ty }: Matrix): void {
    const { offsetLeft, offsetTop } = this.renderer.canvas as HTMLCanvasElement;
    Object.assign(style, {
      // It goes along with the canvas when a phone moves the page for its keyboard.
      position: "absolute",
      left: `${offsetLeft}px`,
      top: `${offsetTop}px`,
      transformOrigin: "0 0",
      transform: `matrix(${[a, b, c, d, tx, ty].join()})`,
    });
  }

  /** Feeds the clock and draws, until `stop`. */
  start(): void {
    if (this.#frame) return;
    this.#last = performance.now();
    turns.onChoice = () => pixels.ask(this.root);
    const step = (now: number) => {
      this.#frame = requestAnimationFrame(step);
      const passed = Math.max(0, now - this.#last);
      this.#last = now;
      clock.isStill = this.standstill.lasts(passed);
      clock.catchUp(passed);
      if (!pixels.follow(this.root)) return;
      this.draw();
      this.isUnseen = false;
    };
    this.#frame = requestAnimationFrame(step);
  }

  stop(): void {
    cancelAnimationFrame(this.#frame);
    this.#frame = 0;
  }

  /** Draws when the pictures that are on the stage have come. */
  async drawWhole(): Promise<void> {
    // Clips take their frame as they are drawn.
    this.draw();
    await pixels.settle(this.root);
    this.draw();
  }

  /** Draws with the pixels that are there. */
  draw(): void {
    this.renderer.render(this.root);
  }

  /** Keeps from the renderer a double tap's second half, and a finger too many. */
  #admitFingers(host: HTMLElement): void {
    const down = (event: PointerEvent) => {
      // The first of a hand: all earlier ones are gone, also if the system hasn't said so.
      if (event.isPrimary) for (const lost of this.#fingers.values()) this.#lift(lost);
      this.#surplus.delete(event.pointerId);
      this.scrolling.delete(event.pointerId);
      const hasPlace = this.#fingers.size < MOST_FINGERS;
      const point = this.point(event);
      const counts =
        hasPlace &&
        this.secondTap.admits(point, event.pointerId, !this.isUnseen) &&
        this.standstill.hears(point);
      if (counts) this.#fingers.set(event.pointerId, event);
      else {
        this.#surplus.add(event.pointerId);
        event.stopPropagation();
      }
    };
    const end = (event: PointerEvent) => {
      this.#fingers.delete(event.pointerId);
      this.secondTap.end(event.pointerId);
      if (this.#surplus.delete(event.pointerId)) event.stopImmediatePropagation();
    };
    host.addEventListener("pointerdown", down, { capture: true });
    for (const type of ["pointerup", "pointercancel"] as const)
      addEventListener(type, end, { capture: true });
  }

  /** Tells the renderer of a finger lifted outside. */
  #lift({ pointerId, pointerType, clientX, clientY }: PointerEvent): void {
    // Not with the event's own button, which may be none: the renderer looks for what the first one has pressed.
    dispatchEvent(new PointerEvent("pointerup", { pointerId, pointerType, clientX, clientY, button: 0 }));
  }

  /** How the scene lies in this element; nothing while that has no size. */
  #fit({ clientWidth: width, clientHeight: height }: HTMLElement) {
    if (!width || !height) return undefined;
    // A phone held the other way shows the scene turned by a quarter, so that the child turns the phone.
    const handheld = matchMedia("(pointer: coarse)").matches;
    const turned = handheld && height > width !== this.sceneHeight > this.sceneWidth;
    const scale = Math.min(
      (turned ? height : width) / this.sceneWidth,
      (turned ? width : height) / this.sceneHeight,
    );
    const resolution = Math.min(devicePixelRatio, MOST_PIXELS_PER_UNIT / scale);
    return { canvas: { width, height, resolution }, turned, scale };
  }
}

export const stage = new Stage();

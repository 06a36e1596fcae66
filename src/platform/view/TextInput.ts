import { Scope } from "../Scope";
import { stage } from "../stage";
import { Label } from "./Label";
import { Shape } from "./Shape";
import { View } from "./View";

export interface TextInputStyle {
  width: number;
  height: number;
  /** `lines` goes on in the next line. */
  type?: "text" | "tel" | "password" | "lines";
  /** How many characters can be typed. */
  most?: number;
  /** Shown while nothing is typed. */
  placeholder?: string;
  placeholderFont?: string;
  size?: number;
  color?: string;
}

/** Anything may be typed, and only the system's font has every character. */
const FONT = "sans-serif";
const MARGIN = 24;
const LINE = 1.4;
const INK = "#2b3a67";
const PALE = "#8791ad";

/**
 * A text to type. The browser's own field lies over the view while it is edited; otherwise the view shows the
 * text itself, so that whatever opens above covers it.
 */
export class TextInput extends View {
  /** Runs after each edit. */
  onEdit?: () => void;
  /** An input method is still at the text, and doubles what is changed meanwhile. */
  isComposing = false;
  readonly #field: HTMLInputElement | HTMLTextAreaElement;
  readonly #label: Label;
  readonly #placeholder: Label;
  readonly #scope = new Scope();
  #editing?: Scope;

  constructor(readonly style: TextInputStyle) {
    super();
    const { width, height, size = 36, type, color = INK, placeholder, placeholderFont = FONT } = style;
    const isLong = type === "lines";
    const lines = { size, lineHeight: size * LINE, ...(isLong ? { wrap: width - 2 * MARGIN } : {}) };
    this.#label = new Label("", { ...lines, font: FONT, color });
    this.#placeholder = new Label(placeholder, { ...lines, font: placeholderFont, color: PALE });
    for (const label of [this.#label, this.#placeholder])
      label.pin = isLong ? { left: MARGIN, top: MARGIN } : { left: MARGIN, centerY: 0 };
    const frame = new Shape();
    frame.draw.rect(MARGIN, 0, width - 2 * MARGIN, height).fill(0);
    this.#label.mask = frame.draw;
    this.addChild(frame, this.#label, this.#placeholder);
    this.sized(width, height);
    this.#field = createField(style);
    this.#field.addEventListener("input", (event) => {
      // A password that the browser has filled in: who types it all the same would add to it, unseen.
      const isTyped = event instanceof InputEvent && event.inputType !== "insertReplacementText";
      if (type === "password" && !isTyped) this.#field.select();
      this.#placeholder.visible = this.text === "";
      this.isComposing = event instanceof InputEvent && event.isComposing;
      this.onEdit?.();
    });
    this.#field.addEventListener("compositionend", () => {
      this.isComposing = false;
      this.onEdit?.();
    });
    this.#field.addEventListener("blur", () => this.blur());
    this.#field.addEventListener("keydown", (event) => {
      if ((event as KeyboardEvent).key !== "Tab") return;
      event.preventDefault();
      this.#goOn((event as KeyboardEvent).shiftKey ? -1 : 1);
    });
    this.#scope.tap(this, () => this.focus());
    this.#show();
  }

  get text(): string {
    return this.#field.value;
  }

  set text(value: string) {
    // Setting it moves the cursor to the end.
    if (value !== this.#field.value) this.#field.value = value;
    this.#show();
  }

  /** Browsers open the keyboard only if this is called from a touch. */
  focus(): void {
    if (this.#editing && !this.#editing.ended) return;
    const editing = this.#scope.child();
    const { canvas } = stage.renderer;
    // A mouse's click comes to the canvas after it has opened the field: only that of a new press closes it.
    let isPressedAnew = false;
    const press = () => {
      isPressedAnew = true;
    };
    const leave = () => isPressedAnew && this.blur();
    this.#editing = editing;
    this.#label.visible = false;
    document.body.append(this.#field);
    canvas.addEventListener("pointerdown", press);
    // Without it, phones take a touch near the field for one on the field.
    canvas.addEventListener("click", leave);
    editing.own(() => {
      canvas.removeEventListener("pointerdown", press);
      canvas.removeEventListener("click", leave);
      this.#field.remove();
      this.#label.visible = true;
      this.#show();
      // Some phones leave the page where they had moved it for the keyboard.
      window.scrollTo(0, 0);
    });
    editing.frame(() => this.#follow());
    this.#follow();
    this.#field.focus();
  }

  blur(): void {
    this.#editing?.end();
  }

  override destroy(options?: Parameters<View["destroy"]>[0]): void {
    this.#scope.end();
    super.destroy(options);
  }

  /** To the next text beside this one, or the last: the browser doesn't know them, for only this one is in the page. */
  #goOn(by: 1 | -1): void {
    const texts = this.parent!.children.filter((view) => view instanceof TextInput);
    const shown = texts.filter(({ visible }) => visible);
    shown.at((shown.indexOf(this) + by) % shown.length)!.focus();
  }

  /** Keeps the field on the view, and ends with the page that the view is on. */
  #follow(): void {
    let top = this.parent;
    while (top?.parent) top = top.parent;
    if (top !== stage.root) {
      this.blur();
      return;
    }
    stage.lay(this.#field, this.getGlobalTransform());
  }

  #show(): void {
    const { type, height } = this.style;
    const { text } = this;
    this.#placeholder.visible = text === "";
    this.#label.text = type === "password" ? "•".repeat(text.length) : text;
    if (type !== "lines") return;
    // What has no room ends in dots.
    const signs = [...text];
    while (signs.length > 0 && this.#label.height > height - 2 * MARGIN) {
      signs.length = Math.floor(signs.length * 0.95);
      this.#label.text = `${signs.join("")}…`;
    }
  }
}

function createField(style: TextInputStyle): HTMLInputElement | HTMLTextAreaElement {
  const { width, height, type = "text", most, placeholder = "", size = 36, color = INK } = style;
  const field = document.createElement(type === "lines" ? "textarea" : "input");
  if (most) field.maxLength = most;
  if (field instanceof HTMLInputElement) {
    field.type = type;
    field.addEventListener("keydown", (event) => {
      if ((event as KeyboardEvent).key === "Enter") field.blur();
    });
  }
  field.setAttribute("aria-label", placeholder);
  Object.assign(field.style, {
    boxSizing: "border-box",
    width: `${width}px`,
    height: `${height}px`,
    padding: type === "lines" ? `${MARGIN}px` : `0 ${MARGIN}px`,
    border: "0",
    outline: "0",
    resize: "none",
    background: "transparent",
    font: `${size}px/${LINE} ${FONT}`,
    color,
    userSelect: "text",
    webkitUserSelect: "text",
  });
  return field;
}

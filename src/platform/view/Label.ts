import { CanvasTextMetrics, Text, type TextStyleOptions } from "pixi.js";
import { clamp } from "../clamp";
import { whenFontComes } from "../fonts";
import { stage } from "../stage";
import { View } from "./View";

// Chinese breaks between any two characters, but no line begins with a closing sign or ends with an opening one.
CanvasTextMetrics.canBreakChars = (char, next) =>
  !(/[，。、；：？！）》”…\u00a0]/.test(next) || /[（《“]/.test(char) || /^[\w\u2011]+$/.test(char + next));

export interface LabelStyle {
  size?: number;
  color?: number | string;
  font?: string;
  bold?: boolean;
  align?: "left" | "center" | "right";
  /** Text wider than this goes on in the next line. */
  wrap?: number;
  lineHeight?: number;
  /** Outline, and a short hard shadow below it. */
  outline?: { color: number | string; width: number };
}

/** What stands between blanks is kept whole while a line has room for it: in Chinese that would be the sentence. */
const flowing = (text: string) =>
  text.replace(/^.*[\u4e00-\u9fff].*$/gm, (line) =>
    line.replaceAll("\u3000", "    ").replaceAll(" ", "\u00a0"),
  );

/** A text that knows its size as soon as it is set. */
export class Label extends View {
  #words = "";
  #text: Text;
  #fitWidth?: number;
  #fitLines?: { height: number; size: number; lineHeight: number };

  constructor(text: string | number = "", style: LabelStyle = {}) {
    super();
    this.#text = new Text({ style: toPixi(style) });
    this.sharpAt(1);
    this.addChild(this.#text);
    this.text = text;
    this.once(
      "destroyed",
      whenFontComes(this.#text.style.fontFamily as string, () => this.#redraw()),
    );
  }

  get text(): string {
    return this.#words;
  }

  set text(value: string | number) {
    this.#words = String(value);
    this.#text.text = this.#text.style.wordWrap ? flowing(this.#words) : this.#words;
    this.#fit();
  }

  get color(): number | string {
    return this.#text.style.fill as string;
  }

  set color(value: number | string) {
    this.#text.style.fill = value;
  }

  get size(): number {
    return this.#text.style.fontSize as number;
  }

  set size(value: number) {
    this.#text.style.fontSize = value;
    this.#fit();
  }

  /** Draws it finely enough to be shown so many times as large. */
  sharpAt(zoom: number): void {
    this.#text.resolution = zoom * clamp(stage.density, 1, 2);
  }

  /** Longer texts are drawn smaller, so that they never leave their place. */
  atMost(width: number): this {
    this.#fitWidth = width;
    this.#fit();
    return this;
  }

  /** A text that wraps is set smaller until its lines have room in this height. */
  noHigherThan(height: number): this {
    this.#fitLines = { height, size: this.size, lineHeight: this.#text.style.lineHeight };
    this.#fit();
    return this;
  }

  /** What was measured and drawn in another font is forgotten. */
  #redraw(): void {
    CanvasTextMetrics.clearMetrics();
    this.#text.style.update();
    this.#fit();
  }

  #fit(): void {
    this.#text.scale.set(1);
    if (this.#fitLines) {
      const { height, size, lineHeight } = this.#fitLines;
      for (let fontSize = size; fontSize > 0; fontSize -= Math.ceil(size / 30)) {
        Object.assign(this.#text.style, { fontSize, lineHeight: (lineHeight * fontSize) / size });
        if (this.#text.height <= height) break;
      }
    }
    if (this.#fitWidth) this.#text.scale.set(Math.min(1, this.#fitWidth / this.#text.width));
    this.resized();
  }
}

function toPixi(style: LabelStyle): TextStyleOptions {
  const { size = 40, color = "#2b3a67", font = "text", bold, align, wrap, lineHeight, outline } = style;
  return {
    fontFamily: font,
    fontSize: size,
    fill: color,
    fontWeight: bold ? "bold" : "normal",
    align,
    lineHeight,
    // The tone above an ü stands higher than the line.
    padding: Math.ceil(size / 4),
    ...(wrap ? { wordWrap: true, wordWrapWidth: wrap, breakWords: true } : {}),
    ...(outline
      ? {
          stroke: { color: outline.color, width: outline.width, join: "round" },
          dropShadow: {
            color: outline.color,
            distance: outline.width / 2,
            angle: Math.PI / 2,
            blur: 0,
            alpha: 1,
          },
        }
      : {}),
  };
}

/*
 * Tries text inputs on a stage of their own, in a page of 667 by 375. An input that is tapped or
 * focused gets a DOM field, which the tests find in the document, type into and expect to be gone
 * after a blur. What the canvas shows is read from the input's labels instead. afterEach empties
 * the stage and lets the clock run on, so that no field is left for the next test.
 */
import { afterEach, beforeAll, expect, test, vi } from "vitest";
import { tap, tapAt } from "#test/finger";
import { clock } from "../clock";
import { stage } from "../stage";
import { group } from "./build";
import { Label } from "./Label";
import { TextInput, type TextInputStyle } from "./TextInput";

const page = document.createElement("div");

beforeAll(async () => {
  document.body.style.margin = "0";
  document.body.append(page);
  page.style.cssText = "width:667px;height:375px";
  await stage.init(page);
});

afterEach(() => {
  vi.restoreAllMocks();
  stage.root.removeChildren();
  clock.advance(20);
});

/**
 * The page shows the stage at half its size and the group halves it again: 400 by 80 at (200, 100)
 * becomes 100 by 20 pixels at (50, 100) from the top and left.
 */
function show(style: Partial<TextInputStyle> = {}): TextInput {
  const input = new TextInput({ width: 400, height: 80, ...style });
  stage.root.addChild(group({ x: 200, y: 100, zoom: 0.5 }, input));
  stage.draw();
  return input;
}

const field = () => document.querySelector<HTMLInputElement>("input, textarea");
const shown = (input: TextInput) =>
  input.children.map((child) => (child instanceof Label && child.visible ? child.text : "")).join("");

/**
 * Replaces the whole text. Setting a value from code fires no event, so the input event is sent by
 * hand.
 */
function type(text: string): void {
  field()!.value = text;
  field()!.dispatchEvent(new InputEvent("input"));
}

test("what is typed is heard, and stays when another place is touched", () => {
  const input = show({ placeholder: "name" });
  const heard: string[] = [];
  input.onEdit = () => heard.push(input.text);
  expect([field(), shown(input)]).toEqual([null, "name"]);
  tap(input);
  expect(document.activeElement).toBe(field());
  type("Li");
  tapAt(10, 10);
  (stage.renderer.canvas as HTMLCanvasElement).click();
  expect([field(), input.text, shown(input), heard]).toEqual([null, "Li", "Li", ["Li"]]);
  tap(input);
  expect(field()!.value).toBe("Li");
});

test("a touch leads from one text to the next", () => {
  const [first, second] = [show(), show()];
  // Both were made in the same place; moved down by 100, the second no longer covers the first.
  second.parent!.y = 200;
  tap(first);
  type("1");
  tap(second);
  type("2");
  expect(document.querySelectorAll("input")).toHaveLength(1);
  expect(document.activeElement).toBe(field());
  expect([first.text, second.text]).toEqual(["1", "2"]);
  second.blur();
});

test("Tab leads to the next text that is shown, and Shift with it back", () => {
  const texts = [0, 1, 2].map(() => new TextInput({ width: 400, height: 80 }));
  stage.root.addChild(group({}, ...texts));
  texts[1]!.visible = false;
  texts[0]!.focus();
  // The focus goes from the first text past the hidden one to the third, then round to the first,
  // and with Shift back to the third. The first thus gets two dots, and "last" replaces the
  // third's one.
  for (const shiftKey of [false, false, true]) {
    type(`${field()!.value}.`);
    const tab = new KeyboardEvent("keydown", { key: "Tab", shiftKey, cancelable: true });
    // False means that the default was prevented: otherwise the browser would move the focus by
    // its own order as well.
    expect(field()!.dispatchEvent(tab)).toBe(false);
    expect(document.activeElement).toBe(field());
  }
  type("last");
  expect(texts.map(({ text }) => text)).toEqual(["..", "", "last"]);
  texts[2]!.blur();
});

// Held the other way, the stage is turned by a quarter: what lay 50 to 70 from the top now lies as
// far from the right edge, so x is 375 - 70 = 305, and width and height change places.
test.each([
  ["held right", 667, 375, [100, 50, 100, 20]],
  ["held the other way", 375, 667, [375 - 50 - 20, 100, 20, 100]],
])("on a phone %s the keyboard's field lies on what was touched", (_, width, height, frame) => {
  vi.spyOn(window, "matchMedia").mockReturnValue({ matches: true } as MediaQueryList);
  const input = show();
  tap(input);
  // The page changes after the field has opened, so the field has to follow.
  page.style.cssText = `width:${width}px;height:${height}px`;
  stage.resize();
  clock.advance(20);
  const { x, y, width: wide, height: high } = field()!.getBoundingClientRect();
  expect([x, y, wide, high].map(Math.round)).toEqual(frame);
});

test("a phone may move the page to show the field above its keyboard, and gets it back in its place", () => {
  const focus = vi.spyOn(HTMLElement.prototype, "focus");
  const input = show();
  tap(input);
  expect(focus.mock.calls[0]![0]?.preventScroll).toBeFalsy();
  // Measured from the page's own top, so that scrolling both together changes nothing.
  const below = () => field()!.getBoundingClientRect().y - page.getBoundingClientRect().y;
  const before = below();
  // Makes the document higher than the window, without which scrollTo would have no effect.
  page.style.borderBottom = "200vh solid";
  scrollTo(0, 30);
  expect([scrollY, below()]).toEqual([30, before]);
  input.blur();
  expect(scrollY).toBe(0);
});

test("the field goes with its page", () => {
  const input = show({ type: "lines" });
  const alive = clock.alive;
  tap(input);
  expect(field()).toBeInstanceOf(HTMLTextAreaElement);
  // The group is taken away and nothing calls blur: the input has to notice by itself, and stop
  // what it had running on the clock.
  input.parent!.removeFromParent();
  clock.advance(20);
  expect([field(), clock.alive]).toEqual([null, alive]);
});

test("a password is never drawn", () => {
  const input = show({ type: "password" });
  tap(input);
  expect(field()!.type).toBe("password");
  type("secret");
  input.blur();
  expect(shown(input)).toBe("••••••");
});

// Two forms in which a browser's filling in may be told: an event without an inputType, and one
// that names a replacement.
test.each([new Event("input"), new InputEvent("input", { inputType: "insertReplacementText" })])(
  "who types a password that the browser has filled in replaces it",
  (filledIn) => {
    const input = show({ type: "password" });
    tap(input);
    field()!.value = "secret";
    field()!.dispatchEvent(filledIn);
    // Unlike type(), this edits at the caret as a key would. The "s" must replace all of "secret"
    // and the "e" must not replace the "s"; a plain insertion would give "secretse".
    document.execCommand("insertText", false, "s");
    document.execCommand("insertText", false, "e");
    expect(input.text).toBe("se");
    input.blur();
  },
);

/*
 * Lays out the pinyin screens: learning a letter, the alphabet with its three tabs, a reading page
 * with scrolling lines, and the buttons that end a spelling round. Two of them take their strip of
 * cards from scrollingCards and return its list and scroller among their own parts. What overlaps
 * is settled by the order of the arguments to scene, where later ones lie on top, so that order
 * must be kept.
 */
import { PinyinBoard } from "#games/learn/PinyinBoard";
import { box, group, label, part } from "#platform/view/build";
import { Scroller } from "#platform/view/Scroller";
import { skin } from "#platform/view/skin";
import {
  card,
  closeButton,
  fonts,
  ink,
  pill,
  roundButton,
  scene,
  soundButton,
  type Tone,
  tones,
} from "../kit";
import { gameBackground } from "./head";
import { breathing } from "./learnScene";
import { scrollingCards } from "./scrollingCards";

export const PinyinZimuLearnSkin = skin(() => {
  // Called only for its effect on the stage; none of the parts it returns is passed on.
  gameBackground("dsbg02_png");
  const xin = breathing();
  const cards = scrollingCards();
  const board = part(new PinyinBoard(), { x: 610, y: 444, center: true });
  const btn_Settings = soundButton({ x: 1216, y: 630, size: 150 });
  scene(xin, board, btn_Settings, cards.SL_List);
  return { xin, ...cards, board, btn_Settings, btn_Close: closeButton() };
});

/**
 * These decide how many slots there are, 24, as well as where each row breaks.
 */
const [COLUMNS, ROWS] = [6, 4];
/** How far apart the alphabet's cards stand. */
const [ACROSS, DOWN] = [170, 146];

/** It lies partly under the board; the more it is drawn out, the more of it can be seen. */
const tab = (tone: Tone, y: number, letters: string, name: string) =>
  group(
    { x: 122, y, width: 220, height: 150 },
    box(220, 150, { color: tones[tone][1], radius: 40, border: { color: "#ffffff", width: 5 } }),
    label(letters, {
      x: 76,
      y: 56,
      center: true,
      size: 52,
      font: fonts.letters,
      color: "#ffffff",
      atMost: 120,
    }),
    label(name, { x: 76, y: 116, center: true, size: 26, font: fonts.title, color: "#ffffff" }),
  );

export const AlphabetSkin = skin(() => {
  gameBackground("dsbg02_png");
  const tabs = {
    btn_Initial: tab("blue", 150, "b p", "声母"),
    btn_Vowel: tab("orange", 330, "a o", "韵母"),
    btn_WholeSyllable: tab("pink", 510, "zhi", "整体认读"),
  };
  // Slots fill row by row. Number 8 is in column 8 % 6 = 2 and row 1, so it stands at 340, 146.
  const slots = Array.from({ length: COLUMNS * ROWS }, (_, i) =>
    group({ x: (i % COLUMNS) * ACROSS, y: Math.floor(i / COLUMNS) * DOWN }),
  );
  const GP_Content = group({ x: 276, y: 102 }, ...slots);
  // The card has to follow the tabs to cover them: they reach from 122 to 342 and it starts at
  // 250, which hides 92 of each while they are at rest.
  scene(...Object.values(tabs), card(1054, 620, { x: 250, y: 70, tone: "white" }), GP_Content);
  return { ...tabs, GP_Content, slots, btn_Close: closeButton() };
});

export const PinyinDianduSkin = skin(() => {
  gameBackground("dsbg02_png");
  const cards = scrollingCards();
  const PY_List = group({});
  // The scroller ends at 150 + 480 = 630, a little below the ground's upper edge at 622, so lines
  // vanish behind the ground and not at a visible cut.
  const PY_Scroller = part(new Scroller(PY_List, { vertical: true }), {
    y: 150,
    width: 1334,
    height: 480,
  });
  // The lines go under this ground.
  const ground = box(2600, 400, {
    x: -633,
    y: 622,
    color: "#85d158",
    border: { color: "#ffffff", width: 6 },
  });
  const pdLabelBg = box(300, 96, {
    center: true,
    color: "#ffffff",
    radius: 48,
    border: { color: "#ffb13b", width: 6 },
  });
  const pdLabel = label("", { center: true, size: 56, font: fonts.letters, color: ink });
  // Label and background are both centred on the group's origin, so they stay aligned when either
  // changes its size.
  const pdGroup = group({ x: 480, y: 690 }, pdLabelBg, pdLabel);
  const pbGroup = pill("violet", "", { x: 1140, y: 690, width: 340, height: 76, size: 26 });
  scene(cards.SL_List, PY_Scroller, ground, pdGroup, pbGroup);
  // The pill's own caption is also returned as pbLabel, so its text can be changed without
  // reaching into the button.
  return {
    ...cards,
    ...{ PY_List, PY_Scroller, pdGroup, pdLabel, pdLabelBg, pbGroup, pbLabel: pbGroup.caption },
    btn_Close: closeButton(),
  };
});

export const PinyinSpellEndSkin = skin(() => {
  const GP_Anim = group({ x: 667, y: 455 });
  const btn_Ok = roundButton("green", "play_icon_png", { x: 667, y: 535, size: 130 });
  // Has the same place and size as btn_Ok and is added after it, so btn_Ok is hidden while both
  // are visible.
  const btn_Again = roundButton("green", "again_icon_png", { x: 667, y: 535, size: 130 });
  scene(GP_Anim, btn_Ok, btn_Again);
  return { GP_Anim, btn_Ok, btn_Again };
});

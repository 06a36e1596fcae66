/*
 * Builds the screen of the daily challenge as two columns of cards: rules, today's ranking and the
 * start button on the left, prizes and yesterday's ranking on the right. Small helpers make the
 * texts, lists and scrolling passages, and area sets them on a card under its heading. The
 * changing texts start empty, and the skin returns them, the lists and the buttons under the names
 * its user reaches them by.
 */
import { group, label, part } from "#platform/view/build";
import type { Label, LabelStyle } from "#platform/view/Label";
import { Scroller } from "#platform/view/Scroller";
import { skin } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { RankingList } from "#screens/tiles/RankingList";
import { background, card, closeButton, fonts, ink, pill, scene, type Tone, title, tones } from "../kit";
import { headings, placeColumns, prizeColumns } from "./tiles";

const WIDTH = 637;
const EDGE = 22;
/**
 * 637 less 22 on both sides leaves 593 for texts, lists and column headings.
 */
const INNER = WIDTH - 2 * EDGE;
/** The areas stand left and right of the middle. */
const [LEFT, RIGHT] = [20, 1334 - 20 - WIDTH];

const text = (words: string, x: number, y: number, style: LabelStyle & { atMost?: number } = {}) =>
  label(words, { x, y, size: 26, font: fonts.title, color: ink, ...style });

/**
 * The parts come after the card and the heading, so they lie over both, and their x and y count
 * from the card's corner, not the scene's.
 */
function area(
  tone: Tone,
  name: string,
  at: { x: number; y: number; height: number },
  ...parts: View[]
): View {
  const heading = text(name, EDGE, 16, { size: 32, color: tones[tone][2] });
  return group({ ...at, width: WIDTH }, card(WIDTH, at.height, { tone, radius: 32 }), heading, ...parts);
}

/** A list that shows so many lines whole. */
const list = (y: number, lines: number, none: string) =>
  part(new RankingList(none), { x: EDGE, y, width: INNER, height: lines * 50.5 - 4 });

/** A text of the server's, however long. */
function passage(height: number): [Label, View] {
  // The label is returned beside its scroller because the words are set on the label, while the
  // scroller is what goes into the card.
  const words = text("", 0, 0, { wrap: INNER, lineHeight: 36 });
  return [words, part(new Scroller(words, { vertical: true }), { x: EDGE, y: 60, width: INNER, height })];
}

/** A day's ranking, and above it the child's own result. */
function ranking(tone: Tone, name: string, count: number, at: { x: number; y: number; height: number }) {
  const time = text("", 200, 20, { atMost: 210 });
  const caption = text("得分", 440, 20);
  const score = text("", 505, 11, { size: 38, font: fonts.round, color: "#ff8a1f" });
  const names = headings(placeColumns, INNER, { x: EDGE, y: 76 });
  // Four lines make the list 4 × 50.5 − 4 = 198 high, so from 94 it ends at 292, inside the card
  // of 310; three end at 241.5 in the one of 258. More lines need a taller card.
  const lines = list(94, count, "暂时没有排行");
  return { day: area(tone, name, at, time, caption, score, names, lines), time, caption, score, lines };
}

export const ChallengeMainSkin = skin(() => {
  background("launchBg_png");
  const [ruleLabel, ruleText] = passage(76);
  const ruleGroup = area("orange", "规则", { x: LEFT, y: 130, height: 150 }, ruleText);
  const today = ranking("green", "今天的排行", 4, { x: LEFT, y: 296, height: 310 });

  const myPrizeLabel = text("", 120, 20, { atMost: INNER - 100, color: "#b8306e" });
  const [prizeLabel, prizeText] = passage(72);
  const prizeList = list(164, 3, "暂时没有名单");
  const prizeGroup = area(
    "pink",
    "奖励",
    { x: RIGHT, y: 130, height: 328 },
    myPrizeLabel,
    prizeText,
    headings(prizeColumns, INNER, { x: EDGE, y: 146 }),
    prizeList,
  );
  const yesterday = ranking("blue", "昨天的排行", 3, { x: RIGHT, y: 474, height: 258 });

  const startBtn = pill("green", "开始挑战", {
    x: LEFT + WIDTH / 2,
    y: 674,
    width: 420,
    height: 110,
    size: 54,
    sign: "play_icon_png",
  });
  scene(ruleGroup, today.day, prizeGroup, yesterday.day, startBtn);
  title("每日挑战", { pin: { centerX: 0, top: 14 }, size: 72, tone: "orange" });
  return {
    ruleLabel,
    todayList: today.lines,
    todayMyStime: today.time,
    todayMyScore: today.score,
    todayMyScoreT: today.caption,
    prizeLabel,
    prizeList,
    myPrizeLabel,
    yesterdayList: yesterday.lines,
    yesterdayMyStime: yesterday.time,
    yesterdayMyScore: yesterday.score,
    yesterdayMyScoreT: yesterday.caption,
    startBtn,
    btn_Close: closeButton(),
  };
});

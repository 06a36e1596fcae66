import { MsgManager } from "#core/buses";
import type { LetterWritePanel } from "#games/learn/LetterWritePanel";
import type { ReadPanel } from "#games/learn/ReadPanel";
import type { TonePanel } from "#games/learn/TonePanel";
import type { WriteHanziPanel } from "#games/learn/WriteHanziPanel";
import type { ItemCard } from "#games/shared/ItemCard";
import { tap } from "../finger";
import { writeStroke } from "../stroke";
import { follow } from "./follow";
import { type Player, team } from "./team";

const reader: Player<ReadPanel> = ({ core, GP_Content, Img_Next, Img_Start }, right) => {
  const cards = GP_Content.children as ItemCard[];
  const card = core.isQuiz && cards.find(({ Data }) => core.isRight(Data!) === right);
  const control = card || [Img_Next, Img_Start].find(({ visible }) => visible);
  if (control) tap(control);
};

/** The phone's part: it reports the character as soon as it may. */
const writer: Player<WriteHanziPanel> = ({ Img_Next }) => {
  if (Img_Next.visible) tap(Img_Next);
  else MsgManager.emit("updateWriteRes");
};

export default team({
  WriteHanziPanel: writer,
  TonePanel: ({ Rt_bg }: TonePanel, right) => {
    if (right) tap(Rt_bg);
  },
  ReadPanel: reader,
  LetterWritePanel: ({ card }: LetterWritePanel) => writeStroke(card),
  ZimuLearnPanel: follow,
  ShiziLearnPanel: follow,
  PinyinLearnPanel: follow,
});

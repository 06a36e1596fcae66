import { label } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { fonts, pill } from "../kit";
import { field } from "./field";
import { closableSheet, sheetTitle } from "./sheet";

const [WIDTH, HEIGHT] = [960, 600];
/** It is sent in an address, where a Chinese character takes 9 bytes; many servers refuse one of more than 8 kB. */
const MOST = 800;

/** A sheet to write on. */
const letter = (heading: string, placeholder: string) =>
  skin(() => {
    const feedBackInput = field({
      x: 70,
      y: 120,
      width: WIDTH - 140,
      height: 290,
      type: "lines",
      most: MOST,
      size: 32,
      placeholder,
    });
    const feedBackNotice = label("", {
      x: WIDTH / 2,
      y: 440,
      center: true,
      size: 30,
      font: fonts.title,
      atMost: WIDTH - 140,
    });
    const feedBackBtn = pill("green", "发送", { x: WIDTH / 2, y: 515, width: 300, height: 96, size: 42 });
    const name = sheetTitle(heading, WIDTH / 2, 66);
    return {
      feedBackInput,
      feedBackNotice,
      feedBackBtn,
      ...closableSheet(WIDTH, HEIGHT, name, feedBackInput, feedBackNotice, feedBackBtn),
    };
  });

export const PopFeedBackSkin = letter("问题反馈", "遇到了什么问题？是在哪门课、哪个游戏里？");
export const PopJubaotousuSkin = letter("举报投诉", "请写下要举报或者投诉的内容");

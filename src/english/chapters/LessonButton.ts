import { Component, Skinned } from "#platform/view/Component";
import { LessonButtonSkin } from "#skins/english/lessonButton";
import type { GameKey } from "../sceneGames";
import type { NumberedLesson } from "./lessons";

/** The word games' own names: their titles are long, or the same for many. */
const captions: Partial<Record<GameKey, string>> = {
  gameArtillery: "打炮弹",
  gameClean: "消消乐",
  gameCut: "点一点",
  gameCutFind: "点一点",
  gameDrumFall: "敲小鼓",
  gameFall: "接一接",
  gameJump: "跳一跳",
  gameLink: "连连看",
  gameNumbers: "写数字",
  gamePair: "翻翻乐",
  gamePuzzleImage: "移拼图",
  gamePuzzleStick: "拼图",
  gameSound: "听一听",
  gameStick: "贴一贴",
  gameStickFind: "找影子",
  gameWhack: "打地鼠",
  gameWhackSmash: "打地鼠",
};

/** Shows by a picture which game a lesson is. x and y are its middle. */
export class LessonButton extends Skinned(LessonButtonSkin, Component) {
  constructor(readonly lesson: NumberedLesson) {
    super();
    this.label = String(lesson.id);
    this.number.text = lesson.id % 100;
    this.caption.text = captions[lesson.game] ?? lesson.className;
    this.picture.source = `lesson_${lesson.game}_png`;
    this.picture.fit(190, 170);
    this.sized(this.face.width, this.face.height).anchor();
  }

  get isLocked(): boolean {
    return this.suo.visible;
  }

  set isLocked(isLocked: boolean) {
    this.suo.visible = isLocked;
  }
}

import { Component, Skinned } from "#platform/view/Component";
import { LessonButtonSkin } from "#skins/english/lessonButton";
import type { NumberedLesson } from "./lessons";

/** The games whose titles name their topic too, which a button has no room for. */
const SHORT = /消消乐|打炮弹|跳一跳|拼图|配对/;

function captionOf({ className }: NumberedLesson): string {
  if (className.length <= 7) return className;
  const game = SHORT.exec(className)?.[0];
  return game ? `${game}学单词` : "学习单词";
}

/** Shows by a picture which game a lesson is. x and y are its middle. */
export class LessonButton extends Skinned(LessonButtonSkin, Component) {
  constructor(readonly lesson: NumberedLesson) {
    super();
    this.label = String(lesson.id);
    this.number.text = lesson.id % 100;
    this.caption.text = captionOf(lesson);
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

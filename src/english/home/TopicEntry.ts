import { Utils } from "#core/Utils";
import type { Figure } from "#platform/figure/Figure";
import { Component, Skinned } from "#platform/view/Component";
import { ENTRY, TopicEntrySkin } from "#skins/english/topicEntry";
import { chapterOf, type Topic } from "../topics";

/** Figures and boards that aren't named like their topic. */
const NAMES: Partial<Record<Topic, string>> = { animal: "animals", professions: "jobs" };

/** The way into a topic's chapter. x and y are where its figure stands. */
export class TopicEntry extends Skinned(TopicEntrySkin, Component) {
  readonly figure?: Figure;

  constructor(readonly topic: Topic) {
    super();
    const name = NAMES[topic] ?? topic;
    const { number, title } = chapterOf(topic);
    this.word.text = name[0]!.toUpperCase() + name.slice(1);
    this.caption.text = title;
    this.number.text = number;
    this.figure = Utils.playDb(name, this.stand);
    this.sized(ENTRY.width, ENTRY.height).anchor(0.5, ENTRY.ground / ENTRY.height);
  }

  /** Its figure moves once, unless it is moving. */
  greet(): void {
    if (!this.figure?.isPlaying) this.figure?.play("idle", 1);
  }
}

/*
 * Shows a chapter of an English topic with title, description and icon, above a strip whose colour
 * follows from the chapter's number.
 */
import type { ChapterRecord } from "#course/records";
import { Component, Skinned } from "#platform/view/Component";
import { chapterSize, EnglishVireoGridSkin } from "#skins/screens/tiles";

const STRIPS = ["orange", "yellow", "green"];

/** A chapter of an English topic. */
export class EnglishVireoGrid extends Skinned(EnglishVireoGridSkin, Component) {
  constructor() {
    super();
    this.sized(chapterSize.width, chapterSize.height).anchor();
  }

  setData(chap: ChapterRecord): void {
    this.title.text = chap.chapTitle;
    // In two lines, and no word is torn.
    this.desc.text = chap.chapDesc.replace(/(?=相|不要)/, "\n");
    this.icon.source = chap.chapIcon;
    this.icon.fit(190, 170);
    // The last part of the id modulo three: 1 gives "yellow", 2 "green" and 3 "orange".
    const strip = STRIPS[Number(chap.chapID.split("_").at(-1)) % STRIPS.length];
    // An id that doesn't end in a number finds no colour, and the strip stays as it was.
    if (!strip) return;
    this.titleBg.source = `${strip}Bottom_png`;
    this.titleBg.fit(chapterSize.width - 40);
  }
}

/*
 * Shows one brain training game: a picture named after the chapter and two texts, written just as
 * the caller passes them. The size is fixed on construction, and `setData` overwrites everything
 * it shows, so a tile can be filled again.
 */
import type { ChapterRecord } from "#course/records";
import { Component, Skinned } from "#platform/view/Component";
import { BrainTileSkin, brainTile } from "#skins/screens/tiles";

/** A game of the brain training's home. */
export class BrainTile extends Skinned(BrainTileSkin, Component) {
  constructor() {
    super();
    this.sized(brainTile.width, brainTile.height).anchor();
  }

  setData(chap: ChapterRecord, best: string, last: string): void {
    this.bg.source = `${chap.chapName}_png`;
    this.bg.fit(210, 150);
    this.maxGuan.text = best;
    this.preGuan.text = last;
  }
}

/*
 * Fits FillGame to Chinese characters: tiles are set in the characters' font, and each part's
 * sound is named after the part itself, so "天" gives "天_mp3". The course of the game comes from
 * FillGame.
 */
import { single } from "#core/single";
import { Skinned } from "#platform/view/Component";
import { GameTiankongSkin } from "#skins/games/fill";
import { type LetterTile, letterTile } from "#skins/games/letterTile";
import { fonts } from "#skins/kit";
import { FillGame } from "./FillGame";

/** Fill in the characters of Chinese words. */
export class TiankongPanel extends Skinned(GameTiankongSkin, FillGame) {
  static get Ins(): TiankongPanel {
    return single(TiankongPanel);
  }

  protected override tile(part: string): LetterTile {
    return letterTile(part, 1, { font: fonts.characters });
  }

  protected override voiceOf(part: string): string {
    return `${part}_mp3`;
  }

  protected override pictureOf(): string {
    return "";
  }
}

/*
 * Merges the tables of designs and splits each design into plain figure data and its drawings.
 * This happens on import, so importers find `figures` and `parts` already filled.
 */
import type { FigureData } from "#platform/resources/bundle";
import type { Drawing } from "../pictures/drawing";
import { characters } from "./characters";
import { entries, loadings } from "./courses";
import { covers } from "./covers";
import { creatures } from "./creatures";
import { type Design, split } from "./design";
import { numbers } from "./numbers";
import * as results from "./results";
import { bursts, scenery } from "./scenery";
import { topics, world } from "./world";

/**
 * Later tables win on equal names. Whatever `./results` exports becomes a figure, so it must
 * export designs only.
 */
export const designs: Record<string, Design> = {
  ...creatures,
  ...characters,
  ...scenery,
  ...bursts,
  ...numbers,
  ...entries,
  ...loadings,
  ...results,
  ...topics,
  ...world,
  ...covers,
};

export const figures: Record<string, FigureData> = {};
/** The pictures that only figures show, by whole key. */
export const parts: Record<string, Drawing> = {};

for (const [name, design] of Object.entries(designs)) {
  const { figure, pictures } = split(name, design);
  figures[name] = figure;
  Object.assign(parts, pictures);
}

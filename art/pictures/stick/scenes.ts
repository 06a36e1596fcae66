/*
 * Gathers the scenes into a record by topic and then by scene name.
 */
import { sceneName } from "#skins/english/stickSpots";
import type { Drawing } from "../drawing";
import { animal, colors, farm, fruit, numbers, ocean } from "./country";
import { body, family, food, home } from "./rooms";
import { park, professions, sports, traffic } from "./town";

/**
 * A key here is passed to `sceneName` with the scene's index, counted from 0, so renaming a topic
 * or reordering its list changes the names.
 */
const byTopic = {
  fruit,
  animal,
  numbers,
  colors,
  food,
  family,
  ocean,
  professions,
  farm,
  traffic,
  sports,
  body,
  home,
  park,
};

/** The scenes into which a topic's words are dragged, without the words. */
export const stickScenes: Record<string, Record<string, Drawing>> = Object.fromEntries(
  Object.entries(byTopic).map(([topic, scenes]) => [
    topic,
    Object.fromEntries(scenes.map((scene, level) => [sceneName(topic, level), scene])),
  ]),
);

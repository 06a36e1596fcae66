import { readdirSync } from "node:fs";
import { effects } from "#art/music/effects";
import { songs } from "#art/music/songs";
import { tunes } from "#art/music/tunes";
import { fileOf } from "#art/voices/files";
import { askedBy, askedByCode } from "../assets/asked";
import { teach } from "./mandarin/reading";
import type { Text } from "./speech";

interface Table {
  spoken?: Record<string, Text>;
  readings?: Record<string, string>;
}

/**
 * Every voice by name and what it says: what the tables of art/voices list, and what lessons and code ask for, whose
 * name is then its text.
 */
export async function voiceTexts(): Promise<Map<string, Text>> {
  const files = readdirSync("art/voices").flatMap((file) => /^([\w-]+)\.ts$/.exec(file)?.[1] ?? []);
  const tables = await Promise.all(
    files.map((file): Promise<Table> => import(`../../art/voices/${file}.ts`)),
  );
  const readings = Object.assign({}, ...tables.map((table) => table.readings)) as Record<string, string>;
  // In a sentence a character is read as its neighbours ask.
  teach(Object.fromEntries(Object.entries(readings).filter(([text]) => text.length > 1)));
  const spoken = new Map(tables.flatMap((table) => Object.entries(table.spoken ?? {})));
  const asked = [askedByCode(), ...(["sx", "zm", "py", "en", "nl", "sz"] as const).map(askedBy)].flatMap(
    ({ voices }) => [...voices].map((key) => key.replace(/_mp3$/, "")),
  );
  const music = new Set([effects, songs, tunes].flatMap((table) => Object.keys(table)));
  const names = [...new Set([...asked, ...spoken.keys()])].filter((name) => !music.has(fileOf(name)));
  return new Map(
    names.map((name) => {
      const text = spoken.get(name) ?? name;
      const alone = typeof text === "string" && text.length === 1 ? readings[text] : undefined;
      return [name, alone ? { pinyin: alone } : text];
    }),
  );
}

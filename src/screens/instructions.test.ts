/*
 * Holds the instructions against the lesson tables and the blackboard, gathering all gaps before
 * failing so that one run names them all.
 */
import { expect, test } from "vitest";
import { LessonManager } from "#course/LessonManager";
import { allInstructions, instructionFor } from "./instructions";
import { onBlackboard } from "./onBlackboard";

test("every game of every lesson is explained, in writing and aloud", () => {
  const unexplained = new Set<string>();
  for (const { table, record } of LessonManager.allGames()) {
    const { title, text, voice } = instructionFor(table.slice(0, 2), record.gameID, record.type);
    if (!title || !text || !voice) unexplained.add(`${table}: game ${record.gameID}, type ${record.type}`);
  }
  expect([...unexplained]).toEqual([]);
});

test("every instruction has room on the blackboard, and its lines end where one takes a breath", () => {
  const lines = allInstructions.flatMap(({ text }) => onBlackboard(text).lines);
  // Four to 24 characters and then the mark: "听一听，" alone on a line would fail, having only three
  // before its comma.
  expect(lines.filter((line) => !/^.{4,24}[，。？！]$/.test(line))).toEqual([]);
});

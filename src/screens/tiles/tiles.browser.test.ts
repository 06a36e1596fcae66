/*
 * Checks what the tiles show after `setData`: the padlock against the unlocked lessons, the turn
 * of the plates and the texts of a ranking line. Lessons and user id are set directly on the
 * shared managers.
 */
import { beforeAll, expect, test } from "vitest";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import { openApp } from "#test/app";
import { ChallengeGrid } from "./ChallengeGrid";
import { MathVireoGrid, PinyinMainGrid, ZimuVireoGrid } from "./lessonTiles";

beforeAll(() => openApp());

test("a lesson shows a padlock until it has been reached; the Vireo edition never does", () => {
  LessonManager.unLockArray = ["a"];
  const tile = new PinyinMainGrid();
  tile.setData("lv");
  expect(tile).toMatchObject({ data: "lv", unLock: false });
  // The key keeps its "v", only the label is written with "ü".
  expect([tile.LB_Content.text, tile.Img_Lock.visible]).toEqual(["lü", true]);
  LessonManager.unLockArray.push("lv");
  tile.setData("lv");
  expect(tile.Img_Lock.visible).toBe(false);

  const vireo = new MathVireoGrid();
  // Lesson "6" isn't among the unlocked ones, so only the tile's `canLock` keeps the padlock away.
  vireo.setData("6", LessonManager.getLessonInfo("sxVireo", "6"));
  expect(vireo.Img_Lock.visible).toBe(false);
});

test("the letters' plates go on taking turns when the home fills its tiles again", () => {
  const tiles = Array.from({ length: 6 }, () => new ZimuVireoGrid());
  const fill = () =>
    tiles.map((tile) => {
      tile.setData("A");
      // Cuts the digit out of a name such as "diban1_png".
      return tile.bg.source.slice(5, 6);
    });
  // Six tiles end on plate 2, so the second round begins with 3. The first digit relies on no such
  // tile having been painted earlier in this file.
  expect([fill().join(""), fill().join("")]).toEqual(["123412", "341234"]);
});

test("a line of the challenge's list", () => {
  // A text here and the number 7 below, which have to count as the same child.
  DBCenter.userid = "7";
  const line = new ChallengeGrid();
  const shown = () => ({
    rank: line.gradeImg.visible ? line.gradeImg.source : line.gradeLabel.text,
    isMe: line.isme.visible,
    time: line.sTime.text,
    at: line.cTime.text,
  });
  line.setData(3, 7, 95, 65, "2024-01-31 09:05:00");
  expect(shown()).toEqual({ rank: "grade3_png", isMe: true, time: "1分5秒", at: "09:05" });
  // Zero seconds is a real time and is written out, while a missing date leaves its field blank.
  line.setData(4, 8, 95, 0, null);
  expect(shown()).toEqual({ rank: "04", isMe: false, time: "0分0秒", at: "" });
});

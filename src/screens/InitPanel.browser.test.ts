/*
 * Drives the launch screen, the homes and the hub, and checks which logo is shown and which voices
 * are heard or stopped. Time is moved by `clock.advance`, to points before or after a welcome
 * begins. `heard` and two build fields are shared by the tests, so the first is emptied before
 * each test and the others are put back after it.
 */
import { afterEach, beforeAll, beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { SoundManager } from "#core/SoundManager";
import { speak } from "#core/speak";
import { DBCenter } from "#course/DBCenter";
import { clock } from "#platform/clock";
import { Scope } from "#platform/Scope";
import { speaker } from "#platform/sound/sound";
import { heard, openShell } from "#test/app";
import { openPlainHome } from "./homes";
import { MainPanel } from "./homes/MainPanel";
import { InitPanel } from "./InitPanel";

/**
 * Both values are read before a test overwrites them, for `afterEach` to restore.
 */
const build = DBCenter as { isVireo: number; deviceType: string };
const { isVireo, deviceType } = build;

beforeAll(() => openShell());

beforeEach(() => {
  heard.length = 0;
});

afterEach(() => Object.assign(build, { isVireo, deviceType }));

test.each([
  ["the build's home at the start", 1, "Android", undefined, "MathVireo", "titleMathVireo"],
  ["the plain home from the hub of a Vireo build", 1, "Android", "enterClass", "Math", "titleMath"],
  ["the Vireo home from that of a plain one", 0, "Android", "enterVireoClass", "MathVireo", "titleMathVireo"],
  ["all courses where they open first", 0, "IOS", undefined, "Main", undefined],
  ["the home that is entered from there", 0, "IOS", "enterClass", "Math", "titleMath"],
] as const)("names %s", (_, isVireo, deviceType, arrival, logo, title) => {
  // An arrival at a home decides the edition, so `enterVireoClass` gives `logoMathVireo_png` even
  // where `isVireo` is 0. Without one, `sx` on iOS counts as the hub: `logoMain_png` and no voice,
  // so `heard[0]` is undefined.
  Object.assign(build, { isVireo, deviceType });
  InitPanel.Ins.setData("sx", arrival);
  clock.advance(1000);
  expect([InitPanel.Ins.logo.source, heard[0]]).toEqual([`logo${logo}_png`, title]);
});

test.each([
  ["a test", () => InitPanel.Ins.setData("py", "enterClassTest"), []],
  ["an instruction", () => void speak(new Scope(), "game_xuepinyin_mp3"), ["game_xuepinyin"]],
  ["a name that is touched", () => void SoundManager.playName("a_mp3"), ["a"]],
  ["the next home's name", () => InitPanel.Ins.setData("sx", "enterVireoClass"), ["titleMathVireo"]],
])("says nothing over %s, also not what the home before it had begun to say", (_, begin, voices) => {
  const play = vi.spyOn(speaker, "play");
  onTestFinished(() => play.mockRestore());
  InitPanel.Ins.setData("py", "enterVireoClass");
  clock.advance(1100);
  // After 1100 ms the welcome is playing, so the first result of `play` is its sound.
  const stop = vi.spyOn(play.mock.results[0]!.value, "stop");
  begin();
  expect(stop).toHaveBeenCalled();
  heard.length = 0;
  InitPanel.Ins.setData("py", "enterVireoClass");
  // Now `begin` comes before the welcome is heard, and `titlePinyinVireo` must not turn up later.
  clock.advance(500);
  begin();
  clock.advance(3000);
  expect(heard).toEqual(voices);
});

test.each([
  ["a click", 0, () => SoundManager.playClickSound()],
  ["a home without one of its own", 1, () => openPlainHome("zm")],
  ["the hub", 1, () => MainPanel.Ins.open()],
])("at %s the last home's welcome is stopped %i times", (_, times, begin) => {
  const play = vi.spyOn(speaker, "play");
  onTestFinished(() => play.mockRestore());
  InitPanel.Ins.setData("en", "enterClass");
  clock.advance(1100);
  const stop = vi.spyOn(play.mock.results[0]!.value, "stop");
  begin();
  expect(stop).toHaveBeenCalledTimes(times);
});

import { inject } from "vitest";
import { allFamilies } from "#app/screens";
import { screens } from "#core/screens";
import { UIManager } from "#core/UIManager";
import { allCourses } from "#course/books";
import { LessonManager } from "#course/LessonManager";
import { chance, seeded } from "#platform/chance";
import { missing } from "#platform/resources/missing";
import { res } from "#platform/resources/Resources";
import { speaker } from "#platform/sound/sound";
import { stage } from "#platform/stage";
import { heard } from "./heard";

export { heard };

const recordings = new Set(inject("recordings"));
const nameOf = (address: string) => decodeURIComponent(address).replace(/^.*\/|\.mp3$/g, "");

/**
 * The real app in the test's page: its clock stands still until the test turns it, and every sound lasts 0.4 s.
 * Pictures have their sizes but no pixels, until a test that looks at them awaits `stage.drawWhole()`.
 */
export async function openApp(): Promise<void> {
  await Promise.all([openShell(), screens.load(...allFamilies), LessonManager.load(...allCourses)]);
}

/** The same with no more code than the launch screen has. */
export async function openShell(): Promise<void> {
  localStorage.clear();
  localStorage.setItem("showXy", "1");
  const page = document.createElement("div");
  page.style.cssText = "width:334px;height:188px";
  document.body.replaceChildren(page);
  speaker.load = (address) => {
    if (!recordings.has(nameOf(address))) missing.report("sound", nameOf(address));
    return { duration: 0.4 };
  };
  speaker.onPlay = (address) => heard.push(nameOf(address));
  res.fetchNamedIn = (_, onEnd) => onEnd?.();
  res.loadGroup = async (group, onStep) => {
    for (let step = 0; step < res.groupSize(group); step++) onStep?.();
    return true;
  };
  chance.random = seeded(1);
  await Promise.all([stage.init(page), screens.load("shell", "accounts")]);
  UIManager.Init();
  await res.loadConfig("/resource/default.res.json", "/resource/");
  // Touches find nothing on a stage that was never drawn.
  stage.draw();
}

import { allFamilies } from "#app/screens";
import { screens } from "#core/screens";
import { UIManager } from "#core/UIManager";
import { chance, seeded } from "#platform/chance";
import { res } from "#platform/resources/Resources";
import { speaker } from "#platform/sound/sound";
import { stage } from "#platform/stage";

/** The names of the sounds that were asked for, in order. */
export const heard: string[] = [];

const COURSE = ["loading", "preload", "com", "main", "math", "game_com"];

/** The real app in the test's page: its clock stands still until the test turns it, and every sound lasts 0.4 s. */
export async function openApp(groups = COURSE): Promise<void> {
  localStorage.clear();
  localStorage.setItem("showXy", "1");
  const page = document.createElement("div");
  page.style.cssText = "width:334px;height:188px";
  document.body.replaceChildren(page);
  speaker.load = () => ({ duration: 0.4 });
  speaker.onPlay = (address) => heard.push(decodeURIComponent(address).replace(/^.*\/|\.mp3$/g, ""));
  chance.random = seeded(1);
  await stage.init(page);
  await screens.load(...allFamilies);
  UIManager.Init();
  await res.loadConfig("/resource/default.res.json", "/resource/");
  await Promise.all(groups.map((group) => res.loadGroup(group)));
  // Touches find nothing on a stage that was never drawn.
  stage.draw();
}

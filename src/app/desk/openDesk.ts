import { screens } from "#core/screens";
import { UIManager } from "#core/UIManager";
import { allCourses } from "#course/books";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import { chance, seeded } from "#platform/chance";
import { loadFonts, loadLackingFonts } from "#platform/fonts";
import { CONFIG, ROOT } from "#platform/resources/files";
import { res } from "#platform/resources/Resources";
import { stage } from "#platform/stage";
import { store } from "#platform/store";
import { allFamilies } from "../screens";

/** An empty stage on which any screen can be opened, to be looked at or measured. Its clock stands still. */
export async function openDesk(page: HTMLElement): Promise<void> {
  await Promise.all([
    stage.init(page),
    res.loadConfig(CONFIG, ROOT),
    loadFonts(),
    loadLackingFonts(),
    screens.load(...allFamilies),
    LessonManager.load(...allCourses),
  ]);
  store.set("showXy", "1");
  UIManager.Init();
  // Nothing is fetched ahead, so that no screen stays behind its loading cover.
  res.loadGroup = async () => true;
  chance.random = seeded(7);
  DBCenter.isShowAppMarket = "1";
}

import { screens } from "#core/screens";
import { DBCenter } from "#course/DBCenter";
import { showGame } from "#english/chapters/EnterClass";
import { lessonsOf } from "#english/chapters/lessons";
import { eDBCenter } from "#english/eDBCenter";
import { openPage } from "#english/Page";
import { sceneGames } from "#english/sceneGames";
import { chapterOf, topics } from "#english/topics";
import { store } from "#platform/store";

/** The scene course: each chapter with four lessons open, each lesson's game, and its title screen. */
export const sceneSamples: Record<string, () => void> = {};

function sample(name: string, show: () => void): void {
  sceneSamples[name] = () => {
    DBCenter.enter("en");
    show();
  };
}

sample("GameSongPage", () => screens.get("GameSongPage").open());
sample("GameLetterSongPage", () => screens.get("GameLetterSongPage").open());

for (const topic of topics) {
  sample(`mainPage-${topic}`, () => {
    store.set("userid", 7);
    store.set("enLessons", `,${chapterOf(topic).number}01`);
    screens.get("mainPage").open();
  });
  const { page: chapter } = chapterOf(topic);
  const lessons = lessonsOf(topic);
  sample(chapter, () => {
    for (const { id } of lessons.slice(0, 4)) eDBCenter.ins.lessonSubjects[id] = 1;
    screens.get(chapter).open();
  });
  // It shows all spots of a scene, and some topics have no such lesson.
  sample(`gameStickFindPage-${topic}`, () => showGame(screens.get(chapter), "gameStickFind", topic));
  for (const { game, objType, className, classDesc, button } of lessons) {
    const { page } = sceneGames[game];
    const show = () => showGame(screens.get(chapter), game, objType);
    sample(`${page}-${objType}`, show);
    // Not every game knows every topic: its name alone stands for its first lesson.
    if (!sceneSamples[page]) sample(page, show);
    sample(`LoadingClass-${topic}-${button}`, () => {
      const title = screens.get("LoadingClass");
      title.open();
      title.set(className, classDesc, topic);
      title.skip.visible = true;
    });
  }
}

for (const page of [
  "GameArtilleryHorPage",
  "GameArtilleryPaoPage",
  "GameDrumFallPage1",
  "GameJumpXuLiPage",
] as const) {
  sample(page, () => openPage(page, "farm"));
}

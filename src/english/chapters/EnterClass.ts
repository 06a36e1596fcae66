import { SoundManager } from "#core/SoundManager";
import { type Screen, screens } from "#core/screens";
import { single } from "#core/single";
import { res } from "#platform/resources/Resources";
import { eDBCenter } from "../eDBCenter";
import { openPage } from "../Page";
import { type GameKey, sceneGames } from "../sceneGames";
import type { NumberedLesson } from "./lessons";

/** Puts a game whose code is there in the place of a page. */
export function showGame(from: Screen, game: GameKey, objType: string): void {
  from.close();
  openPage(sceneGames[game].page, objType);
}

/** Starts lessons: the title screen tells what is to be done while the game comes. */
export class EnterClass {
  static getInstance(): EnterClass {
    return single(EnterClass);
  }

  enter(lesson: NumberedLesson, categoryPage: Screen, isSpeaking?: () => boolean): void {
    const { id, topic, game, objType, className, classDesc, voices, classLoadTime, song = "" } = lesson;
    eDBCenter.ins.currentLessonId = id;
    for (const key of voices ?? []) SoundManager.loadSound(key);
    void res.loadGroup(game);
    const title = screens.get("LoadingClass");
    title.set(className, classDesc, topic);
    const loading = Promise.all([screens.load(sceneGames[game].family), SoundManager.loadSong(song)]);
    title.cover(loading, classLoadTime, () => showGame(categoryPage, game, objType), isSpeaking);
    if (voices) title.tell(voices);
  }
}

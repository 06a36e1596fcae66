import type { GameFruitSongPage } from "#english/games/boards/GameFruitSongPage";
import type { GameVoicePage } from "#english/games/boards/GameVoicePage";
import type { SongPage } from "#english/games/boards/SongPage";
import { tap } from "../finger";
import { team } from "./team";

function speakAndFind(page: GameVoicePage, right: boolean): void {
  const button = [page.nextWord, page.recordBtn].find(({ visible }) => visible);
  if (button) tap(button);
  else if (page.playWxSoundBtn.visible)
    tap(page.cards.find(({ word }) => (word === page.currentWord) === right)!);
}

function listen({ playButton }: SongPage): void {
  if (playButton.visible) tap(playButton);
}

export default team({
  GameVoicePage: speakAndFind,
  GameVoiceSentencePage: speakAndFind,
  GameFruitSongPage: (page: GameFruitSongPage) =>
    page.nextLevel.visible ? tap(page.closeBtn) : listen(page),
  GameLetterSongPage: listen,
  GameSongPage: listen,
});

import { SoundManager } from "#core/SoundManager";
import type { Finger } from "#english/pieces/Finger";
import type { Lyrics } from "#english/pieces/Lyrics";
import { ScenePage } from "#english/ScenePage";
import { Clock } from "#platform/clock";
import type { Scope } from "#platform/Scope";
import type { View } from "#platform/view/View";

/** A song to sing along with, as often as the child likes. From the tap on, the music is silent. */
export abstract class SongPage extends ScenePage {
  abstract readonly title: View;
  abstract readonly playButton: View;
  abstract readonly finger: Finger;
  abstract readonly lyrics: Lyrics;

  protected abstract readonly song: { key: string; ms: number };

  /** Sets going what is seen while the song lasts. */
  protected abstract repeatPlaySong(singing: Scope): void;

  protected init(): void {
    SoundManager.loadSong(this.song.key);
    this.finger.pointAt(this.playButton, this.scope, { x: 70, y: 30 });
    this.scope.tap(this.playButton, () => this.playSong());
  }

  playSong(): void {
    const singing = this.scope.child();
    SoundManager.silenceMusic(this.scope);
    this.finger.hide();
    this.#offer(false);
    // The cues count from the first note, also where the song is still on its way.
    const tune = SoundManager.playEffect(this.song.key, undefined, {
      onStart: () => this.#follow(singing, () => tune!.time),
    });
    singing.own(() => SoundManager.stopEffect(tune));
  }

  /** The cues go by the tune's own time: it doesn't wait for a slow screen. */
  #follow(singing: Scope, time: () => number): void {
    const beat = new Clock();
    singing.frame(() => beat.advance(time() - beat.now));
    const sung = singing.child(beat);
    this.repeatPlaySong(sung);
    sung.after(this.song.ms, () => {
      singing.end();
      this.#offer(true);
      this.onSongEnd();
    });
  }

  protected onSongEnd(): void {}

  #offer(isOffered: boolean): void {
    this.title.visible = isOffered;
    this.playButton.visible = isOffered;
  }
}

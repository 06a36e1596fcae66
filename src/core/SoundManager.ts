import { DBCenter } from "#course/DBCenter";
import { unlessSilent } from "#platform/http";
import { res } from "#platform/resources/Resources";
import type { Scope } from "#platform/Scope";
import { type Channel, speaker } from "#platform/sound/sound";
import { downloadLast, downloadNext } from "#platform/turns";
import { endWelcome } from "./welcome";

/** An effect or a voice that is playing, or on its way. */
export type Effect = Channel;

interface Volume {
  last: number;
  muted: boolean;
}

/** Music on one channel; voices and effects on any number. Keys end in "_mp3". */
export class SoundManager {
  static #music?: Channel;
  static #musicKey = "";
  static #silencers = 0;
  static #effects = new Set<Effect>();
  static #lastEffect?: Effect;
  static #lastName?: Effect;
  static #musicVolume: Volume = { last: 0.1, muted: false };
  static #effectVolume: Volume = { last: 1, muted: false };

  /** Plays music, for ever unless told otherwise; the piece that is playing goes on. */
  static playMusic(key: string, loops = 0): void {
    if (SoundManager.#music && key === SoundManager.#musicKey) return;
    SoundManager.stopMusic();
    if (!key) return;
    SoundManager.#musicKey = key;
    SoundManager.#music = speaker.play(filesOf(key), {
      loops,
      volume: SoundManager.MusicVolume,
      fetch: downloadLast,
      // It couldn't be had: the next screen that wants it asks again.
      onEnd: () => {
        SoundManager.#music = undefined;
      },
    });
  }

  /** The music is silent while the scope lasts, for a song or the microphone; then it is as its switch says. */
  static silenceMusic(scope: Scope): void {
    const change = (by: number) => {
      SoundManager.#silencers += by;
      SoundManager.#apply();
    };
    change(1);
    scope.own(() => change(-1));
  }

  static stopMusic(): void {
    SoundManager.#music?.stop();
    SoundManager.#music = undefined;
    SoundManager.#musicKey = "";
  }

  /**
   * Plays an effect or a voice; `onEnd` comes when it is over, heard or not, but not when it is stopped. An empty
   * key is over at once.
   */
  static playEffect(
    key: string,
    onEnd?: () => void,
    { loops = 1, stopLast = false, stopAll = false, onStart = () => {} } = {},
  ): Effect | undefined {
    if (stopLast) SoundManager.stopEffect(SoundManager.#lastEffect);
    if (stopAll) SoundManager.stopAllEffect();
    if (!key) {
      onEnd?.();
      return undefined;
    }
    const channel = speaker.play(filesOf(key), {
      loops,
      volume: SoundManager.EffectVolume,
      onStart,
      onEnd: () => {
        SoundManager.#effects.delete(channel);
        onEnd?.();
      },
    });
    SoundManager.#effects.add(channel);
    SoundManager.#lastEffect = channel;
    return channel;
  }

  /** Has the sound fetched before it is needed; ends when it has come, or failed to. */
  static async loadSound(key: string): Promise<void> {
    if (key) await speaker.prepare(filesOf(key)[0]!);
  }

  /** As `loadSound`, for a song: it is as large as many pictures, and takes its turn among them. */
  static async loadSong(key: string): Promise<void> {
    if (key) await unlessSilent(speaker.prepare(filesOf(key)[0]!, downloadNext));
  }

  static playClickSound(): void {
    SoundManager.playEffect("click_mp3");
  }

  /** Names what the child has touched. */
  static playName(key: string, onEnd?: () => void): Effect | undefined {
    SoundManager.makeWay();
    SoundManager.#lastName = SoundManager.playEffect(key, onEnd);
    return SoundManager.#lastName;
  }

  /** Ends what gives way to any voice: the name that was touched last, and a home's welcome. */
  static makeWay(): void {
    endWelcome();
    SoundManager.stopEffect(SoundManager.#lastName);
  }

  static playPinyinSound(syllable: string, tone = 1, onEnd?: () => void): Effect | undefined {
    return SoundManager.playName(`sound_${syllable}${tone >= 2 && tone <= 4 ? tone : ""}_mp3`, onEnd);
  }

  static playPinyinDesc(syllable: string, onEnd?: () => void): Effect | undefined {
    return SoundManager.playEffect(`sound_${syllable}_desc_mp3`, onEnd, { stopLast: true, stopAll: true });
  }

  static playPinyinCiyu(syllable: string, onEnd?: () => void): Effect | undefined {
    return SoundManager.playEffect(`sound_${syllable}_ci_mp3`, onEnd, { stopLast: true, stopAll: true });
  }

  static stopEffect(effect?: Effect): void {
    if (!effect) return;
    effect.stop();
    SoundManager.#effects.delete(effect);
  }

  static stopAllEffect(): void {
    for (const effect of SoundManager.#effects) effect.stop();
    SoundManager.#effects.clear();
  }

  static get MusicVolume(): number {
    return SoundManager.#musicVolume.muted || SoundManager.#silencers > 0
      ? 0
      : SoundManager.#musicVolume.last;
  }

  static set MusicVolume(value: number) {
    SoundManager.#musicVolume = { last: value, muted: value <= 0 };
    SoundManager.#apply();
  }

  static get EffectVolume(): number {
    return SoundManager.#effectVolume.muted ? 0 : SoundManager.#effectVolume.last;
  }

  static set EffectVolume(value: number) {
    SoundManager.#effectVolume = { last: value, muted: value <= 0 };
    SoundManager.#apply();
  }

  static get MuteMusic(): boolean {
    return SoundManager.#musicVolume.muted;
  }

  static set MuteMusic(muted: boolean) {
    SoundManager.#musicVolume.muted = muted;
    SoundManager.#apply();
  }

  static get MuteEffect(): boolean {
    return SoundManager.#effectVolume.muted;
  }

  static set MuteEffect(muted: boolean) {
    SoundManager.#effectVolume.muted = muted;
    SoundManager.#apply();
  }

  static #apply(): void {
    if (SoundManager.#music) SoundManager.#music.volume = SoundManager.MusicVolume;
    for (const effect of SoundManager.#effects) effect.volume = SoundManager.EffectVolume;
  }
}

/** The current course's own recording, if it has one, before the one that all share. */
function filesOf(key: string): string[] {
  const name = key.replace(/_mp3$/, "");
  const own = `${DBCenter.CurentProject}_${name}`;
  return [...(res.hasCourseSound(own) ? [own] : []), name].map((file) => res.soundFile(file));
}

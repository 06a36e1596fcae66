import { EventBus } from "../core/EventBus";
import { forget, single } from "../core/single";

interface Recorded {
  localId: string;
}

export interface Shared {
  title: string;
  desc: string;
  link: string;
  imgUrl: string;
}

/** What a messaging service's own browser offers a page. */
export interface Messenger {
  startRecord(onEndedByItself: (recording: Recorded) => void): void;
  stopRecord(onStopped: (recording: Recorded) => void): void;
  playVoice(recording: Recorded, onEndedOrFailed: () => void): void;
  stopVoice(recording: Recorded): void;
  shareToFriend(shared: Shared): void;
  shareToTimeline(shared: Shared): void;
}

declare global {
  interface Window {
    /** Put into the page by whoever serves it inside that service. */
    messenger?: Messenger;
  }
}

export const isWeiXin = (): boolean => /MicroMessenger/i.test(navigator.userAgent);

/** 0 on iOS, 1 on all others. */
export const wxSystem = (): number => (/iphone|ipad|ipod/i.test(navigator.userAgent) ? 0 : 1);

/** Recording and sharing through the messaging service. Without its interface nothing happens. */
export class WxUtils extends EventBus {
  static readonly STOP_RECORD = "STOP_RECORD";
  static readonly VOICE_PLAY_END = "VOICE_PLAY_END";

  static getInstance(): WxUtils {
    return single(WxUtils);
  }

  static destroyInstance(): void {
    forget(WxUtils.getInstance());
  }

  #voice?: Recorded;
  readonly #stopped = ({ localId }: Recorded) => this.emit(WxUtils.STOP_RECORD, localId);

  config(): void {
    this.#voice = undefined;
  }

  startRecord(): void {
    window.messenger?.startRecord(this.#stopped);
  }

  stopRecord(): void {
    if (!window.messenger) return;
    if (isWeiXin()) window.messenger.stopRecord(this.#stopped);
    else this.#stopped({ localId: "notInWeixin" });
  }

  playVoice(localId: string): void {
    const { messenger } = window;
    if (!messenger) return;
    const ended = () => this.emit(WxUtils.VOICE_PLAY_END);
    if (!isWeiXin()) {
      ended();
      return;
    }
    if (this.#voice) messenger.stopVoice(this.#voice);
    this.#voice = { localId };
    messenger.playVoice(this.#voice, ended);
  }

  wxShare(shared: Shared): void {
    window.messenger?.shareToFriend(shared);
    window.messenger?.shareToTimeline(shared);
  }
}

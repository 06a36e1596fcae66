import { clock, type Timer } from "../clock";
import { download, Refused } from "../http";
import { missing } from "../resources/missing";

/** Where endless music begins to repeat, in seconds. */
const LOOP_FROM = 0.2;

/** How long a voice that can't be had lasts, so that whoever waits for it goes on. */
const MISSING_MS = 1500;

/** How long to wait for a voice that is on its way; then it counts as missing. */
const PATIENCE_MS = 5000;

export interface PlayOptions {
  /** How often; 0 for ever. */
  loops?: number;
  volume?: number;
  /** How its file is fetched: at once, unless it is large. */
  fetch?: Fetch;
  /** Its file has come, or counts as missing: its time runs from now on. */
  onStart?: () => void;
  onEnd?: () => void;
}

/** One sound being played, or waiting for its file. */
export interface Channel extends Timer {
  volume: number;
  /** Milliseconds since its first note. It plays on while the screen stalls. */
  readonly time: number;
}

type Fetch = (address: string) => Promise<Blob>;

type Recording = AudioBuffer | { duration: number };

/** Turns an address into a recording; a test puts its own in place, which may answer at once. */
export type Loader = (address: string, fetch?: Fetch) => Promise<Recording> | Recording;

/**
 * Asks once more for what is lost while somebody may still wait for it, but doesn't wait for a dead line: at its return all
 * would come that it had kept back.
 */
const downloadVoice: Fetch = async (address) => {
  const askedAt = performance.now();
  try {
    return await download(address, { tries: 1 });
  } catch (error) {
    if (error instanceof Refused || performance.now() > askedAt + PATIENCE_MS) throw error;
    return download(address, { tries: 1 });
  }
};

/**
 * Decoded recordings are large, some 60 MB in so many seconds; the browser keeps the files themselves. With half of it, a
 * home's and a lesson's music would be decoded again at each door.
 */
const MOST_SECONDS = 320;

/**
 * The phone's loudspeaker. Sounds end when the clock says so, heard or not: one that is missing, muted or not
 * yet allowed to sound lasts its time as well.
 */
export class Speaker {
  /** Hears the address of each sound that is played. */
  onPlay: (address: string) => void = () => {};
  load: Loader = (address, fetch) => this.#load(address, fetch);

  #context?: AudioContext;
  #maySound = false;
  /** Music that began before the page might sound. */
  #waiting = new Set<() => void>();
  #kept = new Map<string, Recording>();
  #coming = new Map<string, Promise<Recording>>();

  /** Sounds from now on where a page may sound unasked, as a native app's may. */
  open(): AudioContext {
    if (this.#context) return this.#context;
    const context = new AudioContext();
    context.onstatechange = () => context.state === "running" && this.#allow();
    this.#context = context;
    if (context.state === "running") this.#allow();
    return context;
  }

  /** Browsers let a page sound only from the first touch on; to be called inside every one. */
  unlock(): void {
    const context = this.open();
    if (context.state === "running") return;
    void context.resume();
    // Some phones stay mute until a sound has begun inside a touch, be it silence.
    const { sampleRate, destination } = context;
    const silence = new AudioBuffer({ length: 1, sampleRate });
    const source = new AudioBufferSourceNode(context, { buffer: silence });
    source.connect(destination);
    source.start();
    this.#allow();
  }

  pause(): void {
    void this.#context?.suspend();
  }

  resume(): void {
    void this.#context?.resume();
  }

  /** Plays the first of the addresses that can be had. */
  play(
    addresses: string | string[],
    { loops = 1, volume = 1, fetch, onStart, onEnd }: PlayOptions = {},
  ): Channel {
    const wanted = [addresses].flat();
    let gain: GainNode | undefined;
    let source: AudioBufferSourceNode | undefined;
    let end: Timer | undefined;
    let isExpected = true;
    let startedAt = 0;
    let isHeard = false;
    const now = () => (isHeard ? this.#context!.currentTime * 1000 : clock.now);
    const channel: Channel = {
      get volume() {
        return volume;
      },
      set volume(value: number) {
        volume = value;
        if (gain) gain.gain.value = value;
      },
      get time() {
        return now() - startedAt;
      },
      stop: () => {
        isExpected = false;
        this.#waiting.delete(sound);
        end?.stop();
        source?.stop();
      },
    };
    let recorded: Recording | undefined;
    const sound = () => {
      if (!this.#context || !(recorded instanceof AudioBuffer)) return;
      source = new AudioBufferSourceNode(this.#context, { buffer: recorded, loop: loops !== 1 });
      if (loops === 0) {
        // Music repeats after whole seconds; the files go on a little longer, so that no decoder cuts into them.
        source.loopStart = LOOP_FROM;
        source.loopEnd = LOOP_FROM + Math.floor(recorded.duration);
      }
      gain = new GainNode(this.#context, { gain: volume });
      source.connect(gain).connect(this.#context.destination);
      // Not before its end: cut off from the loudspeaker, a sound never ends for some browsers, which then keep it.
      source.onended = () => gain?.disconnect();
      source.start();
      // Where nothing can be heard, a context's time stands still.
      isHeard = this.#context.state === "running";
      startedAt = now();
    };
    const begin = (recording?: Recording) => {
      if (!isExpected) return;
      isExpected = false;
      end?.stop();
      recorded = recording;
      startedAt = now();
      if (this.#maySound) sound();
      else if (loops === 0) this.#waiting.add(sound);
      // Endless music ends, too, when it can't be had.
      if (loops !== 0 || !recording) {
        const ms = recording ? recording.duration * 1000 * loops : MISSING_MS;
        // What passed before it began isn't taken from its end.
        end = clock.after(ms + clock.late, () => {
          channel.stop();
          onEnd?.();
        });
      }
      onStart?.();
    };
    this.onPlay(wanted[0]!);
    const recording = this.#first(wanted, fetch);
    if (recording instanceof Promise) {
      if (loops !== 0) end = clock.after(PATIENCE_MS, () => begin());
      void recording.then((came) => clock.whenGoing(() => begin(came)));
    } else begin(recording);
    return channel;
  }

  /** Fetches a recording before it is needed; ends when it has come, or failed to. */
  async prepare(address: string, fetch?: Fetch): Promise<void> {
    await this.#first([address], fetch);
  }

  #allow(): void {
    this.#maySound = true;
    for (const start of this.#waiting) start();
    this.#waiting.clear();
  }

  #first(
    [address, ...others]: string[],
    fetch?: Fetch,
  ): Promise<Recording | undefined> | Recording | undefined {
    if (address === undefined) return undefined;
    const kept = this.#kept.get(address);
    if (kept) return this.#keep(address, kept);
    const loading = this.#coming.get(address) ?? this.load(address, fetch);
    if (!(loading instanceof Promise)) return this.#keep(address, loading);
    this.#coming.set(address, loading);
    return loading.then(
      (recording) => {
        this.#coming.delete(address);
        return this.#keep(address, recording);
      },
      () => {
        this.#coming.delete(address);
        if (others.length === 0) missing.report("sound", decodeURIComponent(address));
        return this.#first(others, fetch);
      },
    );
  }

  #keep(address: string, recording: Recording): Recording {
    this.#kept.delete(address);
    this.#kept.set(address, recording);
    let seconds = 0;
    for (const [kept, { duration }] of [...this.#kept].reverse()) {
      seconds += duration;
      if (seconds > MOST_SECONDS && kept !== address) this.#kept.delete(kept);
    }
    return recording;
  }

  async #load(address: string, fetch: Fetch = downloadVoice): Promise<AudioBuffer> {
    const file = await fetch(address);
    // Before the first touch there is no context to sound in, but recordings can be made ready.
    const decoder = this.#context ?? new OfflineAudioContext(1, 1, 24000);
    return decoder.decodeAudioData(await file.arrayBuffer());
  }
}

export const speaker = new Speaker();

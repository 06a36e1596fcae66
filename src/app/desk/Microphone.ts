declare global {
  interface Navigator {
    /** Only some browsers have it. */
    readonly audioSession?: { type: string };
  }
}

const regret = ({ message }: Error) => console.info(`There is no recording: ${message}`);

/** Records the child's voice and plays it back, take by take. */
export class Microphone {
  #recorder?: Promise<MediaRecorder>;
  #takes = new Map<string, Promise<Blob>>();
  #playing = new Audio();
  /** How often it is open or asked for. */
  #uses = 0;

  constructor() {
    this.#use(0);
    // Older iPhones play only within a touch or shortly after it, but whenever they like what was loaded in one.
    const allow = () => {
      if (this.#playing.paused) this.#playing.load();
    };
    addEventListener("touchend", allow, { once: true });
  }

  /** Has the browser ask for the permission now, and not when the child is already speaking. */
  ask(): Promise<void> {
    return this.#open().then((stream) => this.#close(stream), regret);
  }

  record(slot: string): void {
    const recorder = this.#open().then((stream) => new MediaRecorder(stream));
    this.#recorder = recorder;
    const take = recorder.then(
      (started) =>
        new Promise<Blob>((done) => {
          started.ondataavailable = ({ data }) => done(data);
          started.start();
        }),
    );
    take.catch(regret);
    this.#takes.set(slot, take);
  }

  /** Ends the recording, or the playing of one. */
  async stop(): Promise<void> {
    this.#playing.pause();
    const started = this.#recorder;
    this.#recorder = undefined;
    const recorder = await started?.catch(() => undefined);
    if (!recorder) return;
    // A call to the phone has ended it already.
    if (recorder.state === "recording") recorder.stop();
    this.#close(recorder.stream);
  }

  async play(slot: string): Promise<void> {
    const take = await this.#takes.get(slot)?.catch(() => undefined);
    if (!take) return;
    URL.revokeObjectURL(this.#playing.src);
    this.#playing.src = URL.createObjectURL(take);
    await this.#playing.play().catch(regret);
  }

  async #open(): Promise<MediaStream> {
    this.#use(1);
    try {
      return await navigator.mediaDevices.getUserMedia({ audio: true });
    } catch (error) {
      this.#use(-1);
      throw error;
    }
  }

  #close(stream: MediaStream): void {
    for (const track of stream.getTracks()) track.stop();
    this.#use(-1);
  }

  /** An iPhone whose bell is off mutes a page that doesn't say that it plays, and one that only plays may not record. */
  #use(more: number): void {
    this.#uses += more;
    if (navigator.audioSession) navigator.audioSession.type = this.#uses > 0 ? "play-and-record" : "playback";
  }
}

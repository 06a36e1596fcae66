const open = async () => navigator.mediaDevices.getUserMedia({ audio: true });

function close(stream: MediaStream): void {
  for (const track of stream.getTracks()) track.stop();
}

const regret = ({ message }: Error) => console.info(`There is no recording: ${message}`);

/** Records the child's voice and plays it back, take by take. */
export class Microphone {
  #recorder?: Promise<MediaRecorder>;
  #takes = new Map<string, Promise<Blob>>();
  #playing = new Audio();

  /** Has the browser ask for the permission now, and not when the child is already speaking. */
  ask(): Promise<void> {
    return open().then(close, regret);
  }

  record(slot: string): void {
    const recorder = open().then((stream) => new MediaRecorder(stream));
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
    const recorder = await this.#recorder?.catch(() => undefined);
    if (recorder?.state !== "recording") return;
    recorder.stop();
    close(recorder.stream);
  }

  async play(slot: string): Promise<void> {
    const take = await this.#takes.get(slot)?.catch(() => undefined);
    if (!take) return;
    URL.revokeObjectURL(this.#playing.src);
    this.#playing.src = URL.createObjectURL(take);
    await this.#playing.play().catch(regret);
  }
}

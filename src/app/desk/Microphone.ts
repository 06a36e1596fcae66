/** Records the child's voice and plays it back, take by take. */
export class Microphone {
  #recorder?: Promise<MediaRecorder>;
  #takes = new Map<string, Promise<Blob>>();
  #playing = new Audio();

  record(slot: string): void {
    const recorder = this.#open();
    this.#recorder = recorder;
    const take = recorder.then(
      (started) =>
        new Promise<Blob>((done) => {
          started.ondataavailable = ({ data }) => done(data);
          started.start();
        }),
    );
    take.catch(({ message }: Error) => console.info(`There is no recording: ${message}`));
    this.#takes.set(slot, take);
  }

  /** Ends the recording, or the playing of one. */
  async stop(): Promise<void> {
    this.#playing.pause();
    const recorder = await this.#recorder?.catch(() => undefined);
    if (recorder?.state !== "recording") return;
    recorder.stop();
    for (const track of recorder.stream.getTracks()) track.stop();
  }

  async play(slot: string): Promise<void> {
    const take = await this.#takes.get(slot)?.catch(() => undefined);
    if (!take) return;
    URL.revokeObjectURL(this.#playing.src);
    this.#playing.src = URL.createObjectURL(take);
    await this.#playing.play();
  }

  async #open(): Promise<MediaRecorder> {
    return new MediaRecorder(await navigator.mediaDevices.getUserMedia({ audio: true }));
  }
}

import { res } from "#platform/resources/Resources";
import { Scope } from "#platform/Scope";
import { speaker } from "#platform/sound/sound";

let welcome = new Scope();

/** Names the home that opens, whatever screens come and go meanwhile, until one of them speaks. */
export function greet(title: string): void {
  endWelcome();
  const greeting = welcome;
  greeting.after(1000, () => {
    const voice = speaker.play(res.soundFile(title));
    greeting.own(() => voice.stop());
  });
}

export function endWelcome(): void {
  welcome.end();
  welcome = new Scope();
}

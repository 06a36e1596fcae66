import { write } from "./audio";
import { speak } from "./speak";
import { voiceTexts } from "./texts";

// A process that speaks what make.ts orders, and answers with what went wrong, if anything.

export interface Order {
  name: string;
  file: string;
}

// Also teaches this process the readings.
const texts = voiceTexts();

process.on("message", async ({ name, file }: Order) => {
  try {
    await write(await speak(name, (await texts).get(name)!), file);
    process.send!("");
  } catch (error) {
    process.send!((error as Error).message);
  }
});

import { type Drawing, square } from "#art/pictures/drawing";
import { contactSheet } from "./contact";

// Shows the words of a file in art/pictures, all or those named, on shots/pictures-1.png and on:
// npx tsx tools/pictures/sheet.ts words/characters 池 湖

const PER_SHEET = 72;

const [file, ...names] = process.argv.slice(2);
const { words }: { words: Record<string, string | Drawing> } = await import(`../../art/pictures/${file}`);
const pictures = Object.entries(words)
  .filter(([word]) => !names.length || names.includes(word))
  .map(([word, picture]): [string, Drawing] => [
    word,
    typeof picture === "string" ? square(200, picture) : picture,
  ]);
for (let i = 0; i < pictures.length; i += PER_SHEET) {
  await contactSheet(`pictures-${i / PER_SHEET + 1}`, pictures.slice(i, i + PER_SHEET), 0.1);
}

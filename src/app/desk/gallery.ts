import { type ScreenName, screens } from "#core/screens";
import { ClassPage } from "#english/ClassPage";
import { clock } from "#platform/clock";
import { res } from "#platform/resources/Resources";
import { speaker } from "#platform/sound/sound";
import { stage } from "#platform/stage";
import { playFor, scenePage } from "#test/scenes";
import { openDesk } from "./openDesk";
import { gameSamples, samples } from "./samples";

/**
 * Every screen and game by name, opened with its real data: gallery.html lists them, "?name=..." shows one. With
 * "&still=MS" it stands still after so long, for a photograph.
 */
async function show(name: string, still: string | null): Promise<void> {
  // A photograph doesn't wait for recordings, and for pictures only when it is taken.
  if (still !== null) {
    speaker.load = () => ({ duration: 1.5 });
    res.fetchNamedIn = (_, onEnd) => onEnd?.();
  }
  open(name);
  const game = scenePage();
  if (game instanceof ClassPage && query.get("level")) {
    game.currentLevel = Number(query.get("level")) - 1;
    game.goLevel();
  }
  if (still === null) {
    stage.start();
    return;
  }
  if (query.get("play")) {
    // Touches find nothing on a stage that was never drawn.
    stage.draw();
    playFor(Number(still), query.get("play") === "right");
  } else clock.advance(Number(still));
  await stage.drawWhole();
  document.title = "ready";
}

function open(name: string): void {
  if (shown[name]) shown[name]();
  else screens.get(name as ScreenName).open();
}

await openDesk(document.getElementById("stage")!);
const shown = { ...gameSamples(), ...samples };
const query = new URLSearchParams(location.search);
const name = query.get("name");
if (name)
  show(name, query.get("still")).catch((error) => {
    console.error(error);
    document.title = "ready";
  });
else {
  const list = document.createElement("nav");
  for (const one of [...new Set([...screens.names, ...Object.keys(shown)])].sort()) {
    const link = Object.assign(document.createElement("a"), { href: `?name=${one}`, textContent: one });
    list.append(link);
  }
  document.body.replaceChildren(list);
}

/*
 * Plays the panels where things fall, by moving a basket under a card or beating drums for the
 * tiles on the line. The game itself judges which card is right, and a call that finds no fitting
 * card makes no catch.
 */
import type { Basket2Panel } from "#games/arcade/Basket2Panel";
import type { BasketPanel } from "#games/arcade/BasketPanel";
import type { DrumPanel } from "#games/arcade/DrumPanel";
import { stage } from "#platform/stage";
import { finger, tap } from "../finger";
import { team } from "./team";

export default team({
  BasketPanel: (game: BasketPanel, right) => {
    const card = [...game.cards].find(({ Data, y }) => y > 250 && game.isRight(Data!) === right);
    if (!card) return;
    const { x, y } = game.Img_Basket.middleIn(stage.root);
    finger("down", x, y);
    // The basket is dragged sideways only, to the card's x at its own height.
    finger("move", card.x, y);
    finger("up", card.x, y);
  },
  Basket2Panel: (game: Basket2Panel, right) => {
    const card = [...game.cards].find(({ Data }) => game.isRight(Data!) === right);
    // The button held since the last call is let go first, so each call decides the direction
    // anew; closer than 60, none is pressed.
    finger("up", 0, 0);
    const way = card ? card.x - game.Img_Basket.x : 0;
    if (Math.abs(way) < 60) return;
    const { x, y } = (way < 0 ? game.Img_Left : game.Img_Right).middleIn(stage.root);
    finger("down", x, y);
  },
  DrumPanel: (game: DrumPanel, right) => {
    for (const { Data } of game.onLine) {
      const drum = game.drums.find((one) => (one.Data!.id === Data!.id) === right);
      if (drum) tap(drum);
    }
  },
});

/*
 * Spells one word a level by dragging letter tiles into slots. `deal` shows the picture, lays a
 * row of slots in the order of the word and a mixed row of tiles, and `#addTile` gives each tile
 * its drag. A tile dropped on an empty slot of its letter is fixed there by `#place`, and any
 * other drop sends it home. `downLetterArray` drives the game: slots leave it as they are filled,
 * and the level ends when it is empty.
 */
import { Utils } from "#core/Utils";
import { shuffleRow } from "#course/rude";
import { ClockPage } from "#english/ClockPage";
import { postFinshLesson } from "#english/postFinshLesson";
import type { Topic } from "#english/topics";
import { drag } from "#games/shared/drag";
import { swell } from "#games/shared/motions";
import { shuffle } from "#platform/chance";
import { ease } from "#platform/ease";
import { Motion } from "#platform/Motion";
import { part } from "#platform/view/build";
import { Skinned } from "#platform/view/Component";
import { SpellSkin } from "#skins/english/spell";
import { card } from "#skins/kit";
import { eSpellCell } from "./eSpellCell";
import { overlap } from "./overlap";

/**
 * Neighbouring slots stand 8 apart.
 */
const SLOT_PITCH = eSpellCell.SIZE + 8;
/** The tiles spread over this width. */
const ROOM = 1334;

/** A level for each word. */
const spellImages: Record<Topic, string> = {
  fruit: "apple mango pear plum",
  animal: "lion tiger fox wolf deer",
  farm: "cat bull dog duck pig bird ant swan",
  ocean: "fish shark whale crab turtle",
  food: "bread cake cola milk meat rice corn",
  traffic: "car ship bicycle train subway",
  park: "slide swing seesaw",
  family: "father mother uncle aunt brother sister",
  numbers: "one two five six ten",
  professions: "nurse driver chef dancer singer pilot farmer",
  sports: "tennis golf boxing fencing swimming",
  body: "nose hair eyes ear arm leg hand tummy foot",
  colors: "green pink red blue brown gray",
  home: "chair table door sofa lamp",
};

/** The child carries the letters of a picture's word into their slots. It is the last lesson of each chapter. */
export class GameSpellPage extends Skinned(SpellSkin, ClockPage) {
  protected override readonly endTime = 2000;
  /** In the order in which they come. */
  readonly words = shuffle(spellImages[this.topic].split(" "));
  /** The slots that are still empty. */
  downLetterArray: eSpellCell[] = [];

  override get totalLevel(): number {
    return this.words.length;
  }

  get word(): string {
    return this.words[this.currentLevel]!;
  }

  protected deal(): void {
    const letters = [...this.word];
    // The letters are announced along with the word, because each tile says its own when it is
    // picked up.
    for (const spoken of [this.word, ...letters]) this.expectWord(spoken);
    // Centres a row on 0: four letters at a pitch of 100 stand at -150, -50, 50 and 150.
    const inRow = (i: number, pitch: number) => (i - (letters.length - 1) / 2) * pitch;
    this.letterImg.show(this.word);
    this.play.tap(this.letterImg, () => {
      Utils.btnClickEff();
      this.#playLetterSound();
    });
    this.downLetterArray = letters.map((letter, i) =>
      part(new eSpellCell(letter, "slot"), { x: inRow(i, SLOT_PITCH) }),
    );
    const rack = card(letters.length * SLOT_PITCH + 36, SLOT_PITCH + 36, { tone: "blue", center: true });
    // The rack is added first, so that it lies beneath the slots.
    this.slots.destroyChildren().addChild(rack, ...this.downLetterArray);
    this.tiles.destroyChildren();
    // This leaves equal gaps between the tiles and at both ends. With a `SIZE` of 100 and four
    // letters the pitch is 1434 / 5 = 286.8, so each gap is 186.8.
    const pitch = (ROOM + eSpellCell.SIZE) / (letters.length + 1);
    shuffleRow(letters, (letter) => letter).forEach((letter, i) => {
      this.#addTile(letter, inRow(i, pitch));
    });
  }

  protected override makeStars(win: boolean): void {
    // The finished word is heard once more as the stars come.
    this.#playLetterSound();
    super.makeStars(win);
  }

  protected override finishLesson(): void {
    postFinshLesson(1);
  }

  #playLetterSound(): void {
    this.sayWord(this.word);
    swell(this.letterImg, this.level, 1.2);
  }

  #addTile(letter: string, x: number): void {
    const tile = this.tiles.addChild(part(new eSpellCell(letter, "tile"), { x }));
    // Each tile's drag has a scope of its own, so that it can be ended alone while the other tiles
    // stay movable.
    const loose = this.level.child();
    drag(tile, loose, {
      taken: () => {
        // The tile may still be on its way home from an earlier drop, and that motion would pull
        // against the finger.
        Motion.stopAll(tile);
        this.tiles.addChild(tile);
        this.say(`${letter}_mp3`);
      },
      dropped: () => {
        // Tiles of the same letter are interchangeable: either p of "apple" fits either slot. A
        // tile that touches both empty ones goes into the first, even if it covers the second
        // more.
        const slot = this.downLetterArray.find((one) => one.letter === letter && overlap(tile, one) > 0);
        if (slot) {
          loose.end();
          this.#place(tile, slot);
        } else this.level.move(tile).to({ x, y: 0 }, 600, ease.circInOut);
      },
    });
  }

  #place(tile: eSpellCell, slot: eSpellCell): void {
    // The slot is taken out at once and not after the glide, so that a second tile of the same
    // letter can't land in it.
    this.downLetterArray = this.downLetterArray.filter((one) => one !== slot);
    const { x, y } = slot.middleIn(this.tiles);
    tile.eventMode = "none";
    // The glide belongs to the level, since the tile's own scope has ended by now.
    this.level.move(tile).to({ x, y }, 300, ease.circInOut);
    swell(tile, this.level, 1.2);
    if (this.downLetterArray.length === 0) this.endLevel();
    else this.play.after(300, () => this.sound("goodjob_mp3"));
  }
}

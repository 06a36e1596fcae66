/** Which letters a pinyin board shows. */
export const LearnType = { INITIAL: 0, VOWEL: 1, WHOLESYLLABLE: 2, SPELL: 3, ALPHABET: 4 } as const;

/** The style that a letter tile is drawn in. */
export const ItemType = { TYPE_1: 1, TYPE_2: 2, TYPE_3: 3, TYPE_4: 4, TYPE_5: 5 } as const;

/** A cell of the pairs game: empty, face down, picked. */
export const PairCellStatusType = { SPACE: 0, BACK: 1, SHOW: 2 } as const;

export const ColorData = {
  White: 0xffffff,
  Black: 0x000000,
  Green: 0x00ff00,
  Red: 0xff0000,
  Orange: 0xffa500,
  Purple: 0x800080,
  Blue: 0x0000ff,
  Yellow: 0xffff00,
  Default: 0x000000,
  Warning: 0xdc143c,
  Global: 0xffffff,
} as const;

/** What a card of the learn screens stands for. */
export interface ItemData {
  name: string;
  /** What is written on the card: a letter, a syllable or a word. */
  content: string;
  /** Its word, spelled out in pinyin and written in characters. */
  qp?: string;
  text?: string;
}

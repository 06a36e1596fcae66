/*
 * Turns a table grouped by family into one flat lookup from a game's key to its family and page
 * name. The satisfies clause checks families and page names against the known ones, while "as
 * const" keeps the literal keys from which GameKey is derived. A game added to the table therefore
 * reaches both the type and the lookup without another edit.
 */
import type { Family, NameOf } from "#core/screens";
import type { ScenePage } from "./ScenePage";

/** The page of each game, under the family that its code comes with. */
const families = {
  englishAction: {
    gameArtillery: "GameArtilleryPage",
    gameClean: "GameCleanPage",
    gameCut: "GameCutPage",
    gameCutFind: "GameCutFindPage",
    gameDrumFall: "GameDrumFallPage",
    gameFall: "GameFallPage",
    gameJump: "GameJumpPage",
  },
  englishBoards: {
    gameFruitSong: "GameFruitSongPage",
    gameLink: "GameLinkPage",
    gameNumbers: "GameNumbersPage",
    gamePair: "GamePairPage",
    gamePuzzleImage: "GamePuzzleImagePage",
    gamePuzzleStick: "GamePuzzleStickPage",
    gameSound: "GameSoundPage",
    gameSpell: "GameSpellPage",
    gameStick: "gameStickPage",
    gameStickFind: "gameStickFindPage",
    gameVoice: "GameVoicePage",
    gameVoiceSentence: "GameVoiceSentencePage",
    gameWhack: "GameWhackPage",
    gameWhackSmash: "GameWhackSmashPage",
  },
  englishDialogue: {
    gameDialogue: "GameDialoguePage",
    gameDialogueChoice: "GameDialogueChoicePage",
    gameDialogueChuanghu: "GameDialogueChuanghuPage",
    gameDialogueDoor: "GameDialogueDoorPage",
    gameDialogueNumbers: "GameDialogueNumbersPage",
    gameDialogueSee: "GameDialogueSeePage",
    gameDialogueStick: "GameDialogueStickPage",
    gameDialogueTrue: "GameDialogueTruePage",
    gameDialogueWhat: "GameDialogueWhatPage",
    gameDialogueYes: "GameDialogueYesPage",
    gameSentenceBox: "GameSentenceBoxPage",
    gameSentenceChoice: "GameSentenceChoicePage",
    gameSentenceChuanghu: "GameSentenceChuanghuPage",
    gameSentenceCup: "GameSentenceCupPage",
    gameSentenceDoor: "GameSentenceDoorPage",
    gameSentenceHua: "GameSentenceHuaPage",
    gameSentenceHuasheng: "GameSentenceHuashengPage",
    gameSentenceHulu: "GameSentenceHuluPage",
    gameSentenceNumbers: "GameSentenceNumbersPage",
    gameSentenceRotate: "GameSentenceRotatePage",
    gameSentenceShanzi: "GameSentenceShanziPage",
  },
  englishOlder: {
    gameArtilleryPao: "GameArtilleryPaoPage",
  },
} as const satisfies Partial<Record<Family, Record<string, NameOf<ScenePage>>>>;

/**
 * The condition is always met; it is there to make the type apply to each member of a union by
 * itself. A plain keyof on the union would give only the keys that all families share, and they
 * share none.
 */
type KeysOf<T> = T extends unknown ? keyof T : never;

export type GameKey = KeysOf<(typeof families)[keyof typeof families]>;

/**
 * Built once, when the module loads: gameFall becomes { family: "englishAction", page:
 * "GameFallPage" }. A key must be unique across all families, for a later entry would silently
 * replace an earlier one. The cast is needed because Object.fromEntries types its keys as plain
 * strings, so the compiler doesn't check that the result is complete.
 */
export const sceneGames = Object.fromEntries(
  Object.entries(families).flatMap(([family, pages]) =>
    Object.entries(pages).map(([key, page]) => [key, { family, page }]),
  ),
) as Record<GameKey, { family: Family; page: NameOf<ScenePage> }>;

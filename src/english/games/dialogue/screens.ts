export { GameDialogueSeePage, GameDialogueWhatPage } from "./cardDialogues";
export { GameDialogueNumbersPage, GameSentenceNumbersPage } from "./counting";
export { GameDialogueChuanghuPage, GameDialogueDoorPage } from "./coverDialogues";
export {
  GameSentenceBoxPage,
  GameSentenceChuanghuPage,
  GameSentenceCupPage,
  GameSentenceDoorPage,
  GameSentenceHuaPage,
  GameSentenceHuashengPage,
  GameSentenceHuluPage,
  GameSentenceShanziPage,
} from "./coverSentences";
export { GameDialogueChoicePage } from "./GameDialogueChoicePage";
export { GameDialoguePage } from "./GameDialoguePage";
export { GameDialogueStickPage } from "./GameDialogueStickPage";
export { GameDialogueTruePage } from "./GameDialogueTruePage";
export { GameDialogueYesPage } from "./GameDialogueYesPage";
export { GameSentenceChoicePage } from "./GameSentenceChoicePage";
export { GameSentenceRotatePage } from "./GameSentenceRotatePage";

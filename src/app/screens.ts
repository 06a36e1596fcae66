import { PopAppPkgPage } from "#accounts/PopAppPkgPage";
import { PopFeedBackPage } from "#accounts/PopFeedBackPage";
import { PopJubaotousuPage } from "#accounts/PopJubaotousuPage";
import { PopKcjsPage } from "#accounts/PopKcjsPage";
import { PopLoginPage } from "#accounts/PopLoginPage";
import { PopParentPage } from "#accounts/PopParentPage";
import { PopRegPage } from "#accounts/PopRegPage";
import { PopSharePage } from "#accounts/PopSharePage";
import { PopUnlockNoticePage } from "#accounts/PopUnlockNoticePage";
import { PopUserInfoPage } from "#accounts/PopUserInfoPage";
import { PopXyPage } from "#accounts/PopXyPage";
import { PopYhxyPage } from "#accounts/PopYhxyPage";
import { PopYszcPage } from "#accounts/PopYszcPage";
import { PassTips } from "#core/PassTips";
import { AirplanePanel } from "#games/arcade/AirplanePanel";
import { ArcheryPanel } from "#games/arcade/ArcheryPanel";
import { ArtilleryPanel } from "#games/arcade/ArtilleryPanel";
import { Basket2Panel } from "#games/arcade/Basket2Panel";
import { BasketPanel } from "#games/arcade/BasketPanel";
import { BubblePanel } from "#games/arcade/BubblePanel";
import { CleanPanel } from "#games/arcade/boards/CleanPanel";
import { LinkPanel } from "#games/arcade/boards/LinkPanel";
import { PairPanel } from "#games/arcade/boards/PairPanel";
import { CutPanel } from "#games/arcade/CutPanel";
import { DrumPanel } from "#games/arcade/DrumPanel";
import { EggPanel } from "#games/arcade/EggPanel";
import { FindPanel } from "#games/arcade/FindPanel";
import { GameHanzichazhaoPanel } from "#games/arcade/GameHanzichazhaoPanel";
import { HamsterPanel } from "#games/arcade/HamsterPanel";
import { JumpPanel } from "#games/arcade/JumpPanel";
import { KantupinciPanel } from "#games/arcade/KantupinciPanel";
import { LinePanel } from "#games/arcade/LinePanel";
import { MathArcheryPanel } from "#games/arcade/MathArcheryPanel";
import { GameAppearPanel } from "#games/brain/GameAppearPanel";
import { GameBackPanel } from "#games/brain/GameBackPanel";
import { GameCleanNaoliPage } from "#games/brain/GameCleanNaoliPage";
import { GamePairNaoliPage } from "#games/brain/GamePairNaoliPage";
import { GamePuzzleImageNaoliPage } from "#games/brain/GamePuzzleImageNaoliPage";
import { GameRoutePanel } from "#games/brain/GameRoutePanel";
import { GameShanjiPanel } from "#games/brain/GameShanjiPanel";
import { GameShuyishunaoliPanel } from "#games/brain/GameShuyishunaoliPanel";
import { GameShuzishunxuPanel } from "#games/brain/GameShuzishunxuPanel";
import { AlphabetPanel } from "#games/learn/AlphabetPanel";
import { GameTupianchazhaoPanel } from "#games/learn/GameTupianchazhaoPanel";
import { GameTupianlianxianPanel } from "#games/learn/GameTupianlianxianPanel";
import { LetterWritePanel } from "#games/learn/LetterWritePanel";
import { MathWritePanel } from "#games/learn/MathWritePanel";
import { OpenclosePanel } from "#games/learn/OpenclosePanel";
import { PinyinDianduPanel } from "#games/learn/PinyinDianduPanel";
import { PinyinLearnPanel } from "#games/learn/PinyinLearnPanel";
import { PinyinSpellEndPanel } from "#games/learn/PinyinSpellEndPanel";
import { PinyinSpellPanel } from "#games/learn/PinyinSpellPanel";
import { PinyinZimuLearnPanel } from "#games/learn/PinyinZimuLearnPanel";
import { PyPracticePanel } from "#games/learn/PyPracticePanel";
import { ReadPanel } from "#games/learn/ReadPanel";
import { SearchPanel } from "#games/learn/SearchPanel";
import { SeekPanel } from "#games/learn/SeekPanel";
import { SelectPanel } from "#games/learn/SelectPanel";
import { ShiziLearnPanel } from "#games/learn/ShiziLearnPanel";
import { SpellPanel } from "#games/learn/SpellPanel";
import { StickPanel } from "#games/learn/StickPanel";
import { TiankongPanel } from "#games/learn/TiankongPanel";
import { TonePanel } from "#games/learn/TonePanel";
import { WriteHanziPanel } from "#games/learn/WriteHanziPanel";
import { WritePanel } from "#games/learn/WritePanel";
import { ZimuLearnPanel } from "#games/learn/ZimuLearnPanel";
import { GameChoicePanel } from "#games/maths/GameChoicePanel";
import { GameClocklianxianPanel } from "#games/maths/GameClocklianxianPanel";
import { GameClockPanel } from "#games/maths/GameClockPanel";
import { GameClockxuanPanel } from "#games/maths/GameClockxuanPanel";
import { GameCoushifaPanel } from "#games/maths/GameCoushifaPanel";
import { GameFenDaojuPanel } from "#games/maths/GameFenDaojuPanel";
import { GameFenHePanel } from "#games/maths/GameFenHePanel";
import { GameGeshibaiweiPanel } from "#games/maths/GameGeshibaiweiPanel";
import { GameGeshiweiDaojuPanel } from "#games/maths/GameGeshiweiDaojuPanel";
import { GameGeshiweiPanel } from "#games/maths/GameGeshiweiPanel";
import { GameHeDaojuPanel } from "#games/maths/GameHeDaojuPanel";
import { GameJiafaDaojuPanel } from "#games/maths/GameJiafaDaojuPanel";
import { GameJiajianfaPanel } from "#games/maths/GameJiajianfaPanel";
import { GameJianfaDaojuPanel } from "#games/maths/GameJianfaDaojuPanel";
import { GameKantubidaxiaoPanel } from "#games/maths/GameKantubidaxiaoPanel";
import { GameKantuxuanfuhaoPanel } from "#games/maths/GameKantuxuanfuhaoPanel";
import { GameLianhunDaojuPanel } from "#games/maths/GameLianhunDaojuPanel";
import { GameLianjiaDaojuPanel } from "#games/maths/GameLianjiaDaojuPanel";
import { GameLianjiajianfaPanel } from "#games/maths/GameLianjiajianfaPanel";
import { GameMathTupianlianxianPanel } from "#games/maths/GameMathTupianlianxianPanel";
import { GameNumberdonghuaPanel } from "#games/maths/GameNumberdonghuaPanel";
import { GamePanduanduoshaoPanel } from "#games/maths/GamePanduanduoshaoPanel";
import { GamePanduanfangxiangPanel } from "#games/maths/GamePanduanfangxiangPanel";
import { GamePanduanzuoyouPanel } from "#games/maths/GamePanduanzuoyouPanel";
import { GamePingshifaPanel } from "#games/maths/GamePingshifaPanel";
import { GamePoshifaPanel } from "#games/maths/GamePoshifaPanel";
import { GameShugunPanel } from "#games/maths/GameShugunPanel";
import { GameShunxulianxianPanel } from "#games/maths/GameShunxulianxianPanel";
import { GameShuyishudonghuaPanel } from "#games/maths/GameShuyishudonghuaPanel";
import { GameShuyishuPanel } from "#games/maths/GameShuyishuPanel";
import { GameShuzidaojulianxianPanel } from "#games/maths/GameShuzidaojulianxianPanel";
import { GameXuandijiPanel } from "#games/maths/GameXuandijiPanel";
import { GameXuanfuhaoPanel } from "#games/maths/GameXuanfuhaoPanel";
import { GameXushuxuandijiPanel } from "#games/maths/GameXushuxuandijiPanel";
import { GameYuanjiaoPanel } from "#games/maths/GameYuanjiaoPanel";
import { MathSelectPanel } from "#games/maths/MathSelectPanel";
import { GameChallengePanel } from "#games/tests/GameChallengePanel";
import { GameClassTestPanel } from "#games/tests/GameClassTestPanel";
import { GameFenhezhuanxiangPanel } from "#games/tests/GameFenhezhuanxiangPanel";
import { GameJisuanqiPanel } from "#games/tests/GameJisuanqiPanel";
import { GameUnitTestPanel } from "#games/tests/GameUnitTestPanel";
import { ChallengeMainPanel } from "#screens/ChallengeMainPanel";
import { ClassTestMainPanel } from "#screens/ClassTestMainPanel";
import { EndPanel } from "#screens/EndPanel";
import { EnglishVireoMainPanel } from "#screens/homes/EnglishVireoMainPanel";
import { MainPanel } from "#screens/homes/MainPanel";
import { MathMainPanel } from "#screens/homes/MathMainPanel";
import { MathVireoMainPanel } from "#screens/homes/MathVireoMainPanel";
import { NaoliMainPanel } from "#screens/homes/NaoliMainPanel";
import { PinyinMainPanel } from "#screens/homes/PinyinMainPanel";
import { PinyinZimuPanel } from "#screens/homes/PinyinZimuPanel";
import { ShiziMainPanel } from "#screens/homes/ShiziMainPanel";
import { ShiziVireoMainPanel } from "#screens/homes/ShiziVireoMainPanel";
import { ZimuMainPanel } from "#screens/homes/ZimuMainPanel";
import { ZimuVireoMainPanel } from "#screens/homes/ZimuVireoMainPanel";
import { InitPanel } from "#screens/InitPanel";
import { LoadingClass } from "#screens/LoadingClass";
import { LoadingPanel } from "#screens/LoadingPanel";
import { EnglishVireoLessonPanel } from "#screens/lists/EnglishVireoLessonPanel";
import { LessonPanel } from "#screens/lists/LessonPanel";
import { MathLessonPanel } from "#screens/lists/MathLessonPanel";
import { MathVireoLessonPanel } from "#screens/lists/MathVireoLessonPanel";
import { ShiziVireoLessonPanel } from "#screens/lists/ShiziVireoLessonPanel";
import { TestPanel } from "#screens/lists/TestPanel";
import { ZimuVireoLessonPanel } from "#screens/lists/ZimuVireoLessonPanel";
import { TeachingPanel } from "#screens/TeachingPanel";

/** Everything that can be opened by its name. */
export const allScreens = {
  AirplanePanel,
  AlphabetPanel,
  ArcheryPanel,
  ArtilleryPanel,
  Basket2Panel,
  BasketPanel,
  BubblePanel,
  ChallengeMainPanel,
  ClassTestMainPanel,
  CleanPanel,
  CutPanel,
  DrumPanel,
  EggPanel,
  EndPanel,
  EnglishVireoLessonPanel,
  EnglishVireoMainPanel,
  FindPanel,
  GameAppearPanel,
  GameBackPanel,
  GameChallengePanel,
  GameChoicePanel,
  GameClassTestPanel,
  GameCleanNaoliPage,
  GameClockPanel,
  GameClocklianxianPanel,
  GameClockxuanPanel,
  GameCoushifaPanel,
  GameFenDaojuPanel,
  GameFenHePanel,
  GameFenhezhuanxiangPanel,
  GameGeshibaiweiPanel,
  GameGeshiweiDaojuPanel,
  GameGeshiweiPanel,
  GameHanzichazhaoPanel,
  GameHeDaojuPanel,
  GameJiafaDaojuPanel,
  GameJiajianfaPanel,
  GameJianfaDaojuPanel,
  GameJisuanqiPanel,
  GameKantubidaxiaoPanel,
  GameKantuxuanfuhaoPanel,
  GameLianhunDaojuPanel,
  GameLianjiaDaojuPanel,
  GameLianjiajianfaPanel,
  GameMathTupianlianxianPanel,
  GameNumberdonghuaPanel,
  GamePairNaoliPage,
  GamePanduanduoshaoPanel,
  GamePanduanfangxiangPanel,
  GamePanduanzuoyouPanel,
  GamePingshifaPanel,
  GamePoshifaPanel,
  GamePuzzleImageNaoliPage,
  GameRoutePanel,
  GameShanjiPanel,
  GameShugunPanel,
  GameShunxulianxianPanel,
  GameShuyishuPanel,
  GameShuyishudonghuaPanel,
  GameShuyishunaoliPanel,
  GameShuzidaojulianxianPanel,
  GameShuzishunxuPanel,
  GameTupianchazhaoPanel,
  GameTupianlianxianPanel,
  GameUnitTestPanel,
  GameXuandijiPanel,
  GameXuanfuhaoPanel,
  GameXushuxuandijiPanel,
  GameYuanjiaoPanel,
  HamsterPanel,
  InitPanel,
  JumpPanel,
  KantupinciPanel,
  LessonPanel,
  LetterWritePanel,
  LinePanel,
  LinkPanel,
  LoadingClass,
  LoadingPanel,
  MainPanel,
  MathArcheryPanel,
  MathLessonPanel,
  MathMainPanel,
  MathSelectPanel,
  MathVireoLessonPanel,
  MathVireoMainPanel,
  MathWritePanel,
  NaoliMainPanel,
  OpenclosePanel,
  PairPanel,
  PassTips,
  PinyinDianduPanel,
  PinyinLearnPanel,
  PinyinMainPanel,
  PinyinSpellEndPanel,
  PinyinSpellPanel,
  PinyinZimuLearnPanel,
  PinyinZimuPanel,
  PopAppPkgPage,
  PopFeedBackPage,
  PopJubaotousuPage,
  PopKcjsPage,
  PopLoginPage,
  PopParentPage,
  PopRegPage,
  PopSharePage,
  PopUnlockNoticePage,
  PopUserInfoPage,
  PopXyPage,
  PopYhxyPage,
  PopYszcPage,
  PyPracticePanel,
  ReadPanel,
  SearchPanel,
  SeekPanel,
  SelectPanel,
  ShiziLearnPanel,
  ShiziMainPanel,
  ShiziVireoLessonPanel,
  ShiziVireoMainPanel,
  SpellPanel,
  StickPanel,
  TeachingPanel,
  TestPanel,
  TiankongPanel,
  TonePanel,
  WriteHanziPanel,
  WritePanel,
  ZimuLearnPanel,
  ZimuMainPanel,
  ZimuVireoLessonPanel,
  ZimuVireoMainPanel,
};

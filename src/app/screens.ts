import { PopParentPage } from "../accounts/PopParentPage";
import { PopUnlockNoticePage } from "../accounts/PopUnlockNoticePage";
import { PopXyPage } from "../accounts/PopXyPage";
import { PopYhxyPage } from "../accounts/PopYhxyPage";
import { PopYszcPage } from "../accounts/PopYszcPage";
import { PassTips } from "../core/PassTips";
import { ArcheryPanel } from "../games/arcade/ArcheryPanel";
import { FindPanel } from "../games/arcade/FindPanel";
import { MathArcheryPanel } from "../games/arcade/MathArcheryPanel";
import { GameTupianchazhaoPanel } from "../games/learn/GameTupianchazhaoPanel";
import { MathWritePanel } from "../games/learn/MathWritePanel";
import { StickPanel } from "../games/learn/StickPanel";
import { WritePanel } from "../games/learn/WritePanel";
import { GameChoicePanel } from "../games/maths/GameChoicePanel";
import { GameClocklianxianPanel } from "../games/maths/GameClocklianxianPanel";
import { GameClockPanel } from "../games/maths/GameClockPanel";
import { GameClockxuanPanel } from "../games/maths/GameClockxuanPanel";
import { GameCoushifaPanel } from "../games/maths/GameCoushifaPanel";
import { GameFenDaojuPanel } from "../games/maths/GameFenDaojuPanel";
import { GameFenHePanel } from "../games/maths/GameFenHePanel";
import { GameGeshibaiweiPanel } from "../games/maths/GameGeshibaiweiPanel";
import { GameGeshiweiDaojuPanel } from "../games/maths/GameGeshiweiDaojuPanel";
import { GameGeshiweiPanel } from "../games/maths/GameGeshiweiPanel";
import { GameHeDaojuPanel } from "../games/maths/GameHeDaojuPanel";
import { GameJiafaDaojuPanel } from "../games/maths/GameJiafaDaojuPanel";
import { GameJiajianfaPanel } from "../games/maths/GameJiajianfaPanel";
import { GameJianfaDaojuPanel } from "../games/maths/GameJianfaDaojuPanel";
import { GameKantubidaxiaoPanel } from "../games/maths/GameKantubidaxiaoPanel";
import { GameKantuxuanfuhaoPanel } from "../games/maths/GameKantuxuanfuhaoPanel";
import { GameLianhunDaojuPanel } from "../games/maths/GameLianhunDaojuPanel";
import { GameLianjiaDaojuPanel } from "../games/maths/GameLianjiaDaojuPanel";
import { GameLianjiajianfaPanel } from "../games/maths/GameLianjiajianfaPanel";
import { GameMathTupianlianxianPanel } from "../games/maths/GameMathTupianlianxianPanel";
import { GameNumberdonghuaPanel } from "../games/maths/GameNumberdonghuaPanel";
import { GamePanduanduoshaoPanel } from "../games/maths/GamePanduanduoshaoPanel";
import { GamePanduanfangxiangPanel } from "../games/maths/GamePanduanfangxiangPanel";
import { GamePanduanzuoyouPanel } from "../games/maths/GamePanduanzuoyouPanel";
import { GamePingshifaPanel } from "../games/maths/GamePingshifaPanel";
import { GamePoshifaPanel } from "../games/maths/GamePoshifaPanel";
import { GameShugunPanel } from "../games/maths/GameShugunPanel";
import { GameShunxulianxianPanel } from "../games/maths/GameShunxulianxianPanel";
import { GameShuyishudonghuaPanel } from "../games/maths/GameShuyishudonghuaPanel";
import { GameShuyishuPanel } from "../games/maths/GameShuyishuPanel";
import { GameShuzidaojulianxianPanel } from "../games/maths/GameShuzidaojulianxianPanel";
import { GameXuandijiPanel } from "../games/maths/GameXuandijiPanel";
import { GameXuanfuhaoPanel } from "../games/maths/GameXuanfuhaoPanel";
import { GameXushuxuandijiPanel } from "../games/maths/GameXushuxuandijiPanel";
import { GameYuanjiaoPanel } from "../games/maths/GameYuanjiaoPanel";
import { MathSelectPanel } from "../games/maths/MathSelectPanel";
import { GameUnitTestPanel } from "../games/tests/GameUnitTestPanel";
import { EndPanel } from "../screens/EndPanel";
import { MathMainPanel } from "../screens/homes/MathMainPanel";
import { MathVireoMainPanel } from "../screens/homes/MathVireoMainPanel";
import { InitPanel } from "../screens/InitPanel";
import { LoadingPanel } from "../screens/LoadingPanel";
import { MathLessonPanel } from "../screens/lists/MathLessonPanel";
import { MathVireoLessonPanel } from "../screens/lists/MathVireoLessonPanel";
import { TeachingPanel } from "../screens/TeachingPanel";

/** Everything that can be opened by its name. */
export const allScreens = {
  ArcheryPanel,
  EndPanel,
  FindPanel,
  GameChoicePanel,
  GameClockPanel,
  GameClocklianxianPanel,
  GameClockxuanPanel,
  GameCoushifaPanel,
  GameFenDaojuPanel,
  GameFenHePanel,
  GameGeshibaiweiPanel,
  GameGeshiweiDaojuPanel,
  GameGeshiweiPanel,
  GameHeDaojuPanel,
  GameJiafaDaojuPanel,
  GameJiajianfaPanel,
  GameJianfaDaojuPanel,
  GameKantubidaxiaoPanel,
  GameKantuxuanfuhaoPanel,
  GameLianhunDaojuPanel,
  GameLianjiaDaojuPanel,
  GameLianjiajianfaPanel,
  GameMathTupianlianxianPanel,
  GameNumberdonghuaPanel,
  GamePanduanduoshaoPanel,
  GamePanduanfangxiangPanel,
  GamePanduanzuoyouPanel,
  GamePingshifaPanel,
  GamePoshifaPanel,
  GameShugunPanel,
  GameShunxulianxianPanel,
  GameShuyishuPanel,
  GameShuyishudonghuaPanel,
  GameShuzidaojulianxianPanel,
  GameTupianchazhaoPanel,
  GameUnitTestPanel,
  GameXuandijiPanel,
  GameXuanfuhaoPanel,
  GameXushuxuandijiPanel,
  GameYuanjiaoPanel,
  InitPanel,
  LoadingPanel,
  MathArcheryPanel,
  MathLessonPanel,
  MathMainPanel,
  MathSelectPanel,
  MathVireoLessonPanel,
  MathVireoMainPanel,
  MathWritePanel,
  PassTips,
  PopParentPage,
  PopUnlockNoticePage,
  PopXyPage,
  PopYhxyPage,
  PopYszcPage,
  StickPanel,
  TeachingPanel,
  WritePanel,
};

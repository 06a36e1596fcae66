import { PopParentPage } from "../accounts/PopParentPage";
import { PopUnlockNoticePage } from "../accounts/PopUnlockNoticePage";
import { PopXyPage } from "../accounts/PopXyPage";
import { PopYhxyPage } from "../accounts/PopYhxyPage";
import { PopYszcPage } from "../accounts/PopYszcPage";
import { PassTips } from "../core/PassTips";
import { MathWritePanel } from "../games/learn/MathWritePanel";
import { WritePanel } from "../games/learn/WritePanel";
import { GameFenDaojuPanel } from "../games/maths/GameFenDaojuPanel";
import { GameFenHePanel } from "../games/maths/GameFenHePanel";
import { GameHeDaojuPanel } from "../games/maths/GameHeDaojuPanel";
import { GameJiafaDaojuPanel } from "../games/maths/GameJiafaDaojuPanel";
import { GameJiajianfaPanel } from "../games/maths/GameJiajianfaPanel";
import { GameJianfaDaojuPanel } from "../games/maths/GameJianfaDaojuPanel";
import { GameKantubidaxiaoPanel } from "../games/maths/GameKantubidaxiaoPanel";
import { GameKantuxuanfuhaoPanel } from "../games/maths/GameKantuxuanfuhaoPanel";
import { GameLianjiajianfaPanel } from "../games/maths/GameLianjiajianfaPanel";
import { GameMathTupianlianxianPanel } from "../games/maths/GameMathTupianlianxianPanel";
import { GameNumberdonghuaPanel } from "../games/maths/GameNumberdonghuaPanel";
import { GamePanduanduoshaoPanel } from "../games/maths/GamePanduanduoshaoPanel";
import { GamePanduanfangxiangPanel } from "../games/maths/GamePanduanfangxiangPanel";
import { GamePanduanzuoyouPanel } from "../games/maths/GamePanduanzuoyouPanel";
import { GameShunxulianxianPanel } from "../games/maths/GameShunxulianxianPanel";
import { GameShuyishudonghuaPanel } from "../games/maths/GameShuyishudonghuaPanel";
import { GameShuyishuPanel } from "../games/maths/GameShuyishuPanel";
import { GameShuzidaojulianxianPanel } from "../games/maths/GameShuzidaojulianxianPanel";
import { GameXuanfuhaoPanel } from "../games/maths/GameXuanfuhaoPanel";
import { MathSelectPanel } from "../games/maths/MathSelectPanel";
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
  EndPanel,
  GameFenDaojuPanel,
  GameFenHePanel,
  GameHeDaojuPanel,
  GameJiafaDaojuPanel,
  GameJiajianfaPanel,
  GameJianfaDaojuPanel,
  GameKantubidaxiaoPanel,
  GameKantuxuanfuhaoPanel,
  GameLianjiajianfaPanel,
  GameMathTupianlianxianPanel,
  GameNumberdonghuaPanel,
  GamePanduanduoshaoPanel,
  GamePanduanfangxiangPanel,
  GamePanduanzuoyouPanel,
  GameShunxulianxianPanel,
  GameShuyishuPanel,
  GameShuyishudonghuaPanel,
  GameShuzidaojulianxianPanel,
  GameXuanfuhaoPanel,
  InitPanel,
  LoadingPanel,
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
  TeachingPanel,
  WritePanel,
};

import type { GameFenHePanel } from "../../src/games/maths/GameFenHePanel";
import type { GameJiajianfaPanel } from "../../src/games/maths/GameJiajianfaPanel";
import type { GameLianjiajianfaPanel } from "../../src/games/maths/GameLianjiajianfaPanel";
import type { GameNumberdonghuaPanel } from "../../src/games/maths/GameNumberdonghuaPanel";
import type { PropGame } from "../../src/games/maths/PropGame";
import { tap } from "../finger";
import { type Player, team } from "./team";

const things: Player<PropGame> = ({ choose, item }, right) =>
  tap(choose.find(({ value }) => (value === (item.answer ?? item.total)) === right)!);

const keys: Player<GameFenHePanel | GameJiajianfaPanel | GameLianjiajianfaPanel> = (
  { choose, item },
  right,
) => tap(choose.find(({ picture }) => (picture.source === `number_${item.answer}_2_png`) === right)!);

export default team({
  GameFenDaojuPanel: things,
  GameHeDaojuPanel: things,
  GameJiafaDaojuPanel: things,
  GameJianfaDaojuPanel: things,
  GameFenHePanel: keys,
  GameJiajianfaPanel: keys,
  GameLianjiajianfaPanel: keys,
  GameNumberdonghuaPanel: ({ GP_Finger }: GameNumberdonghuaPanel) => {
    if (GP_Finger.visible) tap(GP_Finger);
  },
});

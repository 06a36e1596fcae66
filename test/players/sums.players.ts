import type { Choice, ChoiceGame } from "#games/maths/ChoiceGame";
import type { GameChoicePanel } from "#games/maths/GameChoicePanel";
import type { GameGeshiweiDaojuPanel } from "#games/maths/GameGeshiweiDaojuPanel";
import type { GameXuandijiPanel } from "#games/maths/GameXuandijiPanel";
import type { PropGame } from "#games/maths/PropGame";
import type { StepsGame } from "#games/maths/StepsGame";
import { tap } from "../finger";
import { follow } from "./follow";
import { type Player, team } from "./team";

function pick(options: Choice[], right: boolean, isAnswer: (value: Choice["value"]) => boolean): void {
  const option = options.find(({ value }) => isAnswer(value) === right);
  if (option) tap(option);
}

const choice: Player<ChoiceGame<{ answer: number | string }>> = ({ choose, item }, right) =>
  pick(choose, right, (value) => value === item.answer);

const things: Player<PropGame> = ({ choose, item }, right) =>
  pick(choose, right, (value) => value === (item.answer ?? item.total));

/** Does as the blackboard says. */
const steps: Player<StepsGame<{ answer: number }>> = ({ startGroup, tips, choose }, right) => {
  if (startGroup.visible) tap(startGroup);
  else pick(choose, right, (value) => isTrue(tips.text.replace("?", String(value))));
};

function isTrue(equation: string): boolean {
  const [left, right] = equation.split(" = ").map((side) => {
    const [first, sign, second = 0] = side.split(" ");
    return Number(first) + (sign === "-" ? -1 : 1) * Number(second);
  });
  return left === right;
}

export default team({
  GameFenDaojuPanel: things,
  GameHeDaojuPanel: things,
  GameJiafaDaojuPanel: things,
  GameJianfaDaojuPanel: things,
  GameFenHePanel: choice,
  GameJiajianfaPanel: choice,
  GameLianjiajianfaPanel: choice,
  GameGeshiweiPanel: choice,
  GameGeshibaiweiPanel: choice,
  GameShugunPanel: choice,
  GameYuanjiaoPanel: choice,
  GameXushuxuandijiPanel: choice,
  GameClockxuanPanel: choice,
  GameLianjiaDaojuPanel: steps,
  GameLianhunDaojuPanel: steps,
  GameCoushifaPanel: steps,
  GamePoshifaPanel: steps,
  GamePingshifaPanel: steps,
  GameNumberdonghuaPanel: follow,
  GameClockPanel: follow,
  GameChoicePanel: ({ PL_Item, item }: GameChoicePanel, right) =>
    pick(PL_Item.children as unknown as Choice[], right, (value) => value === Number(item.id)),
  GameGeshiweiDaojuPanel: (game: GameGeshiweiDaojuPanel, right) => {
    const { item, geweiNumber, xiaGroup, choose } = game;
    const digit = geweiNumber.visible ? item.kunGun : item.danGun;
    if (xiaGroup.visible) pick(choose, right, (value) => value === digit);
  },
  GameXuandijiPanel: ({ item, pictures, GameData }: GameXuandijiPanel, right) => {
    const place = GameData.order === 1 ? 5 - item : item - 1;
    tap(pictures[right ? place : (place + 1) % 5]!);
  },
});

import type { GameShuyishuPanel } from "#games/maths/GameShuyishuPanel";
import type { Picture } from "#platform/view/Picture";
import { tap } from "../finger";
import { type Player, team } from "./team";

/** The option that shows this number, or one that doesn't. */
const option = (options: Picture[], value: number, right: boolean) =>
  options.find(({ source }) => new RegExp(`^number_${value}(b|_[12])?_png$`).test(source) === right)!;

const count: Player<GameShuyishuPanel> = (game, right) => tap(option(game.choose, game.item.answer, right));

export default team({
  GameShuyishuPanel: count,
  GameShuyishudonghuaPanel: count,
});

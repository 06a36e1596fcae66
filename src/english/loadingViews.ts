import { single } from "#core/single";
import { TitleScreen } from "#screens/TitleScreen";

/** Between the home and a chapter. */
export class LoadingCategory extends TitleScreen {
  static get Ins(): LoadingCategory {
    return single(LoadingCategory);
  }
}

/** Between the letter menu and its games. */
export class LoadingNet extends TitleScreen {
  static get Ins(): LoadingNet {
    return single(LoadingNet);
  }
}

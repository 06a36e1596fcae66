import { Panel } from "#core/Panel";
import { single } from "#core/single";
import { speak } from "#core/speak";
import { Utils } from "#core/Utils";
import { between } from "#platform/chance";
import { ease } from "#platform/ease";
import { Skinned } from "#platform/view/Component";
import { WordImageShowSkin } from "#skins/english/wordCard";
import { written } from "../words";

/** Shows and says what the child has put together, above the page, which still hears touches. */
export class wordImageShowPage extends Skinned(WordImageShowSkin, Panel) {
  static get Ins(): wordImageShowPage {
    return single(wordImageShowPage);
  }

  constructor() {
    super();
    this.eventMode = "none";
  }

  show(word: string, chineseWord: string): void {
    this.open();
    const { scope, wordImageShow, objImg } = this;
    this.kuang.source = `wordImgKuang${between(1, 5)}_png`;
    this.englishWord.text = written(word);
    this.chineseWord.text = chineseWord;
    objImg.source = `${word}_png`;
    objImg.fit(230);
    objImg.zoom = 1;
    wordImageShow.zoom = 0;
    scope.move(wordImageShow).to({ zoom: 1 }, 300, ease.sineOut);
    const turn = Utils.rotate(this.bgQuan, 6000, true);
    scope.own(() => turn.stop());
    scope.after(800, () => speak(scope, `${chineseWord}_mp3`));
    scope.after(1800, () => {
      speak(scope, `${word}_mp3`);
      scope.move(objImg).to({ zoom: 1.2 }, 300, ease.sineOut).to({ zoom: 1 }, 300, ease.sineOut);
    });
    scope.after(3200, () => this.close());
  }
}

import { hear } from "#core/buses";
import { SoundManager } from "#core/SoundManager";
import { Utils } from "#core/Utils";
import { HeartsPage } from "#english/HeartsPage";
import { drawWith } from "#english/pieces/draw";
import { WordTile } from "#english/pieces/WordTile";
import { type Levels, written } from "#english/words";
import { beckon, showDuring, swell } from "#games/shared/motions";
import { askForMicrophone, startTake, Take } from "#games/shared/takes";
import { someOf } from "#platform/chance";
import { clock } from "#platform/clock";
import { ease } from "#platform/ease";
import type { Scope } from "#platform/Scope";
import { stage } from "#platform/stage";
import { Skinned } from "#platform/view/Component";
import { CARD, VoiceSkin } from "#skins/english/voice";
import { spokenWords } from "./voiceWords";

const WORDS = 3;
const CHOICES = 3;
const FIRST_WORD_MS = 500;
/** From the press to the recording. */
const START_MS = 100;
/** The phone records on after the release, and longer after a press that was only a tap. */
const TAP_MS = 500;
const tailMs = (heldMs: number) => (heldMs < TAP_MS ? 1500 : 1000);
/** From the end of a recording to its playing, and from there to the buttons. */
const PAUSE_MS = 500;
const PLAYING_MS = 2500;
const MARK_MS = 2000;

/** The child says three words into the phone, and then finds the pictures of what its own voice says. */
export class GameVoicePage extends Skinned(VoiceSkin, HeartsPage) {
  /** The level's words; the first is recorded into slot 1. */
  currentObjArray: string[] = [];
  /** Which of them is being recorded, or asked for. */
  indexNum = 0;
  /** The choices of the quiz. */
  cards: WordTile[] = [];

  protected override get objImages(): Levels {
    return spokenWords(this.topic);
  }

  get currentWord(): string {
    return this.currentObjArray[this.indexNum]!;
  }

  /** What the child is to say of a word. */
  protected lineOf(word: string): { text: string; voice: string } {
    return { text: written(word), voice: `${word}_mp3` };
  }

  protected override init(): void {
    askForMicrophone();
    const clip = Utils.createMovieClip("wxMovie");
    if (clip) this.wxmc.addChild(clip.play(0));
    super.init();
  }

  protected deal(): void {
    this.currentObjArray = someOf(this.levelWords, WORDS);
    this.indexNum = 0;
    this.quiz.destroyChildren();
    this.play.after(FIRST_WORD_MS, () => this.#playWordSound());
  }

  #playWordSound(): void {
    const { text, voice } = this.lineOf(this.currentWord);
    this.plate.text = text;
    this.recordObj.destroyChildren().addChild(new WordTile(this.currentWord, CARD.size));
    this.#offerRecording(false);
    this.say(voice);
  }

  /** The word can be heard again, recorded, and left once it has been recorded. */
  #offerRecording(mayGoOn: boolean): void {
    const round = this.newRound();
    const waiting = round.child();
    showDuring(round, this.lesson, this.recordBtn);
    waiting.tap(this.recordObj, () => {
      swell(this.recordObj, waiting, 1.2);
      this.say(this.lineOf(this.currentWord).voice);
    });
    if (mayGoOn) showDuring(waiting, this.nextWord);
    beckon(mayGoOn ? this.nextWord : this.recordBtn, waiting);
    waiting.tap(this.nextWord, () => this.#enterNextplayWordSound());
    waiting.touch(this.recordBtn, {
      begin: ({ finger }) => {
        waiting.end();
        const held = round.child();
        // No release would come.
        hear(held, "onPause", () => this.#offerRecording(mayGoOn));
        this.#startVoice(round, held, finger);
      },
    });
  }

  /** Records until a little after this finger is lifted, wherever on the page, and lets the child hear it. */
  #startVoice(round: Scope, held: Scope, finger: number): void {
    const pressedAt = clock.now;
    const recording = round.child();
    this.say([]);
    SoundManager.silenceMusic(round);
    recording.after(START_MS, () => {
      startTake(Take.RECORD, this.indexNum + 1, recording);
      // A tap may be over by now.
      showDuring(held.ended ? recording : held, this.wxmc);
    });
    // The press is still on its way up from the button, so the page follows its finger.
    held.touch(this, {
      end: (touch) => {
        if (touch.finger !== finger) return;
        held.end();
        this.recordBtn.visible = false;
        round.after(tailMs(clock.now - pressedAt), () => {
          recording.end();
          round.after(PAUSE_MS, () => this.#playWxSound(round, () => this.#offerRecording(true)));
        });
      },
    });
  }

  /** The child hears its own voice. */
  #playWxSound(round: Scope, then: () => void): void {
    const playing = round.child();
    const leaveToEnd = startTake(Take.PLAY, this.indexNum + 1, playing);
    showDuring(playing, this.speaking);
    for (const laba of [this.laba1, this.laba2]) {
      const pulse = playing.move(laba);
      for (const zoom of [1.1, 1.06, 1.1, 1]) pulse.to({ zoom }, 400, ease.backInOut);
    }
    playing.after(PLAYING_MS, () => {
      leaveToEnd();
      playing.end();
      then();
    });
  }

  #enterNextplayWordSound(): void {
    Utils.btnClickEff();
    this.indexNum = (this.indexNum + 1) % WORDS;
    if (this.indexNum > 0) this.#playWordSound();
    else {
      this.say([]);
      this.#playGame();
    }
  }

  #playGame(): void {
    stage.secondTap.ignore();
    const round = this.newRound();
    const words = drawWith(this.currentWord, this.levelWords, CHOICES);
    this.cards = words.map((word) => new WordTile(word, CARD.size));
    this.quiz.destroyChildren().addChild(...this.cards);
    this.cards.forEach((card, i) => {
      card.x = (i - 1) * CARD.pitch;
      round.tap(card, () => this.#compareWord(card));
    });
    this.#offerListening(round);
  }

  #offerListening(round: Scope): void {
    const waiting = round.child();
    showDuring(waiting, this.playWxSoundBtn);
    this.finger.pointAt(this.playWxSoundBtn, waiting, { x: 60, y: 20 });
    waiting.tap(this.playWxSoundBtn, () => {
      waiting.end();
      this.#playWxSound(round, () => this.#offerListening(round));
    });
  }

  #compareWord(card: WordTile): void {
    const isRight = card.word === this.currentWord;
    this.marks.show(isRight, this.level, MARK_MS);
    if (!isRight) {
      stage.secondTap.ignore();
      this.addFailed();
      return;
    }
    this.round.end();
    this.sound("goodjob_mp3");
    swell(card, this.level, 1.15);
    if (++this.indexNum < WORDS) this.play.after(MARK_MS, () => this.#playGame());
    else this.endLevel();
  }
}

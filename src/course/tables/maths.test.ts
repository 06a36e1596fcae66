/*
 * Checks the finished maths tables by working out each answer again from the numbers in the
 * record. Both courses are flattened once into lessons, chapters and games, and the tests pick
 * what they need from these lists by game id. Two helpers carry the rules that come back in many
 * games: the answer is among different choices, and numbers stay within bounds. What differs from
 * game to game, such as signs, clock hands or slots on a board, is worked out in the test itself.
 */
import { describe, expect, it } from "vitest";
import type * as items from "../items";
import { type GameId, LGames } from "../LGames";
import type { GameRecord, LessonRecord } from "../records";
import { sx, sxVireo } from "./maths";
import { figures, things, vehicles } from "./maths/things";

const lessons = [...sx, ...sxVireo];
const chapters = lessons.flatMap((lesson) => lesson.chaps);
const games = chapters.flatMap((chapter) => chapter.games);
const gamesOf = (...ids: GameId[]) => games.filter(({ gameID }) => ids.includes(gameID));
/**
 * The item type is the caller's claim; nothing checks it against the id. An id that no chapter
 * uses gives an empty list, and a loop over that passes without a single check, which is why
 * another test asks that the maths ids are all played.
 */
const all = <Item>(gameID: GameId) => gamesOf(gameID).flatMap((game) => (game.items ?? []) as Item[]);

/** So many different choices, with the answer among them. */
function offers<Choice>(choose: Choice[], answer: Choice, count = 3): void {
  expect(choose).toContain(answer);
  // Size and length are both needed: 3, 4, 4, 5 has three different values but four cards.
  expect(new Set(choose).size).toBe(count);
  expect(choose).toHaveLength(count);
}

/**
 * Both bounds are allowed values.
 */
const between = (low: number, high: number, ...numbers: number[]) => {
  for (const number of numbers) {
    expect(number).toBeGreaterThanOrEqual(low);
    expect(number).toBeLessThanOrEqual(high);
  }
};

const calculate = (a: number, sign: string, b: number) => (sign === "+" ? a + b : a - b);
/**
 * The codes are those of a sign question's `type`: 5 and 3 give 1, 3 and 5 give 2, equal numbers
 * 3.
 */
const relation = (a: number, b: number) => (a > b ? 1 : a < b ? 2 : 3);

describe("the road", () => {
  it("leads from the first lesson past every other one to sx_19_3", () => {
    const road: LessonRecord[] = [];
    for (let next = sx[0]; next; next = sx.find(({ lessonID }) => lessonID === next!.unLockNextLesson)) {
      // Has to come before the push: a link back to an earlier lesson then fails at once, where
      // the loop would otherwise never end.
      expect(road).not.toContain(next);
      road.push(next);
    }
    // Equal to the table itself, so the links must follow its order and leave no lesson out.
    expect(road).toEqual(sx);
    expect(road.at(-1)?.chaps.at(-1)?.chapID).toBe("sx_19_3");
  });

  it("has at most seven chapters a lesson, each with an id of its own", () => {
    for (const { chaps } of lessons) between(1, 7, chaps.length);
    expect(new Set(chapters.map(({ chapID }) => chapID)).size).toBe(chapters.length);
  });

  it("has the plain chapters whose pictures the Vireo edition shows", () => {
    // Vireo icons are named after plain chapters, so renumbering a chapter of `sx` can leave an
    // icon without its picture.
    const pictures = sx.flatMap(({ chaps }) => chaps.map(({ chapID }) => `${chapID}_png`));
    for (const { chapIcon } of sxVireo.flatMap(({ chaps }) => chaps)) expect(pictures).toContain(chapIcon);
  });

  it("opens the first chapter only, and the whole Vireo edition", () => {
    const isOpen = (table: LessonRecord[]) =>
      table.flatMap(({ chaps }) => chaps).filter((chap) => chap.chapIsUnLock);
    expect(isOpen(sx).map(({ chapID }) => chapID)).toEqual(["sx_1_1"]);
    expect(isOpen(sxVireo)).toHaveLength(15);
  });
});

describe("the games", () => {
  it("come all from the maths course's list, and every one of it is played", () => {
    const played = new Set(games.map(({ gameID }) => gameID));
    const maths = Object.values(LGames).filter((id) => id > 200 && id < 300);
    expect(maths.filter((id) => !played.has(id))).toEqual([]);
  });

  it("have lives or a countdown, but for those that bring their own", () => {
    const free: GameId[] = [LGames.NUMBERDONGHUA, LGames.XIESHUZI];
    // A 0 counts as missing, so a game with `time: 0` needs `blood`.
    const rated = (game: GameRecord) => free.includes(game.gameID) || game.blood || game.time;
    expect(games.filter((game) => !rated(game))).toEqual([]);
  });
});

describe("counting", () => {
  it("shows as many of the asked kind as the answer says", () => {
    // Counts by spoken name, not by picture, so different pictures with one name add up. The
    // callers pass only the first ten figures or twenty things, though the lists may be longer;
    // what comes after must not count towards the answer.
    const count = (shown: string[], names: Record<string, string>, asked: string) =>
      shown.filter((kind) => names[kind] === asked).length;
    for (const item of all<items.CountFiguresItem>(LGames.SHUYISHUDONGHUA)) {
      expect(count(item.anis.slice(0, 10), figures, item.questionSound)).toBe(item.answer);
      offers(item.choose, item.answer);
      between(6, 13, item.anis.length);
    }
    for (const item of all<items.CountPicturesItem>(LGames.SHUYISHU)) {
      expect(count(item.imgs.slice(0, 20), things, item.questionSound)).toBe(item.answer);
      offers(item.choose, item.answer);
      between(18, 28, item.imgs.length);
    }
    for (const item of all<items.ChoiceItem>(LGames.CHOICE)) {
      // The answer is the `id` itself, written as text: "4" needs four pictures, and the number 4
      // among the choices.
      expect(item.imgs).toHaveLength(Number(item.id));
      offers(item.ind, Number(item.id));
    }
  });

  it("asks for places that are there", () => {
    for (const item of all<items.OrdinalItem>(LGames.XUSHUXUANDIJI)) offers(item.choose, item.answer);
  });
});

describe("comparing", () => {
  it("has one right group", () => {
    for (const gameID of [LGames.PANDUANDUOSHAO, LGames.KANTUBIDAXIAO]) {
      for (const item of all<items.CompareItem>(gameID)) {
        const { l_data, r_data_1, r_data_2, type } = item;
        between(2, 5, l_data, r_data_1);
        // Type 3 holds two groups against a model, and exactly one may match: 3 against 3 and 4 is
        // fine, 3 against 3 and 3 is not. The other types compare two groups only, which must
        // differ, and leave the third number at 0.
        if (type === 3) {
          between(2, 5, r_data_2);
          expect([r_data_1, r_data_2].filter((count) => count === l_data)).toHaveLength(1);
        } else {
          expect(l_data).not.toBe(r_data_1);
          expect(r_data_2).toBe(0);
        }
      }
    }
  });

  it("has the sign that holds", () => {
    for (const gameID of [LGames.XUANFUHAO, LGames.Kantuxuanfuhao]) {
      for (const { type, l_data, r_data } of all<items.SignItem>(gameID))
        expect(type).toBe(relation(l_data, r_data));
    }
    for (const { l_data, r_data } of all<items.PictureSignItem>(LGames.Kantuxuanfuhao))
      between(1, 5, l_data, r_data);
  });

  it("asks for the signs in turn at first; later it isn't won by touching them so, or there and back", () => {
    // The six orders of the three signs. The last is what remains of 1 + 2 + 3 = 6: after 1 and 3
    // comes 2.
    const orders = [1, 2, 3].flatMap((a) => [1, 2, 3].flatMap((b) => (a === b ? [] : [[a, b, 6 - a - b]])));
    // Three patterns from each order, repeated as long as the game lasts: 1 2 3, then 1 2 3 3 2 1
    // with the ends touched twice, then 1 2 3 2 with the ends touched once.
    const runs = orders.flatMap((order) => [order, [...order, ...order.toReversed()], [...order, order[1]]]);
    // Open at the end, so every chapter of `sx_4` is taken in; an `sx_40` would be too.
    const first = chapters.filter(({ chapID }) => /^(sx_4|sxVireo_5_1)/.test(chapID));
    for (const game of gamesOf(LGames.XUANFUHAO, LGames.Kantuxuanfuhao)) {
      const types = (game.items as items.SignItem[]).map(({ type }) => type);
      if (first.some(({ games }) => games.includes(game))) {
        expect(types).toEqual(types.map((_, i) => 1 + (i % 3)));
        continue;
      }
      // Three questions with three answers can't but follow some order.
      if (types.length === 3) continue;
      for (const run of runs) expect(types).not.toEqual(types.map((_, i) => run[i % run.length]));
    }
  });

  it("asks for a vehicle's place only where it can be seen", () => {
    const name = (picture: string) => vehicles[picture.replace("_png", "") as keyof typeof vehicles];
    /** The app mirrors these, so that they look to the right. */
    const mirrored = ["bus_png", "train_png", "bicycle_png", "ship_png", "sailboat_png"];
    const questions = all<items.PlaceItem>(LGames.PANDUANFANGXIANG);
    for (const { dir, sound, imgs, inds } of questions) {
      // The first two slots are those of the vehicle asked for and of the one it is placed
      // against; the rest only fill the board. Slots run along the rows of a three by three board,
      // so slot 7 is in row 2, the last.
      const [asked, other] = inds as [number, number];
      expect(sound.startsWith(`${name(imgs[0]!)}在${name(imgs[1]!)}的`)).toBe(true);
      between(0, 8, ...inds);
      between(4, 6, new Set(inds).size);
      // As many different slots as pictures, so that no two vehicles share one.
      expect(new Set(inds).size).toBe(imgs.length);
      const rows = inds.map((slot) => Math.floor(slot / 3));
      // Directions 3 and 4 lie along the last row, 3 if the asked vehicle has the higher slot.
      // Directions 1 and 2 need two different rows: slots 1 and 7 lie in rows 0 and 2, which makes
      // it 1.
      if (dir > 2) {
        expect(rows.slice(0, 2)).toEqual([2, 2]);
        expect(dir).toBe(asked > other ? 3 : 4);
        // Read it from the right: each picture of the question must be among the mirrored ones,
        // fillers included.
        expect(mirrored).toEqual(expect.arrayContaining(imgs));
      } else {
        expect(dir).toBe(rows[0]! < rows[1]! ? 1 : 2);
        expect(rows[0]).not.toBe(rows[1]);
      }
    }
    // Counts different sentences; the same one may be asked more than once.
    expect(new Set(questions.map(({ sound }) => sound)).size).toBe(24);
  });
});

describe("calculating", () => {
  it("adds and subtracts right, with numbers from 1 to 20", () => {
    for (const { type, left, right, answer, choose } of all<items.SumItem>(LGames.JIAJIANFA)) {
      expect(answer).toBe(calculate(left, type === 1 ? "+" : "-", right));
      between(1, 20, left, right, answer, ...choose);
      offers(choose, answer);
    }
  });

  it("shows sums with at most five things", () => {
    for (const gameID of [LGames.JIAFADAOJU, LGames.HEDAOJU]) {
      for (const { total, left, right, choose } of all<items.PropSumItem>(gameID)) {
        expect(total).toBe(left + right);
        between(1, 5, left, right, total);
        offers(choose, total, 2);
      }
    }
    for (const gameID of [LGames.JIANFADAOJU, LGames.FENDAOJU]) {
      for (const { total, left, right, answer, choose } of all<items.PropSumItem>(gameID)) {
        // The whole stands in different fields. Splitting 5 into 2 and the rest has `total` 5 and
        // `left` 2; taking 2 from 5 has `left` 5 and `right` 2. Both come to 3.
        expect(answer).toBe(gameID === LGames.FENDAOJU ? total - left : left - right);
        if (gameID === LGames.JIANFADAOJU) expect(total).toBe(left);
        between(1, 5, total);
        offers(choose, answer!, 2);
      }
    }
  });

  it("has the greater of two groups right as often as the smaller", () => {
    const two = [LGames.JIAFADAOJU, LGames.HEDAOJU, LGames.JIANFADAOJU, LGames.FENDAOJU];
    for (const { items = [] } of gamesOf(...two)) {
      // Records of sums may come without an `answer`, and then `total` stands in for it. The
      // default reads `total` from the same pattern, so `total` must be named before `answer`.
      const greater = (items as items.PropSumItem[]).filter(
        ({ choose, total, answer = total }) => answer === Math.max(...choose),
      );
      // Of six questions the greater number is right in exactly three, of seven in three or four,
      // so always touching the greater one doesn't win.
      between(Math.floor(items.length / 2), Math.ceil(items.length / 2), greater.length);
    }
  });

  it("leaves out one part of a bond", () => {
    for (const { total, left, right, answer, choose } of all<items.BondItem>(LGames.FENYUHE)) {
      expect(left + right + answer).toBe(total);
      // A product of 0 means that at least one part is left out as 0; the lower bound of 1 on
      // their sum, below, sees to it that the other is there.
      expect(left * right).toBe(0);
      between(1, 19, left + right, answer);
      offers(choose, answer);
    }
  });

  it("keeps every step of a chain within ten", () => {
    for (const item of all<items.ChainItem>(LGames.LIANJIAJIANFA)) offers(item.choose, item.answer);
    for (const gameID of [LGames.LIANJIADAOJU, LGames.LIANHUNDAOJU]) {
      for (const item of all<items.PropChainItem>(gameID)) {
        offers(item.choose1, item.step1Answer);
        offers(item.choose2, item.answer);
        const sameSigns = item.yunsuanfu1 === item.yunsuanfu2;
        // One game repeats its sign, the other has to mix plus and minus.
        expect(sameSigns).toBe(gameID === LGames.LIANJIADAOJU);
      }
    }
    for (const gameID of [LGames.LIANJIAJIANFA, LGames.LIANJIADAOJU, LGames.LIANHUNDAOJU]) {
      for (const item of all<items.ChainItem>(gameID)) {
        // Worked from left to right, and the half-way result is held to the same bounds: 8 + 5 - 4
        // ends at 9 but passes through 13, so it is refused.
        const half = calculate(item.number1, item.yunsuanfu1, item.number2);
        expect(item.answer).toBe(calculate(half, item.yunsuanfu2, item.number3));
        between(1, 10, half, item.answer, item.number1, item.number2, item.number3);
      }
    }
  });

  it("crosses ten in three steps that lead to the answer", () => {
    // The three results each way has to show. For 8 + 5 the first gives 2, 3 and 13: what fills up
    // the ten, what is left over, the sum. For 13 - 5 the second gives 3, 5 and 8, splitting 13
    // into 10 and 3; the third gives 2, 10 and 8, going down to ten first and then 2 further.
    const ways: [GameId, (a: number, b: number) => number[]][] = [
      [LGames.COUSHIFA, (a, b) => [10 - a, a + b - 10, a + b]],
      [LGames.POSHIFA, (a, b) => [a - 10, 10 - b, a - b]],
      [LGames.PINGSHIFA, (a, b) => [10 - (a - b), 10, a - b]],
    ];
    for (const [gameID, steps] of ways) {
      for (const item of all<items.TenStepsItem>(gameID)) {
        const results = [item.step1Answer, item.step2Answer, item.answer];
        expect(results).toEqual(steps(item.number1, item.number2));
        between(1, 20, ...results);
        offers(item.choose1, item.step1Answer);
        offers(item.choose2, item.step2Answer);
        offers(item.choose3, item.answer);
      }
    }
  });
});

describe("measuring", () => {
  it("offers what rods, beads and coins come to", () => {
    for (const gameID of [LGames.SHUGUN, LGames.GESHIWEI]) {
      for (const { kunGun, danGun, choose, answer } of all<items.TensItem>(gameID)) {
        // `kunGun` counts tens and `danGun` ones: 4 and 7 make 47.
        expect(answer).toBe(10 * kunGun + danGun);
        between(0, 9, kunGun, danGun);
        offers(choose, answer);
        between(0, 99, ...choose);
      }
    }
    for (const { kunGun, danGun, choose1, choose2 } of all<items.TensStepsItem>(LGames.GESHIWEIDAOJU)) {
      // The ones are chosen first and the tens second, against the order in which the number is
      // written.
      offers(choose1, danGun);
      offers(choose2, kunGun);
    }
    for (const { baiwei, shiwei, gewei, choose, answer } of all<items.HundredsItem>(LGames.GESHIBAIWEI)) {
      // The digits are joined as text and then read, so 1, 0, 5 is 105 and a leading 0 drops out.
      expect(answer).toBe(Number(`${baiwei}${shiwei}${gewei}`));
      offers(choose, answer);
    }
    for (const { yuan, jiao, choose, answer } of all<items.MoneyItem>(LGames.YUANJIAO)) {
      // Counted in jiao, ten to the yuan: 3 yuan 5 jiao is 35.
      expect(answer).toBe(10 * yuan + jiao);
      offers(choose, answer);
      between(0, 99, ...choose);
    }
  });

  it("sets the hands to the time", () => {
    // Turns the angles of the hands, in degrees, back into a time. The minute hand moves 6 degrees
    // a minute; the hour hand 30 an hour and half a degree a minute, which is taken off first. So
    // 105 and 180 give 30 minutes, then (105 - 15) / 30 = 3, read as "03:30". An hour hand that
    // hasn't moved on with the minutes leaves a fraction and fails. Hour 0 is read as 12.
    const read = (hour: number, minute: number) => {
      const minutes = minute / 6;
      const hours = (hour - minutes / 2) / 30;
      return [hours || 12, minutes].map((part) => String(part).padStart(2, "0")).join(":");
    };
    for (const clock of all<items.ClockItem>(LGames.CLOCKXUAN)) {
      expect(read(clock.shizhenRotation, clock.fenzhenRotation)).toBe(clock.answer);
      offers(clock.choose, clock.answer);
    }
    for (const { choose } of all<items.ClockLinkItem>(LGames.CLOCKLIANXIAN)) {
      for (const [hour, minute, time] of choose) expect(read(hour, minute)).toBe(time);
      // Two clocks with the same time would each fit both answers.
      expect(new Set(choose.map(([, , time]) => time)).size).toBe(4);
    }
  });
});

describe("shapes", () => {
  it("can all be found and joined", () => {
    for (const { answer, imgs, total } of all<items.PictureSearchItem>(LGames.TUPIANCHAZHAO)) {
      expect(imgs.filter((picture) => answer.includes(picture))).toHaveLength(total);
      between(1, 12, imgs.length);
    }
    for (const { choose } of all<items.PicturePairItem>(LGames.MATHTUPIANLIANXIAN)) {
      // Two pairs of one shape would give a picture two right partners.
      expect(new Set(choose.map(([, , shape]) => shape)).size).toBe(4);
    }
    const differences = all<items.FindItem>(LGames.FIND).filter(({ same }) => !same);
    // The bounds are for the differences of all such games in both courses together, not for each
    // game.
    between(6, 8, differences.length);
  });
});

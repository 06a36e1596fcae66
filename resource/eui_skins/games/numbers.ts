/*
 * Lays out number games that show an amount as abacus beads, rods or coins, with tiles or keys
 * below to answer on. The helpers for the abacus and the rods return both the finished view and
 * the Series inside it, so a skin puts the view in its scene and hands the Series on by name. No
 * amounts are set here; that is left to the code that receives the returned parts. Each skin asks
 * for its background first, then fills the scene, and calls gameHead last.
 */
import { NumberTile } from "#games/maths/NumberTile";
import { Series } from "#games/maths/Series";
import { Shelf } from "#games/maths/Shelf";
import { ValueKey } from "#games/maths/ValueKey";
import { box, group, image, label, type Place, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { card, fonts, ink, scene, tones } from "../kit";
import { gameBackground, gameHead } from "./head";

/** Three numbers to answer with, in a row. */
export const tiles = (y = 635, Tile = NumberTile) =>
  [417, 667, 917].map((x) => part(new Tile(), { x, y, center: true }));

/** Three keys to answer with, for what is written as text. */
export const valueKeys = (y = 630) =>
  ([tones.blue, tones.pink, tones.violet] as const).map((colors, i) =>
    part(new ValueKey([...colors], { size: 76, font: fonts.round, color: "#ffffff" }), {
      x: 357 + i * 310,
      y,
    }),
  );

/** The wires of an abacus by their place value, and their beads. */
const wires = { 百: "huangzhu_png", 十: "lanzhu_png", 个: "hongzhu_png" };
/**
 * Ten beads fill a wire exactly, 10 * 29 = 290, so a change to the bead's height or the wire's
 * must keep that ratio.
 */
const WIRE = { height: 290, step: 112, bead: { width: 52, height: 29 } };

/** An abacus with a wire for each place. */
function abacus(places: (keyof typeof wires)[], at: Place) {
  // Each wire has a strip of 112, with 20 to spare at either end: two places give 264, three give
  // 376.
  const width = WIRE.step * places.length + 40;
  const { height, bead } = WIRE;
  const columns = places.map((place, i) => {
    // Beads pile up from the base. The first has its top at 290 - 29 = 261, the second at 232, and
    // a tenth would reach 0, the top of the wire.
    const beads = new Series({
      source: wires[place],
      first: { x: 0, y: height - bead.height },
      step: { x: 0, y: -bead.height },
    });
    // Half a bead is taken off so that it is centred on its wire: the first wire is at 20 + 56 =
    // 76, so its beads start at 76 - 26 = 50.
    return part(beads, { x: 20 + WIRE.step * (i + 0.5) - bead.width / 2 });
  });
  const frame = places.flatMap((place, i) => {
    // This must stay the same sum as for the beads above, or they would hang beside their wires.
    const x = 20 + WIRE.step * (i + 0.5);
    return [
      box(8, height, { x: x - 4, color: "#c9a06a", radius: 4 }),
      label(place, { x, y: height + 30, center: true, size: 38, font: fonts.title, color: "#ffffff" }),
    ];
  });
  const base = box(width, 60, { y: height, color: "#a8611f", radius: 20 });
  // The order matters: the base comes first, then the wires with their names, then the beads,
  // which have to cover the wires.
  const view = group({ ...at, width, height: height + 60, center: true }, base, ...frame, ...columns);
  return { view, columns };
}

/** Bundles of ten, the first on the right, and single rods beside them. */
function rods(width: number, height: number, at: Place) {
  // Bundles grow to the left from the group's origin and single rods to the right, so neither
  // count moves the other kind. A third bundle is at -116 - 260 = -376, a third rod at 60 + 124 =
  // 184.
  const kunGun = new Series({ source: "gunkun_png", first: { x: -116, y: 0 }, step: { x: -130, y: 0 } });
  const danGun = new Series({ source: "gun_png", first: { x: 0, y: 16 }, step: { x: 62, y: 0 } });
  const both = group({}, kunGun, part(danGun, { x: 60 }));
  return { kunGun, danGun, shelf: part(new Shelf(both, width, height, 1.5), at) };
}

export const GameGeshiweiSkin = skin(() => {
  const back = gameBackground("dsbg08_png");
  const { view, columns } = abacus(["十", "个"], { x: 667, y: 325, zoom: 1.05 });
  // The columns come in the order of the places passed in. The cast hides their number from the
  // compiler, so names and places must be changed together.
  const [shiwei, gewei] = columns as [Series, Series];
  const choose = tiles();
  scene(card(560, 410, { x: 387, y: 120 }), view, ...choose);
  return { ...back, shiwei, gewei, choose, ...gameHead() };
});

export const GameGeshibaiweiSkin = skin(() => {
  const back = gameBackground("dsbg01_png");
  const { view, columns } = abacus(["百", "十", "个"], { x: 667, y: 325, zoom: 1.05 });
  const [baiwei, shiwei, gewei] = columns as [Series, Series, Series];
  const choose = valueKeys();
  scene(card(640, 410, { x: 347, y: 120 }), view, ...choose);
  return { ...back, baiwei, shiwei, gewei, choose, ...gameHead() };
});

export const GameShugunSkin = skin(() => {
  const back = gameBackground("dsbg04_png");
  // The shelf keeps 40 free at the card's sides and 30 above and below: 1254 - 80 = 1174 and 380 -
  // 60 = 320.
  const { shelf, ...things } = rods(1174, 320, { x: 80, y: 174 });
  const choose = tiles();
  scene(card(1254, 380, { x: 40, y: 144 }), shelf, ...choose);
  return { ...back, shelf, ...things, choose, ...gameHead() };
});

export const GameGeshiweiDaojuSkin = skin(() => {
  const back = gameBackground("dsbg06_png");
  const { shelf, ...things } = rods(830, 190, { x: 75, y: 169 });
  // The centre of the right-hand card: 964 + 165 = 1129 across and 144 + 203 = 347 down.
  const { view, columns } = abacus(["十", "个"], { x: 1129, y: 347, zoom: 1.05 });
  const [shiwei, gewei] = columns as [Series, Series];
  const digit = (x: number) =>
    label("", { x, y: 475, center: true, size: 100, font: fonts.round, color: ink });
  const [shiweiNumber, geweiNumber] = [digit(415), digit(565)];
  // In the colours of the abacus.
  const slot = (x: number, place: string, nameX: number, color: string) => [
    box(134, 134, { x, y: 475, center: true, color: "#ffffff", radius: 32, border: { color, width: 8 } }),
    label(place, { x: nameX, y: 475, center: true, size: 56, font: fonts.title, color }),
  ];
  // Only the row of the two digits is given, no x, so the skin itself does not put this sign over
  // either box.
  const wenhao = image("wenhao_png", { fit: 152, y: 475, center: true });
  const choose = tiles(650);
  // The tiles are wrapped so that they can be handled as one, while choose still gives access to
  // each.
  const xiaGroup = group({}, ...choose);
  scene(
    card(900, 240, { x: 40, y: 144 }),
    card(330, 406, { x: 964, y: 144 }),
    shelf,
    view,
    ...slot(415, "十位", 273, tones.blue[1]),
    ...slot(565, "个位", 707, "#e8353d"),
    shiweiNumber,
    geweiNumber,
    wenhao,
    xiaGroup,
  );
  return {
    ...back,
    ...{ shelf, ...things, shiwei, gewei, shiweiNumber, geweiNumber, wenhao, choose, xiaGroup },
    ...gameHead(),
  };
});

export const GameYuanjiaoSkin = skin(() => {
  const back = gameBackground("dsbg03_png");
  // Coins of that width, side by side; the pictures, 200 wide, have a clear margin.
  const coins = (source: string, width: number, margin: number) => {
    // Scales by the visible part of the picture, not by its full width. For a margin of 30 and a
    // width of 85 that is 85 / 140, about 0.61.
    const zoom = width / (200 - 2 * margin);
    // Shifts the picture by its scaled margin, about -18 in that case, so that the visible coin
    // starts at 0 and coins a full width apart just touch.
    const edge = -margin * zoom;
    return new Series({ source, first: { x: edge, y: edge }, step: { x: width, y: 0 }, zoom });
  };
  const yuanGroup = coins("1yuancoin_png", 125, 6);
  // The upper row is 125 high, which leaves a gap of 20 before this one.
  const jiaoGroup = part(coins("1jiaocoin_png", 85, 30), { y: 145 });
  const purse = part(new Shelf(group({}, yuanGroup, jiaoGroup), 720, 300, 1), { x: 110, y: 170 });
  const answer = label("", { x: 1030, y: 320, center: true, size: 96, font: fonts.round, color: ink });
  const choose = tiles();
  scene(card(1254, 360, { x: 40, y: 144 }), purse, answer, ...choose);
  return { ...back, yuanGroup, jiaoGroup, purse, answer, choose, ...gameHead() };
});

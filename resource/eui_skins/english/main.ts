/*
 * Builds the home page: a wide country that scrolls sideways under a still sky, with the topics
 * along a winding road, and fixed buttons around it. The same road function draws the country and
 * sets the height of the topics, so the two can't drift apart. Sky and sun are made before the
 * scroller and the buttons after it, which keeps them behind and in front of it.
 */
import { TopicEntry } from "#english/home/TopicEntry";
import { Finger } from "#english/pieces/Finger";
import { type Topic, topics } from "#english/topics";
import { group, image, part } from "#platform/view/build";
import { Scroller } from "#platform/view/Scroller";
import { skin } from "#platform/view/skin";
import { byName, homeLinks, homeTitle, musicButton, waysOn, waysOut } from "../screens/homeParts";
import { air, country } from "../screens/path";

/** The world is five panoramas wide. */
export const PANORAMA = { width: 1334, height: 750, count: 5 };

/** Where the first topic stands, and how far it is to the next. */
const FIRST = 330;
const STEP = 460;

/** The road climbs to one topic and falls to the next. */
const road = (x: number) => 462 - 30 * Math.cos((Math.PI * (x - FIRST)) / STEP);

export const MainPageSkin = skin(() => {
  air("meadow");
  image("home_sun_png", { pin: { right: 200, top: 14 } });
  const donghuaGroup = group({ y: 100 });
  const sky = group({}, donghuaGroup);

  // The cosine turns over with each step: the first topic stands at (330, 432), the second at
  // (790, 492), the third at 432 again.
  const entries = byName(topics, (topic, i) => {
    const x = FIRST + i * STEP;
    return part(new TopicEntry(topic), { x, y: road(x) });
  });
  // 5 * 1334 = 6670. The fourteenth topic stands at 6310; a fifteenth, at 6770, would be past the
  // end.
  const width = PANORAMA.count * PANORAMA.width;
  const scenery = group({});
  const finger = part(new Finger());
  // The finger comes last, so that no topic covers it.
  const mainGroup = group(
    { width, height: PANORAMA.height },
    ...country(width, "meadow", road),
    scenery,
    ...Object.values(entries),
    finger,
  );
  const myScroller = part(new Scroller(mainGroup, { horizontal: true }), { pin: { fill: true } });

  // The entries again, now under the names the page uses. The cast below restores the names, which
  // Object.fromEntries loses for the type.
  const buttons = Object.fromEntries(topics.map((topic) => [`${topic}Btn`, entries[topic]]));
  const { moreGroup, btn_Close, Img_Finger } = waysOut();
  Img_Finger.visible = false;
  return {
    sky,
    donghuaGroup,
    myScroller,
    mainGroup,
    scenery,
    ...(buttons as Record<`${Topic}Btn`, TopicEntry>),
    finger,
    moreGroup,
    btn_Close,
    logo: homeTitle("英语乐园", "orange"),
    soundBgBtn: musicButton(),
    ...waysOn("letterBtn", "pyBtn", "testGroup"),
    ...homeLinks("popYhxyBtn", "popYszcBtn", "btn_Market"),
  };
});

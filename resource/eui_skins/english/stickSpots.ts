/*
 * Says where a topic's words stand in its scenes, and turns that into coordinates and scene names.
 * The table goes from topic to a list of scenes to one spot per word; spotsOf picks the scene, and
 * middleOf then converts a spot from it. The apple's [180, 385, 140] becomes x 180 and y 385 -
 * 61.6 = 323.4. A word belongs to its scene and can recur elsewhere with another spot, as the
 * turtle does in farm and ocean. Keys are case-sensitive: fruit has orange, colors has Orange. The
 * level must be an index that the topic's list really has.
 */
import type { Topic } from "#english/topics";

/** Where a word's picture stands in a scene of 1334 x 750: its middle, the line that it stands on, its size. */
export type Spot = readonly [x: number, foot: number, size: number];

/** A word's picture leaves a margin below its feet. */
export const middleOf = ([x, foot, size]: Spot) => ({ x, y: foot - 0.44 * size });

/** The scenes, level by level. Their trees, shelves and ponds are drawn to these spots: see art/pictures/stick. */
export const stickSpots = {
  fruit: [
    {
      apple: [180, 385, 140],
      banana: [550, 425, 160],
      strawberry: [210, 695, 135],
      watermelon: [550, 610, 160],
      pear: [1150, 385, 145],
      mango: [785, 425, 150],
      coconut: [785, 610, 160],
    },
    {
      cherry: [145, 420, 140],
      peach: [405, 365, 135],
      grape: [670, 400, 145],
      lemon: [465, 665, 145],
      orange: [935, 365, 135],
      grapefruit: [855, 660, 150],
      pineapple: [660, 655, 165],
      plum: [1195, 410, 130],
    },
  ],
  animal: [
    {
      zebra: [470, 490, 180],
      tiger: [450, 715, 190],
      fox: [150, 700, 145],
      giraffe: [1060, 480, 250],
      elephant: [750, 480, 220],
      squirrel: [255, 400, 125],
      kangaroo: [930, 715, 170],
    },
    {
      penguin: [190, 670, 150],
      gorilla: [395, 450, 170],
      panda: [140, 470, 170],
      bear: [1180, 480, 170],
      wolf: [915, 460, 165],
      deer: [930, 705, 185],
      hippo: [570, 705, 200],
      lion: [660, 385, 180],
    },
    {
      camel: [200, 440, 200],
      crocodile: [550, 715, 165],
      leopard: [810, 450, 185],
      monkey: [1085, 350, 140],
      ostrich: [510, 480, 185],
      peacock: [170, 700, 185],
      rhinoceros: [940, 715, 200],
    },
  ],
  numbers: [
    {
      one: [385, 440, 175],
      two: [580, 440, 175],
      three: [775, 440, 175],
      four: [970, 440, 175],
      five: [1165, 440, 175],
    },
    {
      six: [160, 490, 160],
      seven: [410, 375, 160],
      eight: [660, 500, 160],
      nine: [910, 375, 160],
      ten: [1170, 400, 160],
    },
  ],
  colors: [
    {
      black: [230, 500, 160],
      yellow: [400, 335, 160],
      green: [565, 470, 150],
      purple: [740, 330, 140],
      pink: [900, 470, 155],
      gray: [1090, 365, 155],
    },
    {
      red: [220, 440, 165],
      white: [440, 360, 175],
      blue: [660, 430, 165],
      Orange: [880, 350, 160],
      brown: [1080, 460, 160],
    },
  ],
  food: [
    {
      bread: [410, 345, 160],
      cake: [667, 335, 170],
      hamburger: [270, 580, 170],
      cola: [490, 580, 170],
      "ice cream": [925, 340, 165],
      sandwich: [715, 585, 170],
      salad: [960, 585, 180],
    },
    {
      carrot: [500, 690, 140],
      milk: [180, 330, 135],
      meat: [1130, 430, 160],
      rice: [880, 425, 160],
      potato: [700, 690, 130],
      soup: [600, 410, 170],
      corn: [900, 690, 140],
      pudding: [180, 530, 150],
    },
    {
      sushi: [400, 490, 145],
      noodles: [640, 480, 165],
      chocolate: [250, 680, 135],
      juice: [880, 480, 150],
      "chicken wing": [490, 690, 150],
      drumstick: [730, 685, 150],
      cookie: [970, 680, 130],
    },
  ],
  family: [
    {
      father: [850, 490, 215],
      mother: [1080, 485, 215],
      grandfather: [480, 490, 215],
      grandmother: [245, 485, 215],
      uncle: [950, 725, 215],
      aunt: [140, 725, 215],
      brother: [430, 705, 200],
      sister: [680, 705, 200],
    },
  ],
  ocean: [
    {
      fish: [670, 320, 150],
      shark: [1010, 390, 220],
      whale: [320, 400, 250],
      crab: [370, 700, 160],
      starfish: [940, 660, 150],
      squid: [650, 550, 175],
    },
    {
      turtle: [920, 540, 175],
      jellyfish: [450, 555, 160],
      octopus: [190, 705, 170],
      dolphin: [660, 315, 190],
      "sea lion": [240, 305, 180],
      seal: [1080, 310, 170],
      shrimp: [690, 690, 135],
    },
  ],
  professions: [
    {
      teacher: [150, 500, 190],
      policeman: [1165, 500, 190],
      doctor: [430, 500, 190],
      fireman: [895, 500, 190],
      nurse: [625, 500, 190],
      soldier: [940, 725, 195],
      driver: [570, 720, 190],
      athlete: [190, 720, 195],
    },
    {
      workman: [145, 500, 190],
      chef: [420, 500, 190],
      dancer: [905, 480, 185],
      journalist: [940, 725, 195],
      singer: [705, 480, 185],
      "traffic police": [570, 715, 195],
      pilot: [1185, 500, 190],
      farmer: [190, 720, 195],
    },
  ],
  farm: [
    {
      cat: [730, 400, 140],
      bull: [480, 510, 210],
      chicken: [930, 385, 145],
      dog: [270, 705, 160],
      duck: [775, 670, 145],
      bird: [1125, 390, 115],
      rabbit: [520, 715, 135],
      frog: [985, 675, 125],
    },
    {
      pig: [780, 495, 185],
      sheep: [500, 480, 180],
      turtle: [460, 700, 155],
      horse: [200, 480, 220],
      mouse: [1020, 420, 125],
      ant: [980, 665, 120],
      snail: [730, 660, 125],
      swan: [190, 680, 170],
    },
  ],
  traffic: [
    {
      car: [150, 625, 190],
      scooter: [590, 630, 160],
      airplane: [980, 345, 185],
      ship: [500, 440, 210],
      bicycle: [370, 735, 160],
      bus: [880, 615, 220],
    },
    {
      train: [260, 365, 190],
      subway: [430, 735, 165],
      "space shuttle": [1120, 345, 175],
      sailboat: [720, 460, 195],
      motorcycle: [970, 550, 175],
    },
  ],
  sports: [
    {
      basketball: [270, 370, 125],
      soccer: [160, 700, 190],
      "ping-pong": [440, 630, 145],
      tennis: [715, 670, 160],
      golf: [1140, 485, 200],
      badminton: [545, 335, 135],
      baseball: [985, 695, 160],
      football: [860, 335, 135],
    },
    {
      boxing: [950, 455, 130],
      fencing: [860, 705, 190],
      "high jump": [440, 490, 185],
      swimming: [430, 712, 170],
      running: [170, 490, 175],
      diving: [180, 700, 190],
      hiking: [1170, 370, 170],
      "jump rope": [700, 490, 175],
    },
  ],
  body: [
    {
      nose: [1030, 562, 130],
      mouth: [885, 702, 130],
      tooth: [345, 702, 130],
      hair: [320, 242, 130],
      eyes: [180, 582, 130],
      forehead: [935, 242, 130],
      ear: [1105, 362, 130],
      eyebrow: [160, 377, 130],
    },
    {
      arm: [1020, 300, 150],
      knee: [1000, 520, 150],
      leg: [320, 660, 160],
      hand: [310, 290, 145],
      tummy: [150, 480, 160],
      foot: [850, 700, 140],
    },
  ],
  home: [
    {
      chair: [425, 700, 195],
      table: [662, 710, 235],
      door: [140, 484, 280],
      window: [600, 345, 200],
      sofa: [935, 540, 270],
    },
    {
      computer: [235, 410, 200],
      lamp: [455, 410, 170],
      "coffee table": [720, 690, 220],
      TV: [1030, 415, 220],
    },
  ],
  park: [
    {
      "pirate ship": [230, 480, 240],
      "Ferris wheel": [667, 450, 270],
      "roller coaster": [1090, 480, 240],
      slide: [400, 710, 195],
      swing: [920, 710, 195],
    },
    {
      "merry-go-round": [667, 520, 260],
      seesaw: [370, 715, 195],
      "pirate ship": [960, 715, 210],
      "Ferris wheel": [230, 450, 255],
      "roller coaster": [1100, 460, 240],
    },
  ],
} as const satisfies Record<Topic, readonly Record<string, Spot>[]>;

/** The spots of one scene, by word. */
export const spotsOf = (topic: Topic, level: number): Record<string, Spot> => stickSpots[topic][level]!;

/**
 * Counts scenes from one, while the table counts them from zero: fruit at level 0 gives
 * fruitStick1, and at level 1 fruitStick2. Pass the same level here as to spotsOf; adding one
 * beforehand would pair the spots of one scene with the name of the next. The topic is a plain
 * string and nothing is looked up, so a level past the end of the list still yields a name: family
 * has a single scene, yet level 1 gives familyStick2. The topic's spelling goes into the name
 * unchanged, so renaming a topic also renames its scenes.
 */
export const sceneName = (topic: string, level: number) => `${topic}Stick${level + 1}`;

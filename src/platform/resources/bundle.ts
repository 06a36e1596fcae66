/** What the asset tools write and the resource manager reads: all but the pixels and the recordings. */
export interface ResourceConfig {
  bundles: Bundle[];
  groups: Record<string, Group>;
  /** Sound names (keys less "_mp3") whose file is called otherwise: signs, and names that differ in case only. */
  soundFiles: Record<string, string>;
  /** Sounds that a course has of its own, under its code: "py_click" is heard for "click" in the pinyin course. */
  courseSounds: string[];
}

/** What is fetched ahead under one name. A file is fetched once, however many groups hold it. */
export interface Group {
  files: string[];
  /** Keys of the sounds to have at once, such as "click_mp3". */
  sounds: string[];
}

/** Pictures that are shown together, and the figures and clips that are made of them. */
export interface Bundle {
  images: BundleImage[];
  figures?: Record<string, FigureData>;
  clips?: Record<string, ClipData>;
}

export interface BundleImage {
  /** In assets/pack/. */
  file: string;
  width: number;
  height: number;
  /** Pixels for one unit of the stage. */
  density: number;
  frames: Record<string, Frame>;
}

/** x, y, width, height in the image's pixels; then, where empty edges were cut, left, top, full width and height. */
export type Frame =
  | [x: number, y: number, w: number, h: number]
  | [x: number, y: number, w: number, h: number, left: number, top: number, fullW: number, fullH: number];

/** An animated figure. Its origin is the middle of its feet, unless `above` says otherwise; y grows downwards. */
export interface FigureData {
  width: number;
  height: number;
  /** How much of the height lies above the origin: 0.5 for what is placed by its middle. */
  above?: number;
  /** From back to front. */
  slots: SlotData[];
  motions: Record<string, MotionData>;
  /** Played when no motion is named. */
  motion: string;
}

export interface SlotData {
  name: string;
  /** Picture key, or none for a joint that only carries others. */
  picture?: string;
  parent?: string;
  /** Where the pivot stands in the parent (or in the figure), in units. */
  x: number;
  y: number;
  /** The pivot inside the picture, 0 to 1; its centre when absent. */
  anchor?: [number, number];
  /** Width at which the picture is shown; its natural one when absent. */
  width?: number;
  rotation?: number;
  scale?: number;
  alpha?: number;
  /** Mirrored left to right. */
  flip?: boolean;
}

export type TrackProperty = "x" | "y" | "rotation" | "scaleX" | "scaleY" | "alpha";

export interface MotionData {
  /** Milliseconds. */
  duration: number;
  /** How often it plays when the caller doesn't say; 0 for ever. */
  times: number;
  /** Slot name to property to keys [time, offset from the slot's rest]; scales are factors, alpha is itself. */
  tracks: Record<string, Partial<Record<TrackProperty, [time: number, value: number][]>>>;
}

/** A frame animation. */
export interface ClipData {
  frameRate: number;
  /** Picture keys, all of one size; a frame may be shown more than once. */
  frames: string[];
  /** Each frame is drawn over those before it, as a line that grows. */
  adds?: boolean;
  /** How much larger than its pictures the clip is. */
  scale?: number;
  /** Named runs: first and last frame, counted from 1. */
  labels?: Record<string, [first: number, last: number]>;
}

/*
 * Builds a speaking page with two alternative upper areas, a lesson with a word plate and a quiz,
 * and a shared row of voice controls below. The lesson and the voice controls start hidden, and
 * the quiz does not. The groups for pictures and cards are created empty, to be filled by the
 * page's user.
 */
import { Finger } from "#english/pieces/Finger";
import { group, image, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { roundButton, scene } from "../kit";
import { backdrop, heartsHead, wordPlate } from "./frame";

export const CARD = { size: 300, pitch: 360 };

/** One picture to speak of, or three to choose from, above the child's own voice. */
export const VoiceSkin = skin(() => {
  const back = backdrop();
  const hidden = { visible: false };
  const plate = wordPlate({ x: 667, y: 84, most: 820 });
  const recordObj = group({ x: 667, y: 305 });
  const lesson = group(hidden, plate, recordObj);
  const quiz = group({ x: 667, y: 305 });

  // The two round buttons and the speaking sign share this place, so showing more than one of them
  // at once would stack them.
  const below = { x: 667, y: 600, ...hidden };
  const recordBtn = roundButton("blue", "voice_horn_png", { ...below, size: 180 });
  const playWxSoundBtn = roundButton("violet", "ownVoice_png", { ...below, size: 180 });
  const wxmc = group({ x: 507, y: 436, ...hidden });
  // Takes no touches, so whatever lies beneath this group can still be pressed.
  wxmc.eventMode = "none";
  const laba = (x: number) => group({ x }, image("voice_speaker_png", { fit: 120, center: true }));
  const [laba1, laba2] = [laba(-190), laba(190)];
  const speaking = group(below, laba1, image("ownVoice_png", { fit: 190, center: true }), laba2);
  // The x has to follow the spread, or the shared 667 would win and put this button on top of the
  // others.
  const nextWord = roundButton("green", "play_icon_png", { ...below, x: 960, size: 140 });
  const finger = part(new Finger());
  const voice = { recordBtn, playWxSoundBtn, wxmc, speaking, nextWord, finger };
  // The order of the keys in voice is also the order of depth, which leaves the finger in front.
  const board = scene(lesson, quiz, ...Object.values(voice));
  return { ...back, board, lesson, plate, recordObj, quiz, ...voice, laba1, laba2, ...heartsHead(225) };
});

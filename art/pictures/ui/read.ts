import { type Drawing, drawing, icon, line } from "../drawing";

/** What the child speaks into, and the child speaking. Keys come without "_png". */
export const groups = ["game_read"];

export const readThings: Record<string, string | Drawing> = {
  microphone: "studio-microphone",
  ownVoice: drawing(
    250,
    200,
    icon("child", 0, 0, 200),
    ...[0, 1, 2].map((i) =>
      line(`M${196 + 18 * i} ${112 - 12 * i}q${10 + 4 * i} ${18 + 6 * i} 0 ${36 + 12 * i}`, "#fff", 11),
    ),
  ),
};

/** The horn that the child speaks into, and the loudspeakers of its own voice. Keys come without "_png". */
export const groups = [];

export const voiceThings = { voice_horn: "megaphone", voice_speaker: "speaker-high-volume" };

/** The names of the sounds that were asked for, in order. */
export const heard: string[] = [];

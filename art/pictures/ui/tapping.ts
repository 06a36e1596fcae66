/** Keys come without "_png". */
export const groups = ["game_hamster"];

export const whackThings: Record<string, string> = { dishu: "hamster" };

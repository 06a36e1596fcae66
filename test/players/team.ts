/** Plays a game with its fingers: one move at a time, right or wrong, whenever the game may be waiting for one. */
export type Player<Game> = (game: Game, right: boolean) => void;

/** Players by the name of their screen; each file beside this one exports a team. */
export const team = (players: Record<string, Player<never>>) => players as Record<string, Player<unknown>>;

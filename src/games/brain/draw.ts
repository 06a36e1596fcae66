import { chance } from "../../platform/chance";

/** A whole number from min up to, but not including, max. */
export const between = (min: number, max: number): number => min + Math.floor(chance.random() * (max - min));

export const oneOf = <T>(list: readonly T[]): T => list[between(0, list.length)]!;

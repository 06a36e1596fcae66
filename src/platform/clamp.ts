/** The value, kept between the two; where they cross, `least` holds. */
export const clamp = (value: number, least: number, most: number): number =>
  Math.max(least, Math.min(value, most));

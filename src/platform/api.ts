/*
 * Builds a request address under Config.apiUrl and hands the outcome to the callbacks, which may
 * be left out.
 */
import { Config } from "./Config";
import { get } from "./http";

export type Query = Record<string, string | number>;

/** Calls the server's API, as in `ask("feedBack", { type: 1 }, (reply) => ...)`. */
export function ask(
  call: string,
  query: Query,
  onReply?: (reply: string) => void,
  onFailure?: () => void,
): void {
  // Only the values are encoded; keys go in as written.
  const fields = Object.entries(query).map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
  get(`${Config.apiUrl}${call}.php?${fields.join("&")}`, onReply, onFailure);
}

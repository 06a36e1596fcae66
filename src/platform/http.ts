import { warnOnce } from "./log";

/** The text of a good reply. Addresses may carry an access token, so they are never logged. */
async function load(address: string): Promise<string | undefined> {
  try {
    const reply = await fetch(address);
    if (reply.ok) return await reply.text();
    warnOnce(`A request was answered with ${reply.status}.`);
  } catch {
    warnOnce("The server can't be reached.");
  }
  return undefined;
}

/** Gets an address and hands over the text of a good reply. */
export async function get(
  address: string,
  onReply?: (text: string) => void,
  onFailure?: () => void,
): Promise<void> {
  const text = await load(address);
  if (text === undefined) onFailure?.();
  else onReply?.(text);
}

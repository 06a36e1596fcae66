import { warnOnce } from "./log";

/**
 * Gets an address and hands over the text of a good reply; nothing comes of a failure. Addresses may carry an
 * access token, so they are never logged.
 */
export function get(address: string, onReply?: (text: string) => void): void {
  fetch(address)
    .then(async (reply) => {
      if (reply.ok) onReply?.(await reply.text());
      else warnOnce(`A request was answered with ${reply.status}.`);
    })
    .catch(() => warnOnce("The server can't be reached."));
}

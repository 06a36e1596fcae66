import { warnOnce } from "./log";

declare global {
  interface Window {
    /** Put into the page by the native app, or by its stand-in. */
    sendToNative?: (message: string) => void;
    /** Called by the native app. */
    sendToJS?: (message: string) => void;
  }
}

/** The native app around the page. Messages are texts, their fields joined by "|". */
export const host = {
  send(...fields: (string | number)[]): void {
    try {
      window.sendToNative?.(fields.join("|"));
    } catch (error) {
      // As with a host that doesn't answer, the app goes on.
      warnOnce(`The host has failed at "${fields[0]}": ${error}`);
    }
  },

  onMessage(hear: (head: string, ...args: string[]) => void): void {
    window.sendToJS = (message) => {
      const [head = "", ...args] = String(message).split("|");
      hear(head, ...args);
    };
  },
};

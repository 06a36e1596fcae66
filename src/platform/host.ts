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
    window.sendToNative?.(fields.join("|"));
  },

  onMessage(hear: (head: string, ...args: string[]) => void): void {
    window.sendToJS = (message) => {
      const [head = "", ...args] = String(message).split("|");
      hear(head, ...args);
    };
  },
};

import { warnOnce } from "./log";

/**
 * The page's persistent texts. Where the browser denies them (a full or blocked store) the app goes on with
 * what it remembers until it is closed.
 */
class Store {
  #memory = new Map<string, string>();

  get(key: string): string | null {
    try {
      return this.#memory.get(key) ?? localStorage.getItem(key);
    } catch {
      return null;
    }
  }

  set(key: string, value: string | number): void {
    try {
      localStorage.setItem(key, String(value));
      this.#memory.delete(key);
    } catch {
      warnOnce("The store can't be written: progress is kept until the app closes.");
      this.#memory.set(key, String(value));
    }
  }

  /** Forgets these texts, and their keys too. */
  remove(isMeant: (key: string) => boolean): void {
    for (const key of this.#memory.keys()) if (isMeant(key)) this.#memory.delete(key);
    try {
      for (const key of Object.keys(localStorage)) if (isMeant(key)) localStorage.removeItem(key);
    } catch {
      // A store that is denied has nothing to forget.
    }
  }
}

export const store = new Store();

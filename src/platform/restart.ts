import { parse } from "./json";
import { store } from "./store";

const KEY = "restart";

let carried: Record<string, object> | undefined;

/** What the run before has handed over. Only this start gets it: the next may be the user's. */
function takeOver(): Record<string, object> {
  const text = store.get(KEY);
  if (text) store.set(KEY, "");
  return parse(text ?? "") ?? {};
}

/** Lets a record outlast a restart that the app makes by itself; after one, it is filled as it was. */
export function carryOver<T extends object>(name: string, record: T): T {
  carried ??= takeOver();
  carried[name] = Object.assign(record, carried[name]);
  return record;
}

export function restart(): void {
  store.set(KEY, JSON.stringify(carried));
  // A reload makes some browsers ask anew for the scripts, too. An address with a hash would load nothing.
  location.replace(location.href.replace(/#.*/, ""));
}

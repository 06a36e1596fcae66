import type { OpenParam } from "#core/Panel";
import { type ScreenName, screens } from "#core/screens";

/** Stands for a screen that the one under test leads to, and notes what it was opened with. */
export class Elsewhere {
  pageFrom = "";
  IsShow = false;
  opened: OpenParam[] = [];

  open(param?: OpenParam): void {
    this.IsShow = true;
    this.opened.push(param);
  }

  close(): void {
    this.IsShow = false;
  }
}

/** Puts such screens in the places of the real ones. */
export function standIns<Name extends ScreenName>(...names: Name[]): Record<Name, Elsewhere> {
  const all = Object.fromEntries(names.map((name) => [name, new Elsewhere()])) as Record<Name, Elsewhere>;
  screens.register(Object.fromEntries(names.map((name) => [name, { Ins: all[name] }])));
  return all;
}

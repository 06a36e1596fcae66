const said = new Set<string>();

/** Says a thing that went wrong once, so that the console stays readable. */
export function warnOnce(text: string): void {
  if (said.has(text)) return;
  said.add(text);
  console.warn(text);
}

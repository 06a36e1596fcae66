const singles = new WeakMap<object, object>();

/** The one instance of a class, made when it is first asked for. */
export function single<T extends object>(type: new () => T): T {
  const known = singles.get(type) as T | undefined;
  if (known) return known;
  const made = new type();
  singles.set(type, made);
  return made;
}

/** The next one who asks gets a new one. */
export function forget(made: object): void {
  singles.delete(made.constructor);
}

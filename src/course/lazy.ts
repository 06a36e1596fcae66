/** A record whose values are made when they are first read. */
export function lazy<V>(makers: Record<string, () => V>): Record<string, V> {
  const record: Record<string, V> = {};
  for (const [key, make] of Object.entries(makers)) {
    Object.defineProperty(record, key, {
      enumerable: true,
      configurable: true,
      get() {
        const value = make();
        Object.defineProperty(record, key, { value });
        return value;
      },
    });
  }
  return record;
}

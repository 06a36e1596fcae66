/**
 * Reads the address's parameters once, at loading; a missing zi becomes an empty string, while the
 * others become null.
 */
const query = new URLSearchParams(location.search);

export const zi = query.get("zi") ?? "";
export const type = query.get("type");
export const action = query.get("action");

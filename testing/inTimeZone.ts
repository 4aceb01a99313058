declare global {
  /** Without a zone, the machine's own. */
  var setTimeZone: (zone?: string) => void;
}

/** Days, months and years begin there while it runs. */
export function inTimeZone<Result>(zone: string, run: () => Result): Result {
  setTimeZone(zone);
  try {
    return run();
  } finally {
    setTimeZone();
  }
}

/** Of text keys from the most specific to the most general, the first that the tables have. */
export const firstExistingKey = (keys: readonly string[], exists: (key: string) => boolean) =>
  keys.find((key) => exists(key));

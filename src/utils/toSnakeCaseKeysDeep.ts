/** Words end before a capital that follows a small letter, and before the last of several capitals. */
const toSnakeCase = (key: string): string =>
  key
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .replace(/([A-Z])([A-Z][a-z])/g, '$1 $2')
    .split(/[^a-zA-Z0-9]+/)
    .filter(Boolean)
    .join('_')
    .toLowerCase();

/** For records that the backend keeps as they are; a list comes back as a record by position. */
export const toSnakeCaseKeysDeep = (record: object): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(record).map(([key, value]) => [
      toSnakeCase(key),
      typeof value === 'object' && value !== null ? toSnakeCaseKeysDeep(value) : value,
    ]),
  );

/** Words end before a capital that follows a small letter, and before the last of several capitals. */
const toSnakeCase = (key: string): string =>
  key
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .replace(/([A-Z])([A-Z][a-z])/g, '$1 $2')
    .split(/[^a-zA-Z0-9]+/)
    .filter(Boolean)
    .join('_')
    .toLowerCase();

const convertKeys = (record: object, keepsLists: boolean): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(record).map(([key, value]) => {
      const isKept = typeof value !== 'object' || !value || (keepsLists && Array.isArray(value));
      return [toSnakeCase(key), isKept ? value : convertKeys(value, keepsLists)];
    }),
  );

/** For records that the backend keeps as they are; a list comes back as a record by position. */
export const toSnakeCaseKeysDeep = (record: object) => convertKeys(record, false);

/** Lists stay as they are, with all that they hold. */
export const toSnakeCaseKeys = (record: object) => convertKeys(record, true);

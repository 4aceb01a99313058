/** The futures venue still calls a few assets by their first names. */
const COMMON_NAMES: Record<string, string> = { XBT: 'BTC' };

const BACKEND_NAMES = Object.fromEntries(
  Object.entries(COMMON_NAMES).map(([backendName, commonName]) => [commonName, backendName]),
);

const translate =
  (names: Record<string, string>) =>
  <Name extends string | undefined>(name: Name): Name =>
    (name === undefined || !Object.hasOwn(names, name) ? name : names[name]) as Name;

/** The name that customers know, also when the backend uses another one. */
export const getCommonAssetName = translate(COMMON_NAMES);
export const getInverseCommonAssetName = translate(BACKEND_NAMES);

/** Requests ask for the new names; only the symbols of futures contracts still hold an old one. */
const OLD_NAMES: Record<string, string> = { XBT: 'BTC' };

/** The name that customers know. */
export const getCommonAssetName = <Name extends string | undefined>(name: Name): Name =>
  (name !== undefined && Object.hasOwn(OLD_NAMES, name) ? OLD_NAMES[name] : name) as Name;

export const getCommonPairName = (pair: string): string =>
  pair.split('/').map(getCommonAssetName).join('/');

/** The name that requests carry: the backend takes the common one. */
export const getInverseCommonAssetName = (name: string): string => name;

/** Requests ask for the new names; only the symbols of futures contracts still hold an old one. */
const OLD_NAMES: Record<string, string> = { XBT: 'BTC' };

/** The name that customers know. */
export const getCommonAssetName = <Name extends string | undefined>(name: Name): Name =>
  (name !== undefined && Object.hasOwn(OLD_NAMES, name) ? OLD_NAMES[name] : name) as Name;

export const getCommonPairName = (pair: string): string =>
  pair.split('/').map(getCommonAssetName).join('/');

/** The name that requests carry: the backend takes the common one. */
export const getInverseCommonAssetName = (name: string): string => name;

/**
 * A list by codes alone. Where a coin and a share have the same one, it stands for the coin; who
 * may mean the share looks at its class too.
 */
export function keyByCode<Item extends { asset_class?: string }>(
  items: readonly Item[],
  codeOf: (item: Item) => string,
): Record<string, Item> {
  const byCode = new Map<string, Item>();
  for (const item of items) {
    const known = byCode.get(codeOf(item));
    if (!known || (item.asset_class ?? 'currency') === 'currency') byCode.set(codeOf(item), item);
  }
  return Object.fromEntries(byCode);
}

/** One code can stand under two classes, so an asset is named by both. */
export interface AssetReference {
  asset: string;
  asset_class: string;
  subclass?: string;
}

/** A figure says nothing without what it is of, so the two are handed on and kept as one. */
export interface AssetAmount extends AssetReference {
  /** Decimal text. */
  amount: string;
}

const ASSET_CLASSES = ['currency', 'equity', 'tokenized_asset', 'bundle'] as const;
export type AssetClass = (typeof ASSET_CLASSES)[number];

/** A backend that is newer than the app may name others. */
export const isAssetClass = (value: string | undefined): value is AssetClass =>
  ASSET_CLASSES.some((known) => known === value);

export const getAssetKey = ({ asset, asset_class }: AssetReference): string =>
  `${asset_class}:${asset}`;

/** Values by asset reference, in the order given. Of two for one asset the later counts. */
export class AssetMap<Value> {
  private readonly byKey: ReadonlyMap<string, readonly [AssetReference, Value]>;

  constructor(entries: readonly (readonly [AssetReference, Value])[]) {
    this.byKey = new Map(entries.map((entry) => [getAssetKey(entry[0]), entry]));
  }

  get(reference: AssetReference): Value | undefined {
    return this.byKey.get(getAssetKey(reference))?.[1];
  }

  keys(): AssetReference[] {
    return [...this.byKey.values()].map(([reference]) => reference);
  }

  values(): Value[] {
    return [...this.byKey.values()].map(([, value]) => value);
  }
}

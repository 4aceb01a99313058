import { currencyNamesByLocale } from './currencyNames';

export interface AssetDescriptor {
  asset: string;
  asset_class?: string;
}

/** An asset by its name alone, or with the class that tells it from a namesake. */
export type FormattableAsset = string | AssetDescriptor;

/** How many places amounts of an asset have, depending on what they are for. */
export interface AssetDecimals {
  decimals?: number;
  display_decimals?: number;
  funding_decimals?: number;
  rate_decimals?: number;
}

type MaybeReference = FormattableAsset | null | undefined;

export const isAsset = (reference: MaybeReference): reference is AssetDescriptor =>
  typeof reference === 'object' && reference !== null;

/** A descriptor without a class is one of a currency. */
const classOf = ({ asset_class = 'currency' }: AssetDescriptor) => asset_class;

export const isCurrency = (reference: MaybeReference): reference is AssetDescriptor =>
  isAsset(reference) && classOf(reference) === 'currency';
export const isEquity = (reference: MaybeReference): reference is AssetDescriptor =>
  isAsset(reference) && classOf(reference) === 'equity';

export const nameOf = (reference: FormattableAsset): string =>
  isAsset(reference) ? reference.asset : reference;

export const isFiat = (reference: FormattableAsset): boolean =>
  Object.hasOwn(currencyNamesByLocale['en-US'] ?? {}, nameOf(reference)) &&
  (!isAsset(reference) || isCurrency(reference));

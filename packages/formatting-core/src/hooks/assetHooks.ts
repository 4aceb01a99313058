import type { AssetInfo, PtlAsset } from '@frontend/zweb-internal-handlers';
import { weakMapMemoize } from '@reduxjs/toolkit';
import {
  type AssetFormatter,
  type AssetFormatterOptions,
  createAssetFormatter,
  createPtlAssetFormatter,
  type FormattableAsset,
  type FormattableValue,
  getCommonAssetName,
  getPricePlaces,
  isAsset,
  isCurrency,
  isEquity,
  nameOf,
} from '../core';
import { byValue } from './byValue';
import { useAssets, usePtlAssets } from './queries';
import { useFormattingSettings } from './settings';

/** Stands in place of an asset for the currency in which the app shows values. */
export const QUOTE_ASSET = Symbol('quote asset');

type MaybeAsset = FormattableAsset | null | undefined;
export type FormattedAssetReference = MaybeAsset | typeof QUOTE_ASSET;

export function useAssetForFormatting(asset: MaybeAsset): AssetInfo | undefined {
  const { assets } = useAssets();
  const isKnownClass = typeof asset === 'string' || isCurrency(asset);
  return isKnownClass ? assets[getCommonAssetName(nameOf(asset))] : undefined;
}

export function usePtlAssetForFormatting(asset: MaybeAsset): PtlAsset | undefined {
  const { assets } = usePtlAssets();
  return asset && !isEquity(asset) ? assets[getCommonAssetName(nameOf(asset))] : undefined;
}

/** The asset meant by a reference, which keeps its identity while it names the same one. */
function useFormattedAssetReference(reference: FormattedAssetReference): MaybeAsset {
  const { displayCurrency } = useFormattingSettings();
  const asset = reference === QUOTE_ASSET ? displayCurrency : reference;
  return byValue(isAsset(asset) ? { asset: asset.asset, asset_class: asset.asset_class } : asset);
}

type CreateFormatter<Info> = (
  asset: MaybeAsset,
  info: Info | undefined,
  numberFormat: string,
  options: AssetFormatterOptions,
) => AssetFormatter;

/** The rows of a list show few assets in turns, and share their formatters. */
const createSharedFormatter = weakMapMemoize(createAssetFormatter);
const createSharedPtlFormatter = weakMapMemoize(createPtlAssetFormatter);

const createHidingFormatter = weakMapMemoize(
  (format: AssetFormatter): AssetFormatter =>
    Object.assign((value: FormattableValue) => format.obscure(value), {
      toParts: (value: FormattableValue) => [
        { type: 'literal' as const, value: format.obscure(value) },
      ],
      asset: format.asset,
      obscure: format.obscure,
    }),
);

export interface OwnAssetFormatterOptions extends AssetFormatterOptions {
  /** What the customer has, earned or traded: it is masked while they hide their balances. */
  isOwn?: boolean;
}

function useFormatter<Info>(
  create: CreateFormatter<Info>,
  asset: MaybeAsset,
  info: Info | undefined,
  { isOwn = false, ...options }: OwnAssetFormatterOptions,
): AssetFormatter {
  const { numberFormat, defaultObscureMask, hidesOwnAmounts } = useFormattingSettings();
  const obscureMask = options.obscureMask ?? defaultObscureMask;
  const format = create(asset, info, numberFormat, byValue({ ...options, obscureMask }));
  return isOwn && hidesOwnAmounts ? createHidingFormatter(format) : format;
}

/** The same for an own amount that comes written, or that no formatter here can write. */
export function useOwnText() {
  const { hidesOwnAmounts, defaultObscureMask } = useFormattingSettings();
  return (text: string): string => (hidesOwnAmounts ? defaultObscureMask : text);
}

export function useAssetFormatter(
  reference: FormattedAssetReference = QUOTE_ASSET,
  options?: OwnAssetFormatterOptions,
): AssetFormatter {
  const { language } = useFormattingSettings();
  const asset = useFormattedAssetReference(reference);
  return useFormatter(createSharedFormatter, asset, useAssetForFormatting(asset), {
    ...options,
    language: options?.language ?? language,
  });
}

/** A minimum is never told as less than is accepted, nor a maximum as more. */
export const useLimitFormatters = (
  reference: FormattedAssetReference,
  options?: OwnAssetFormatterOptions,
) => ({
  formatMinimum: useAssetFormatter(reference, { ...options, rounding: 'up' }),
  formatMaximum: useAssetFormatter(reference, { ...options, rounding: 'down' }),
});

export interface PriceFormatterOptions extends Omit<OwnAssetFormatterOptions, 'decimals'> {
  /** For a live price, an axis or a column: all get the places that a price of this size needs. */
  like?: number | undefined;
  /** Of what is priced. */
  subclass?: string | undefined;
}

/**
 * For whatever one unit costs, in any currency: $0.11557 and ¥18.34 stay what they are, where a
 * formatter of amounts would tell $0.12 and ¥18.
 */
export function usePriceFormatter(
  reference: FormattedAssetReference,
  { like, subclass, ...options }: PriceFormatterOptions = {},
): AssetFormatter {
  const asset = useFormattedAssetReference(reference);
  const info = useAssetForFormatting(asset);
  const decimals = like === undefined ? 'price' : getPricePlaces(like, asset ?? '', info, subclass);
  return useAssetFormatter(reference, { ...options, decimals });
}

export function usePtlAssetFormatter(
  reference: FormattedAssetReference = QUOTE_ASSET,
  options?: OwnAssetFormatterOptions,
): AssetFormatter {
  const { language } = useFormattingSettings();
  const asset = useFormattedAssetReference(reference);
  return useFormatter(createSharedPtlFormatter, asset, usePtlAssetForFormatting(asset), {
    ...options,
    language: language || options?.language,
  });
}

export const useQuoteAssetFormatter = (options?: OwnAssetFormatterOptions) =>
  useAssetFormatter(QUOTE_ASSET, options);

export const useQuotePtlAssetFormatter = (options?: OwnAssetFormatterOptions) =>
  usePtlAssetFormatter(QUOTE_ASSET, options);

export interface FormattedAssetOptions extends OwnAssetFormatterOptions {
  /** Shows the mask in place of the amount. */
  obscure?: boolean;
}

export function useFormattedAsset(
  value: FormattableValue,
  asset: FormattedAssetReference,
  options?: FormattedAssetOptions,
): string {
  const format = useAssetFormatter(asset, options);
  return options?.obscure ? format.obscure(value) : format(value);
}

export const useFormattedPtlAsset = (
  value: FormattableValue,
  asset: FormattedAssetReference,
  options?: OwnAssetFormatterOptions,
): string => usePtlAssetFormatter(asset, options)(value);

export const useFormattedQuoteAsset = (value: FormattableValue, options?: FormattedAssetOptions) =>
  useFormattedAsset(value, QUOTE_ASSET, options);

export const useFormattedQuotePtlAsset = (
  value: FormattableValue,
  options?: OwnAssetFormatterOptions,
) => useFormattedPtlAsset(value, QUOTE_ASSET, options);

interface NumberFormatterProps {
  asset: FormattedAssetReference;
  amount: FormattableValue;
}

/** An amount as a piece of a text. */
export const NumberFormatter = ({ asset, amount }: NumberFormatterProps) =>
  useFormattedAsset(amount, asset);

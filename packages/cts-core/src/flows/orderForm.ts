/*
 * Holds what order forms share: the field names for each side, a presence check, and the change
 * between two shapes of asset reference. Checks yield lists of errors, and `fieldsInError` keeps
 * the fields whose list isn't empty.
 */
import type { AssetReference } from '@frontend/trading-utils';
import type { QuoteAsset } from '@frontend/zweb-internal-handlers';
import { RequiredValidationError, type ValidationError } from '../validationErrors';

/** Where an order and its bounds keep what belongs to each side. */
export const SIDES = {
  spend: { asset: 'spend_asset', min: 'min', max: 'max' },
  receive: { asset: 'receive_asset', min: 'min_in_receive', max: 'max_in_receive' },
} as const;

/**
 * Goes by truthiness, so an empty string counts as missing just as undefined does.
 */
export const checkPresence = (value: unknown) => (value ? [] : [new RequiredValidationError()]);

export function fieldsInError(errorsByField: Record<string, ValidationError[]>) {
  const fields = Object.entries(errorsByField).filter(([, errors]) => errors.length > 0);
  // An order without errors gives undefined rather than an empty object, so a caller can test the
  // result itself.
  return fields.length > 0 ? Object.fromEntries(fields) : undefined;
}

/** Routes and lists say `asset_class`; quotes and orders say `class`. */
export function toQuoteAsset(reference: AssetReference): QuoteAsset;
export function toQuoteAsset(reference: AssetReference | undefined): QuoteAsset | undefined;
export function toQuoteAsset(reference: AssetReference | undefined) {
  return reference && { asset: reference.asset, class: reference.asset_class };
}

export const fromQuoteAsset = (reference: QuoteAsset): AssetReference => ({
  asset: reference.asset,
  asset_class: reference.class,
});

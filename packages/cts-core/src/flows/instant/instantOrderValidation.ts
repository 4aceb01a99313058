/*
 * Checks an instant order field by field and returns the errors under each field's name, or
 * undefined when there are none. `useInstantOrderValidation` gathers the rules from queries and
 * the asset catalogue, and `validateInstantOrder` applies them without any state of its own. A
 * rule that has not loaded is skipped, so an order can pass at first and fail once its bounds or
 * the asset list arrive.
 */
import { isRestrictedAgainst, useAssetCatalogTradeMetadata } from '@frontend/asset-catalog-search';
import type { AssetReference } from '@frontend/trading-utils';
import { Decimal } from 'decimal.js';
import { findPtlAsset, type PtlAssets, useGetPtlAssets } from '../../data/getPtlAssets';
import { useGetPtlQuoteBounds } from '../../data/getPtlQuoteBounds';
import type { PtlQuoteBounds } from '../../data/getPtlQuoteLimits';
import {
  InvalidAssetPairValidationError,
  InvalidAssetValidationError,
  MaximumValidationError,
  MinimumValidationError,
  PrecisionValidationError,
  RequiredValidationError,
  type ValidationError,
  type ValidationResult,
} from '../../validationErrors';
import { checkPresence, fieldsInError, SIDES, toQuoteAsset } from '../orderForm';

export interface InstantOrder {
  funding_type?: string;
  /** The side in which the amount is written. */
  amount_asset?: 'spend' | 'receive';
  amount?: string;
  receive_asset?: AssetReference;
  spend_asset?: AssetReference;
}

/** Each is missing until it has loaded. */
interface TradeRules {
  bounds?: PtlQuoteBounds;
  ptlAssets?: PtlAssets;
  /** What the asset catalogue allows on each side. */
  decimals?: { spend?: number; receive?: number };
  areBoundsLoading?: boolean;
}

/** The keypad passes through texts such as "." on the way to an amount. */
const isAmount = (text: string) => /^(\d+\.?\d*|\.\d+)$/.test(text) && !new Decimal(text).isZero();

function checkAmount(order: InstantOrder, { bounds, decimals }: TradeRules): ValidationError[] {
  const { amount, amount_asset } = order;
  // Zero counts as missing: "0.00" and "." both give the required error, while "5." and ".5" go
  // on. The lines below can then hand the text to `Decimal`, which throws on text that is not a
  // number.
  if (!amount || !isAmount(amount)) return [new RequiredValidationError()];
  const side = amount_asset && SIDES[amount_asset];
  const entered = side && order[side.asset];
  // Without a side or its asset there is nothing to measure the amount against. Those gaps are
  // reported under their own fields, not under `amount`.
  if (!side || !entered) return [];

  const { asset, asset_class } = entered;
  const errors: ValidationError[] = [];
  // The bounds are inclusive and in the asset of the entered side: with a `max` of 500, an amount
  // of 500 passes and 500.01 fails. An amount written in the receive asset is held against
  // `max_in_receive` instead.
  if (bounds && new Decimal(amount).gt(bounds[side.max])) {
    errors.push(new MaximumValidationError(bounds[side.max], asset));
  }
  if (bounds && new Decimal(amount).lt(bounds[side.min])) {
    errors.push(new MinimumValidationError(bounds[side.min], asset));
  }
  const allowed = asset_class === 'equity' ? undefined : decimals?.[amount_asset];
  // Digits count as typed, trailing zeros included: "1.230" has three and fails a limit of 2.
  // Without a point the fraction is empty and has none.
  const [, fraction = ''] = amount.split('.');
  if (allowed && fraction.length > allowed) errors.push(new PrecisionValidationError(allowed));
  return errors;
}

function checkAsset(
  reference: AssetReference | undefined,
  other: AssetReference | undefined,
  { ptlAssets, areBoundsLoading }: TradeRules,
): ValidationError[] {
  if (!reference) return [new RequiredValidationError()];
  // Equities have rules of their own, which the instant-trade list does not hold.
  if (!ptlAssets || areBoundsLoading || reference.asset_class === 'equity') return [];
  const { asset } = reference;
  const listed = findPtlAsset(ptlAssets, asset, reference.asset_class);
  // An asset that the list doesn't hold becomes `unknown` and is refused like any other status
  // that isn't `tradable`.
  const status = listed?.status ?? 'unknown';
  if (status !== 'tradable') return [new InvalidAssetValidationError(asset, status)];
  // The pair is judged only once this side is tradable by itself. As the check runs for both
  // sides, naming one tradable crypto asset twice marks both fields.
  return other && (other.asset === asset || isRestrictedAgainst(listed, other))
    ? [new InvalidAssetPairValidationError(asset, other.asset)]
    : [];
}

export function validateInstantOrder(
  order: InstantOrder,
  rules: TradeRules,
): ValidationResult<InstantOrder> {
  return fieldsInError({
    funding_type: checkPresence(order.funding_type),
    amount_asset: checkPresence(order.amount_asset),
    amount: checkAmount(order, rules),
    receive_asset: checkAsset(order.receive_asset, order.spend_asset, rules),
    spend_asset: checkAsset(order.spend_asset, order.receive_asset, rules),
  });
}

export function useInstantOrderValidation(
  order: InstantOrder & { display_asset?: AssetReference; funding_method_id?: string },
): ValidationResult<InstantOrder> {
  const { data: ptlAssets } = useGetPtlAssets();
  // Both lookups run on every render, even without an asset, which keeps the order of hooks
  // constant.
  const decimals = {
    spend: useAssetCatalogTradeMetadata(order.spend_asset)?.decimals,
    receive: useAssetCatalogTradeMetadata(order.receive_asset)?.decimals,
  };
  const { data: bounds, isLoading } = useGetPtlQuoteBounds({
    params: {
      query: {
        spend_asset: toQuoteAsset(order.spend_asset),
        receive_asset: toQuoteAsset(order.receive_asset),
        display_asset: toQuoteAsset(order.display_asset),
        funding_type: order.funding_type,
        funding_method_id: order.funding_method_id,
      },
    },
  });
  // While the bounds load, `checkAsset` holds back its verdict on the list and the pair, but a
  // missing asset is still reported.
  return validateInstantOrder(order, { bounds, ptlAssets, decimals, areBoundsLoading: isLoading });
}

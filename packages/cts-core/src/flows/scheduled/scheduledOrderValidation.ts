import { useAssetCatalogTradeMetadata } from '@frontend/asset-catalog-search';
import type { AssetReference } from '@frontend/trading-utils';
import { findPtlAsset, type PtlAssets, useGetPtlAssets } from '../../data/getPtlAssets';
import {
  ANY_BALANCE,
  type PtlQuoteBounds,
  useGetPtlQuoteLimits,
} from '../../data/getPtlQuoteLimits';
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
import { useScheduledActionLimitDetails } from './scheduledActions';

const FALLBACK_DECIMALS = 50;

export interface ScheduledOrderForm {
  funding_type?: string;
  /** The side in which the amount is written. */
  amount_asset?: 'spend' | 'receive';
  display_asset?: AssetReference;
  amount?: string;
  spend_asset?: AssetReference;
  receive_asset?: AssetReference;
}

/** Each is missing until it has loaded. */
interface ScheduledOrderRules {
  bounds?: PtlQuoteBounds;
  ptlAssets?: PtlAssets;
  /** Of the side in which the amount is written. */
  decimals?: number;
}

type Named = Partial<AssetReference> | undefined;

export function validateAsset(
  { asset, asset_class }: Named = {},
  { asset: other, asset_class: classOfOther }: Named = {},
  ptlAssets: PtlAssets | undefined,
): ValidationError[] {
  if (!ptlAssets) return [];
  if (!asset) return [new RequiredValidationError()];
  const rules = findPtlAsset(ptlAssets, asset, asset_class);
  if (rules?.status !== 'tradable') {
    return [new InvalidAssetValidationError(asset, rules?.status ?? 'unknown')];
  }
  if (!other) return [];
  const otherClass = findPtlAsset(ptlAssets, other, classOfOther)?.asset_class ?? '';
  const isInvalid =
    asset === other ||
    rules.disabled_against?.includes(other) ||
    rules.conditional_overrides?.some(
      ({ other_asset_class, status = 'tradable', disabled_against }) =>
        other_asset_class.includes(otherClass) &&
        (status !== 'tradable' || disabled_against?.includes(other)),
    );
  return isInvalid ? [new InvalidAssetPairValidationError(asset, other)] : [];
}

const sideOf = ({ amount_asset }: ScheduledOrderForm) =>
  SIDES[amount_asset === 'spend' ? 'spend' : 'receive'];

function checkAmount(form: ScheduledOrderForm, { bounds, decimals }: ScheduledOrderRules) {
  const { amount } = form;
  if (!amount) return [new RequiredValidationError()];
  const side = sideOf(form);
  const asset = form[side.asset]?.asset;
  const allowed = (asset && decimals) || FALLBACK_DECIMALS;
  const [, fraction = ''] = amount.split('.');
  if (fraction.length > allowed) return [new PrecisionValidationError(allowed)];
  if (!asset || !bounds) return [];
  const [min, max] = [bounds[side.min], bounds[side.max]];
  // A lone decimal mark is no number yet, and must not pass for one within the bounds.
  if (!(Number(amount) >= Number(min))) return [new MinimumValidationError(min, asset)];
  return Number(amount) > Number(max) ? [new MaximumValidationError(max, asset)] : [];
}

export const validateScheduledOrder = (
  form: ScheduledOrderForm,
  rules: ScheduledOrderRules,
): ValidationResult<ScheduledOrderForm> =>
  fieldsInError({
    funding_type: checkPresence(form.funding_type),
    amount_asset: checkPresence(form.amount_asset),
    display_asset: checkPresence(form.display_asset),
    amount: checkAmount(form, rules),
    spend_asset: validateAsset(form.spend_asset, form.receive_asset, rules.ptlAssets),
    receive_asset: validateAsset(form.receive_asset, form.spend_asset, rules.ptlAssets),
  });

/** What every view that defines a scheduled order needs to know of its form. */
export function useSharedScheduledOrderProperties(
  form: ScheduledOrderForm,
  { enabled = true } = {},
) {
  const { data: ptlAssets } = useGetPtlAssets({ options: { enabled } });
  const decimals = useAssetCatalogTradeMetadata(form[sideOf(form).asset])?.decimals;
  const limits = useGetPtlQuoteLimits({
    params: {
      query: {
        spend_asset: toQuoteAsset(form.spend_asset),
        receive_asset: toQuoteAsset(form.receive_asset),
        display_asset: toQuoteAsset(form.display_asset),
        funding_type: form.funding_type,
        user_balance: ANY_BALANCE,
      },
    },
    options: { enabled },
  });
  return {
    errors: validateScheduledOrder(form, { bounds: limits.data, ptlAssets, decimals }),
    bounds: limits.data,
    limitsError: limits.error,
    isLoading: limits.isLoading,
    isOverScheduledOrderLimit: useScheduledActionLimitDetails().data.isOverScheduledOrderLimit,
  };
}

/*
 * Holds the rules for Lightning requests that a withdrawal pays: how one is named and found again,
 * what the overview shows of it, and what stops it from being paid. The time of saving lives only
 * in the saved entry's name, so the function that writes the name and the one that reads it must
 * change together. Apart from naming, which reads the clock, the functions that depend on time
 * take `now` from the caller.
 */
import type { Translate } from '@frontend/monorepo-intl-legacy';
import Decimal from 'decimal.js';
import type {
  FormatAmountFn,
  FundingMaxMinLimits,
  FundingSDKAddress,
  FundingSDKGroupedInfoItems,
} from '../../../core/types';
import { v1Helpers } from '../../../core/utils';
import {
  createSDKInfoAssetAmount,
  getAmountDisplay,
} from '../../../core/utils/infoItems/infoAssetAmount';
import { type DecodedLightningRequest, satsToBtc } from '../../../core/utils/lightningRequest';

export const LIGHTNING_REQUEST_NAME_PREFIX = 'Lightning request';
export const LIGHTNING_REQUEST_RECOVERABLE_TTL = 15 * 60_000;

export const generateLightningRequestName = () =>
  `${LIGHTNING_REQUEST_NAME_PREFIX} ${new Date().toISOString()}`;

/**
 * Without the prefix and the spaces, the ISO time remains. A name with nothing left, such as the
 * bare prefix, gives an invalid date and so undefined.
 */
export function extractDateFromLightningRequestName(name = ''): Date | undefined {
  const date = new Date(name.replace(LIGHTNING_REQUEST_NAME_PREFIX, '').trim());
  return Number.isNaN(date.getTime()) ? undefined : date;
}

export function findRecoverableLightningRequest(
  sdkAddresses: readonly FundingSDKAddress[] = [],
  now: number,
): string | undefined {
  // Entries without a date, without an address or past the limit are dropped before the sorting,
  // so a newer unusable one can't hide an older usable one.
  const recent = sdkAddresses.flatMap(({ name, models }) => {
    const date = extractDateFromLightningRequestName(
      name ?? v1Helpers.getAddressId(models.address),
    );
    const { address } = v1Helpers.getAddressInfoFields(models.address);
    const isRecent = date && now - date.getTime() < LIGHTNING_REQUEST_RECOVERABLE_TTL;
    return isRecent && address ? [{ time: date.getTime(), address }] : [];
  });
  // Sorting in place is fine here, as `flatMap` made a new array and the caller's readonly list
  // stays as it was.
  return recent.sort((one, other) => other.time - one.time)[0]?.address;
}

/** The rate is in US dollars, so `assetToShow` is either that or the asset itself. */
export function getWithdrawalLightningOverviewSDKGroupedInfoItems(
  rateSource: { models: { assetRateInUSD?: number } } | undefined,
  withdrawal: { asset: string } | undefined,
  assetToShow: string | undefined,
  decoded: DecodedLightningRequest | undefined,
  t: Translate<'Common.General.Amount' | 'Common.General.ExpiresIn'>,
  formatAmountFn: FormatAmountFn,
): FundingSDKGroupedInfoItems | undefined {
  if (!withdrawal || !decoded) return undefined;
  const display = getAmountDisplay({
    asset: withdrawal.asset,
    assetToShow,
    rateInAssetToShow: rateSource?.models.assetRateInUSD,
    formatAmountFn,
  });
  const amount = satsToBtc(decoded.num_satoshis);
  // `expiry` counts seconds since the epoch, while `Date` takes milliseconds.
  const countdownTill = new Date(new Decimal(decoded.expiry).times(1000).toNumber());
  const items = [
    { label: t('Common.General.Amount'), value: createSDKInfoAssetAmount({ ...display, amount }) },
    { label: t('Common.General.ExpiresIn'), value: { countdownTill, format: 'mm:ss' as const } },
  ];
  return [{ groupTitle: '', items }];
}

export interface RequestProblem {
  type: 'invalid' | 'expired' | 'noAmount' | 'belowMinimum' | 'aboveMaximum';
  /**
   * Set only for the two limit problems, and holds the limit that was crossed.
   */
  bound?: number;
}

/**
 * Gives only the first problem that applies, so the order matters: an expired request without an
 * amount is reported as expired.
 */
export function getRequestProblem(
  decoded: DecodedLightningRequest | undefined,
  { minAmount, maxAmount }: FundingMaxMinLimits = {},
  now: number,
): RequestProblem | undefined {
  if (!decoded) return { type: 'invalid' };
  if (decoded.expiry * 1000 <= now) return { type: 'expired' };
  const amount = satsToBtc(decoded.num_satoshis);
  // Must come before the minimum, or a request without an amount would be called too small.
  if (amount === 0) return { type: 'noAmount' };
  // Both limits are themselves allowed. A missing minimum counts as 0 and a missing maximum as the
  // amount itself, so neither can raise a problem.
  if (amount < (minAmount ?? 0)) return { type: 'belowMinimum', bound: minAmount };
  if (amount > (maxAmount ?? amount)) return { type: 'aboveMaximum', bound: maxAmount };
  return undefined;
}

/*
 * Formats a reward amount for display. `readArguments` brings the three ways of calling the hook
 * down to one asset, one amount and the options, by looking at the argument types.
 */
import { type OwnAssetFormatterOptions, useAssetFormatter } from '@frontend/formatting-core';
import { getRewardAmount, type PlanReward } from '../incentives/planReward';

type Options = OwnAssetFormatterOptions | undefined;
type Name = string | undefined;

type RewardArguments =
  | [reward?: PlanReward, options?: Options]
  | [asset: Name, amount: number, options?: Options]
  /** Expressed in the first asset, or else in the second, which is paid. */
  | [asset: Name, payoutAsset: Name, amount: number, options?: Options];

function readArguments([first, second, third, fourth]: RewardArguments) {
  if (typeof first === 'object') {
    const { asset, assetTo, amount } = getRewardAmount(first);
    return { asset: asset ?? assetTo, amount, options: second as Options };
  }
  if (typeof second === 'number') {
    return { asset: first ?? '', amount: second, options: third as Options };
  }
  // No reward was given, perhaps with options behind it: this is formatted as 0 without an asset.
  if (typeof second === 'object' || (first === undefined && second === undefined)) {
    return { asset: '', amount: 0, options: second };
  }
  // ('USD', 'BTC', 5) is shown as 5 USD, and (undefined, 'BTC', 5) as 5 BTC.
  return { asset: first || second || '', amount: Number(third ?? 0), options: fourth };
}

/** Exact, unless the options say otherwise. */
export function useRewardAmountFormatted(...args: RewardArguments): string {
  const { asset, amount, options } = readArguments(args);
  return useAssetFormatter(asset, { decimals: 'exact', ...options })(amount);
}

import type { DerivedEarnMode } from '@frontend/earn-sdk';

interface TitleFacts {
  derivedMode: DerivedEarnMode | undefined;
  asset: string;
  /** The formatted rate, where it is known. */
  apr: string | undefined;
  /** The formatted amount, in the asset and in the display currency. */
  amount: string;
  amountInDisplay: string | undefined;
  /** Formatted; there when money buys the asset first. */
  spendAmount?: string;
  isBuyAndEarn?: boolean;
  isConverting?: boolean;
  isBtcVault?: boolean;
}

const PLAIN_KEYS = {
  allocate: 'ALLOCATE',
  stake: 'STAKE',
  restake: 'RESTAKE',
  deallocate: 'DEALLOCATE',
  unstake: 'UNSTAKE',
} as const satisfies Record<DerivedEarnMode, string>;

/** The text of the title, and what is filled into it; nothing where the flow does nothing known. */
export function getReviewTitle({
  derivedMode,
  asset,
  apr,
  amount,
  amountInDisplay,
  spendAmount,
  isBuyAndEarn,
  isConverting,
  isBtcVault,
}: TitleFacts) {
  const titleOf = <Key extends string>(key: Key, values: Record<string, string>) => ({
    key: `EARN_INPUT_FLOW.REVIEW.TITLE.${key}` as const,
    values,
  });
  if (isBuyAndEarn) {
    return titleOf('BUY_AND_EARN', { amount: spendAmount ?? `${amount} ${asset}`, asset });
  }
  if (!derivedMode) return undefined;
  if (isBtcVault && amountInDisplay && derivedMode === 'allocate' && !isConverting) {
    return titleOf('BTC_HYBRID_ALLOCATE', { amount: amountInDisplay });
  }
  if (isBtcVault && amountInDisplay && derivedMode === 'deallocate') {
    return titleOf('BTC_HYBRID_DEALLOCATE', { amount: amountInDisplay });
  }
  if (derivedMode === 'deallocate' || derivedMode === 'unstake') {
    return titleOf(PLAIN_KEYS[derivedMode], { amount, asset });
  }
  if (!apr) return titleOf('WITHOUT_RATE', { amount, asset });
  const isConverted = derivedMode === 'allocate' && isConverting;
  return titleOf(isConverted ? 'CONVERT_AND_ALLOCATE' : PLAIN_KEYS[derivedMode], {
    amount,
    asset,
    apr,
  });
}

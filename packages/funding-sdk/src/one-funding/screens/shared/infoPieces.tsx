/*
 * Small pieces that funding screens share: a selector hook for grouped info items, an asset icon
 * with its amount, and a warning for amounts above a beneficiary's threshold. The components take
 * their building blocks from the context's dependency components. The warning reads beneficiary
 * and amount from the same SDK method, and a pure function compares them, so that rule can be used
 * without rendering.
 */
import { isPro, useIsDense } from '@frontend/design-system-core';
import { memo } from 'react';
import type { FundingSDKInfoItemGroupingMode } from '../../../core/constants';
import type { FundingSDKMethod, InfoItemsOptions } from '../../../core/types';
import { v1Helpers } from '../../../core/utils';
import { useFundingSDKPrivateStore, useOneFundingDepComponents } from '../../context';
import { CurrencyValueFormatted } from '../../info/CurrencyValueFormatted';
import { useTranslation } from './amountTexts';

export const useFundingSDKGroupedInfoItems = (
  mode: FundingSDKInfoItemGroupingMode,
  options?: InfoItemsOptions,
  isReactive = true,
) => useFundingSDKPrivateStore((store) => store.getSDKGroupedInfoItems, isReactive)(mode, options);

interface AssetIconWithAmountProps {
  asset: string | undefined;
  assetClass?: string;
  amount: number | string | undefined;
  isLoading?: boolean;
}

export const AssetIconWithAmount = memo(function AssetIconWithAmount({
  asset = '',
  assetClass,
  amount = 0,
  isLoading,
}: AssetIconWithAmountProps) {
  const { Layout, SDKIcon, SkeletonItem } = useOneFundingDepComponents();
  const isDense = useIsDense();
  return (
    <Layout align="center" gap={isDense ? 2 : 4}>
      <SDKIcon icon={{ type: 'Asset', asset, assetClass }} size={isDense ? 'lg' : 'xxl'} />
      {isLoading ? (
        <SkeletonItem height={30} width={100} />
      ) : (
        <CurrencyValueFormatted
          amount={amount}
          asset={asset}
          isExact
          type={isPro ? 'editorial3' : 'heading3'}
        />
      )}
    </Layout>
  );
});

type Figure = number | string;

/**
 * Absent figures become the text "undefined" and so NaN, which makes the comparison below false
 * instead of throwing.
 */
const toNumber = (figure: Figure | undefined) => Number.parseFloat(String(figure));

export function getExceedsIntendedBeneficiaryThreshold(
  beneficiary: { threshold?: Figure | { amount?: Figure } } | undefined,
  amount: Figure,
): boolean {
  // The threshold comes either bare or wrapped as `{ amount }`. `typeof null` is also 'object',
  // hence the optional chaining on the next line.
  const given = beneficiary?.threshold;
  const threshold = toNumber(typeof given === 'object' ? given?.amount : given);
  // A threshold of zero, or one that can't be read, counts as no threshold. The limit itself still
  // passes: with "1000", an amount of 1000 gives false and 1000.01 gives true.
  return Boolean(threshold) && toNumber(amount) > threshold;
}

export function IntendedBeneficiaryWarning({ sdkMethod }: { sdkMethod?: FundingSDKMethod }) {
  const { t } = useTranslation();
  const { Notification } = useOneFundingDepComponents();
  const beneficiary = sdkMethod && v1Helpers.getBeneficiary(sdkMethod.models.method);
  const amount = sdkMethod?.calculatedFees?.data?.inputAmount;
  // Without a method or calculated fees there is no amount to judge, so nothing is drawn.
  if (!amount || !getExceedsIntendedBeneficiaryThreshold(beneficiary, amount)) return null;
  return (
    <Notification text={t('OneFunding.TravelRule.IntendedBeneficiary.Warning')} tone="warning" />
  );
}

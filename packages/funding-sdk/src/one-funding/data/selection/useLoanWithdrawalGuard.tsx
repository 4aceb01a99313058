import { useFreeOfLoans } from '@frontend/consumer-loans';
import { Warning } from '@frontend/design-system-icons';
import Decimal from 'decimal.js';
import { FundingMode } from '../../../core/constants';
import type { FundingSDKMethod } from '../../../core/types';
import { commonFormatter } from '../../../core/utils';
import { useFundingSDKFormatAmountFn, useOneFundingDepComponents } from '../../context';
import { useFundingLimits } from '../fundingData/useFundingLimits';
import { useFxBaseCurrency } from '../fxRate/useFxBaseCurrency';
import { useTranslation } from './texts';

/** Says how much of the balance has to stay for the customer's loans, if any. */
export function useSecuresLoansText(sdkMethod: FundingSDKMethod | undefined) {
  const { t } = useTranslation();
  const formatAmountFn = useFundingSDKFormatAmountFn({ isOwn: true });
  const { mode, asset, assetClass: asset_class } = sdkMethod ?? {};
  const enabled = mode === FundingMode.Withdraw;
  const heldIn = useFxBaseCurrency(asset) ?? asset ?? '';
  const limits = useFundingLimits(mode, { asset, asset_class }, { enabled });
  const spendAsset = { asset: heldIn, asset_class: asset_class ?? 'currency' };
  const free = useFreeOfLoans({ spendAsset, enabled });
  const held = free !== undefined && Decimal.sub(limits.data?.limit?.balance ?? 0, free);
  if (!held || held.lte(0)) return undefined;
  const amount = formatAmountFn(
    held.toNumber(),
    heldIn,
    commonFormatter,
    'formattedAmountWithAsset',
  );
  return t('OneFunding.SecuresLoans', { amount });
}

export function useLoanWithdrawalGuard(sdkMethod: FundingSDKMethod | undefined) {
  const { Notification } = useOneFundingDepComponents();
  const text = useSecuresLoansText(sdkMethod);
  return {
    warningContent: text ? <Notification tone="warning" icon={Warning} text={text} /> : undefined,
  };
}

/*
 * Warns before a withdrawal when part of the balance has to stay for loans. useSecuresLoansText
 * compares the balance from the funding limits with the amount that is free of loans, and
 * useLoanWithdrawalGuard wraps the resulting text in a notification.
 */
import { useFreeOfLoans } from '@frontend/consumer-loans';
import { Warning } from '@frontend/design-system-icons';
import Decimal from 'decimal.js';
import { FundingMode } from '../../../core/constants';
import type { FundingSDKMethod } from '../../../core/types';
import { useOneFundingDepComponents } from '../../context';
import { useFundingLimits } from '../fundingData/useFundingLimits';
import { useFxBaseCurrency } from '../fxRate/useFxBaseCurrency';
import { useTranslation } from './texts';

/** Says that the balance, or a part of it, has to stay for the customer's loans. */
export function useSecuresLoansText(sdkMethod: FundingSDKMethod | undefined) {
  const { t } = useTranslation();
  const { mode, asset, assetClass: asset_class = 'currency' } = sdkMethod ?? {};
  // Loans are looked up under the asset's base currency where it has one, otherwise under the
  // asset itself.
  const heldIn = useFxBaseCurrency(asset) ?? asset;
  const isLeaving = mode === FundingMode.Withdraw && heldIn !== undefined;
  const spendAsset = isLeaving ? { asset: heldIn, asset_class } : undefined;
  const limits = useFundingLimits(mode, { asset, asset_class }, { enabled: isLeaving });
  const balance = new Decimal(limits.data?.limit?.balance ?? 0);
  const free = useFreeOfLoans({ spendAsset });
  // Nothing is said while the free amount is unknown or covers the whole balance. With a balance
  // of 10, a free amount of 10 gives no text, 4 gives the text about a part, and 0 the one for the
  // whole balance. Limits that haven't loaded count as a balance of 0.
  if (free === undefined || balance.lte(free)) return undefined;
  return t('OneFunding.SecuresLoans', { context: free === 0 ? 'none' : undefined });
}

export function useLoanWithdrawalGuard(sdkMethod: FundingSDKMethod | undefined) {
  const { Notification } = useOneFundingDepComponents();
  const text = useSecuresLoansText(sdkMethod);
  return {
    warningContent: text ? <Notification tone="warning" icon={Warning} text={text} /> : undefined,
  };
}

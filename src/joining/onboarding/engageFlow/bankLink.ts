/*
 * Tells whether a customer still has to link a US bank through Plaid, and runs that linking. The
 * two hooks share no state: the first looks through the banks of the funding method, the second
 * prepares the funding SDK for a deposit and only then opens Plaid.
 */
import { quoteSelector } from '@frontend/app-core';
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import {
  useFundingMethodByFlowKey,
  useInitializeAssetFundingSDKState,
} from '@frontend/funding-mobile/hooks';
import { FundingMode, fundingSDKInstantDepositHelpers, v1Helpers } from '@frontend/funding-sdk';
import { useIsMounted } from '@frontend/hooks';
import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { usePlaidLink } from '../../../trading/trade';
import { t } from './texts';

export function useShouldLinkPlaid({ isEnabled }: { isEnabled: boolean }) {
  const lookup = useFundingMethodByFlowKey('PlaidUSDeposit', { enabled: isEnabled });
  const { data: method, isFetching, refetch } = lookup;
  const shouldPlaidLinking = useMemo(() => {
    // Without a method, as while it loads, the answer is false, so nobody is asked to link too
    // early.
    if (!method || v1Helpers.isMethodV1(method)) return false;
    // No list counts as an empty one: no bank is active, so linking is due.
    const banks = fundingSDKInstantDepositHelpers.getPlaidUSBanks(method) ?? [];
    return !banks.some(({ status }) => status === 'active');
  }, [method]);
  return {
    shouldPlaidLinking,
    isFetchingPlaidUsMethod: isFetching,
    refetchPlaidUsMethod: refetch,
    initialize() {
      if (isEnabled && !isFetching.methods) void refetch.methods?.();
    },
  };
}

interface Outcomes {
  onSuccess: () => void;
  onCancel: () => void;
}

export function useOnboardingPlaidLinkBankAccount({ onSuccess, onCancel }: Outcomes) {
  const [isLoading, setIsLoading] = useState(false);
  const asset = useSelector(quoteSelector);
  const prepareFunding = useInitializeAssetFundingSDKState();
  const isMounted = useIsMounted();

  // Ends the loading state before the caller hears of the outcome, whichever it is.
  const settle = (then?: () => void) => () => {
    setIsLoading(false);
    then?.();
  };
  const { openPlaidLink } = usePlaidLink({
    onSuccess: settle(onSuccess),
    onCancel: settle(onCancel),
  });

  async function handleLinkBankAccount() {
    setIsLoading(true);
    try {
      await prepareFunding({ mode: FundingMode.Deposit, asset, sdkAsset: undefined });
    } catch {
      setIsLoading(false);
      ToastService.show({ tone: 'negative', text: t('ONBOARDING.ENGAGE.LINK_BANK.FAILED') });
      return;
    }
    // The screen may have closed during the preparation, and Plaid must not open over another one.
    if (isMounted()) openPlaidLink();
  }
  return { handleLinkBankAccount, isLoading };
}

import { useOneFundingExternal } from '@frontend/funding-mobile';
import type { EntrypointDescriptor } from '@frontend/funding-sdk';
import { useLatestCallback } from '@frontend/hooks';
import { useEffect } from 'react';
import { openRoute, useRouteParams, useStackNavigation } from '../../../base/navigation';
import type { FundingEntry } from '../fundingLinks';
import { OverlayLoader } from './OverlayLoader';

export function getDepositEntrypoint(entry: FundingEntry = {}): EntrypointDescriptor {
  const asset = entry.assetName ?? entry.asset?.asset;
  if (asset) return { type: 'depositAsset', payload: { asset } };
  return { type: entry.isDefaultFiat ? 'depositFiatAutoSelectAssetAndMethod' : 'deposit' };
}

function getWithdrawalEntrypoint(entry: FundingEntry = {}): EntrypointDescriptor {
  const ofKind = entry.isCrypto ? 'withdrawCrypto' : 'withdraw';
  return {
    type: entry.isDefaultFiat ? 'withdrawFiat' : ofKind,
    payload: { asset: entry.assetName },
  };
}

/** Leaves the stack in the very turn in which the flow opens, so that nobody can come back to it. */
export function FlowStarter({
  descriptor,
}: {
  descriptor: EntrypointDescriptor | 'withdrawPicker';
}) {
  const navigation = useStackNavigation<'FundingModal'>();
  const { startOneFunding } = useOneFundingExternal();
  const start = useLatestCallback(() => {
    if (navigation.isFocused()) navigation.goBack();
    if (descriptor === 'withdrawPicker') openRoute('Search', { variant: 'withdraw' });
    else startOneFunding(descriptor, { shouldClosePreviouslyOpened: true });
  });
  useEffect(() => {
    // The stack around it takes actions only once it has mounted too.
    const timer = setTimeout(start);
    return () => clearTimeout(timer);
  }, [start]);
  return <OverlayLoader blurType="light" />;
}

export const DeeplinkFundingView = () => (
  <FlowStarter descriptor={getDepositEntrypoint(useRouteParams<'DeeplinkFunding'>())} />
);

/** Whoever has named neither an asset nor a kind picks from what they hold. */
export function WithdrawView() {
  const entry = useRouteParams<'Withdraw'>();
  const isChosen = entry?.assetName || entry?.isDefaultFiat || entry?.isCrypto;
  return <FlowStarter descriptor={isChosen ? getWithdrawalEntrypoint(entry) : 'withdrawPicker'} />;
}

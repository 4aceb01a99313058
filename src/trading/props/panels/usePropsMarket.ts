import { useTap } from '@frontend/app-core';
import { useVisibleInterval } from '@frontend/hooks';
import {
  deriveAccountState,
  getBookSource,
  parseBaseAsset,
  useGetExternalPairs,
  useListAscendoAccounts,
} from '@frontend/props-trading';
import { type PropAccount, useGetAscendoTradingFees } from '@frontend/zweb-internal-handlers';
import { useRootNavigation } from '../../../base/navigation';
import { useAssetName } from '../../../markets/markets';

export interface PropsPanelParams {
  accountId: string;
  symbol: string;
}

/** Soon enough to see a challenge end. */
const REREAD_MS = 5000;

const isOver = (account: PropAccount) =>
  ['challenge_failed', 'challenge_passed'].includes(deriveAccountState(account));

/** What both panels know of the market that they trade. */
export function usePropsMarket({ accountId, symbol }: PropsPanelParams) {
  const navigation = useRootNavigation();
  const base = parseBaseAsset(symbol);
  const book = useTap(getBookSource(symbol));
  const pair = useGetExternalPairs({ options: { select: (pairs) => pairs.get(symbol) ?? null } });
  const fees = useGetAscendoTradingFees();
  const account = useListAscendoAccounts({
    options: {
      select: ({ data }) => data.result.find(({ account_id }) => account_id === accountId) ?? null,
    },
  });
  // Asked for by the panel itself, since the screen below it rests. An order that is under way
  // holds the panel, so that leaving is tried again.
  useVisibleInterval(async () => {
    const { data } = await account.refetch();
    if (data && isOver(data)) navigation.popTo('Props');
  }, REREAD_MS);
  return {
    base,
    name: useAssetName({ asset: base, asset_class: 'currency' }) ?? base,
    book,
    pair,
    account,
    fees,
  };
}

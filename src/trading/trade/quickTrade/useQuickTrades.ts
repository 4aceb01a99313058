import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { userHashSelector } from '@frontend/monorepo-user-account-legacy';
import { defineStoredValue } from '@frontend/storage';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import {
  getDraftKey,
  getRecentKey,
  parseDraft,
  parseRecentTrades,
  type QuickTradeDraft,
  type RecentInstantTrade,
  withRecentTrade,
} from './records';

/** The keys themselves name the customer. Until it is known who that is, nothing is written. */
function createQuickTradeStore(customer: string | undefined) {
  const draft = defineStoredValue<QuickTradeDraft | null>(getDraftKey(customer), {
    default: null,
    owner: 'device',
    schema: { parse: parseDraft },
  });
  const recent = defineStoredValue<RecentInstantTrade[]>(getRecentKey(customer), {
    default: [],
    owner: 'device',
    schema: { parse: parseRecentTrades },
  });
  return {
    getDraft: () => draft.get() ?? undefined,
    getQuickTrades: recent.get,
    updateDraft(next: QuickTradeDraft) {
      if (customer) draft.set(next);
    },
    /** For any order that has been placed: it is no longer something to go on with. */
    clearDraft: draft.reset,
    addRecentTrade(trade: RecentInstantTrade) {
      draft.reset();
      if (customer) recent.set((trades) => withRecentTrade(trades, trade));
    },
  };
}

export function useQuickTrades() {
  const customer = useSelector(userHashSelector);
  const isLoading = useSelector(isAuthenticatedSelector) && !customer;
  return { ...useMemo(() => createQuickTradeStore(customer), [customer]), isLoading };
}

import type { Effect } from '@frontend/app-core';
import { filterSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import { persistentStorage } from '@frontend/storage';
import { ignoreElements, tap } from 'rxjs';

/** What is kept of a customer's trades. The keys begin with whose they are. */
const OF_A_CUSTOMER =
  /_(quickTradeDraft2|quickTradeRecentInstantTrades2|CONVERT_PERSISTED_ASSETS)$/;

export const forgetTrades$: Effect = (action$) =>
  filterSignOutAction(action$).pipe(
    tap(() => {
      for (const key of persistentStorage.getAllKeys())
        if (OF_A_CUSTOMER.test(key)) persistentStorage.remove(key);
    }),
    ignoreElements(),
  );

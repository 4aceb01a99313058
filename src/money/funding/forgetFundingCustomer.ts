import type { Effect } from '@frontend/app-core';
import { fundingStorage } from '@frontend/funding-mobile/storage';
import {
  clearStartedExperimentsCache,
  LAST_SUCCESSFUL_DEPOSIT_AMOUNT_STORAGE_KEY,
} from '@frontend/funding-sdk';
import { filterSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import { persistentStorage, toSyncStorage } from '@frontend/storage';
import { ignoreElements, tap } from 'rxjs';

/** The SDK lives only as long as a flow, so it seldom sees a sign-out itself. */
export const forgetFundingCustomer$: Effect = (action$) =>
  filterSignOutAction(action$).pipe(
    tap(() => {
      clearStartedExperimentsCache();
      fundingStorage.clear();
      toSyncStorage(persistentStorage).removeItem(LAST_SUCCESSFUL_DEPOSIT_AMOUNT_STORAGE_KEY);
    }),
    ignoreElements(),
  );

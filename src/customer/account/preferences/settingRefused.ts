import type { Effect } from '@frontend/app-core';
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import {
  accountPreferencesRefused,
  type StateWithUserAccount,
} from '@frontend/monorepo-user-account-legacy';
import { filter, ignoreElements, tap } from 'rxjs';
import { accountSettingNames } from '../../../base/preferences';
import { t } from '../texts';

/** Says that a choice went back, unless the customer has made another one since. */
export const tellRefusedSetting$: Effect<StateWithUserAccount> = (action$, state$) =>
  action$.pipe(
    filter(accountPreferencesRefused.match),
    filter(({ payload }) =>
      accountSettingNames.some(
        (name) =>
          name in payload.values &&
          !state$.value.userAccount.unsavedPreferences.some(({ values }) => name in values),
      ),
    ),
    tap(({ payload: { isUnknown } }) =>
      ToastService.show({
        tone: 'negative',
        text: t(isUnknown ? 'COMMON.OUTCOME_UNKNOWN' : 'PREFERENCES.NOT_SAVED'),
      }),
    ),
    ignoreElements(),
  );

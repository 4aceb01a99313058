import type { Effect } from '@frontend/app-core';
import { filterSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import { filter, ignoreElements, tap } from 'rxjs';
import { openRoute } from '../../../base/navigation';
import { isSwitchingAccountSelector, type StateWithPreferences } from '../../../base/preferences';

/** The switcher's screens go with the session, so none of them can lead on. */
const openNextSignIn$: Effect<StateWithPreferences> = (action$, state$) =>
  filterSignOutAction(action$).pipe(
    filter(() => isSwitchingAccountSelector(state$.value)),
    tap(() => openRoute('SignInRouter', { screen: 'SignIn' })),
    ignoreElements(),
  );

export const effects = [openNextSignIn$];

import {
  accountProfileCountrySelector,
  accountProfileLoadedSelector,
  type StateWithLoading,
  type StateWithUserAccount,
} from '@frontend/monorepo-user-account-legacy';
import { useStore } from 'react-redux';
import { filter, firstValueFrom, from, map } from 'rxjs';
import { loadingAccountProfileSelector } from '../../base/appLoading';

type State = StateWithUserAccount & StateWithLoading;

export const lacksCountrySelector = (state: State): boolean =>
  accountProfileLoadedSelector(state) && !accountProfileCountrySelector(state);

/** Tells whether the customer still has to name a country, once the profile shows it. */
export function useOnboardingCountryGuardState() {
  const store = useStore<State>();
  return {
    waitForReady: (): Promise<{ showGuard: boolean }> =>
      firstValueFrom(
        from(store).pipe(
          // A profile that could not be loaded must not keep the customer out.
          filter((state) => !loadingAccountProfileSelector(state)),
          map((state) => ({ showGuard: lacksCountrySelector(state) })),
        ),
      ),
  };
}

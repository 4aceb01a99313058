import {
  type StateWithUserAccount,
  userAccountRehydratedSelector,
} from '@frontend/monorepo-user-account-legacy';
import { distinctUntilChanged, map, type OperatorFunction, pipe, skipWhile } from 'rxjs';

/** A value of the state and its changes, from the moment that the stored account is back. */
export const afterRehydration = <State extends StateWithUserAccount, Value>(
  selector: (state: State) => Value,
): OperatorFunction<State, Value> =>
  pipe(
    skipWhile((state: State) => !userAccountRehydratedSelector(state)),
    map((state) => selector(state)),
    distinctUntilChanged(),
  );

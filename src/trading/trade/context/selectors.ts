import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import {
  accountProfileLoadedSelector,
  type StateWithUserAccount,
} from '@frontend/monorepo-user-account-legacy';
import { isExpressSelector, isFullyVerifiedSelector } from '@frontend/onboarding-mobile';

/** The bound parameters win over the caller's. */
export const bindParametricSelector =
  <State, Params extends object, Bound extends Partial<Params>, Result>(
    selector: (state: State, params: Params) => Result,
    params: Bound | ((state: State) => Bound),
  ) =>
  (state: State, extra?: Partial<Params>): Result =>
    selector(state, {
      ...extra,
      ...(typeof params === 'function' ? params(state) : params),
    } as unknown as Params);

export const buyWizardAvailableSelector = (
  state: Parameters<typeof isExpressSelector>[0],
): boolean => isFullyVerifiedSelector(state) || isExpressSelector(state);

/** False only once the account says so. While it can't be read, the backend decides. */
export const mayTradeSelector = (state: StateWithUserAccount): boolean =>
  buyWizardAvailableSelector(state) || !accountProfileLoadedSelector(state);

export const useIsSearchApiInTradeEnabled = (): boolean =>
  useBooleanFlag('tradeSearchApiAssetSelectors');

/*
 * Small helpers for reading state: one fixes some parameters of a selector in advance, the others
 * answer whether a feature is open to the customer. Bound parameters may be a function of the
 * state, which is then called anew with each selection.
 */
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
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

export const useIsSearchApiInTradeEnabled = (): boolean =>
  useBooleanFlag('tradeSearchApiAssetSelectors');

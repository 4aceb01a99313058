import { createParameterizedObservable$, type Flow, flow$, source$ } from '@frontend/app-core';
import {
  type FlagKey,
  flags$,
  getBooleanFlag,
  useBooleanFlag,
} from '@frontend/monorepo-feature-flags-legacy';

let changeCount = 1;
flags$.onChange(() => {
  changeCount += 1;
});

const changeCount$ = source$({
  getCurrentValue: () => changeCount,
  subscribe: (emit) => flags$.onChange(() => emit(changeCount)),
});

/** A flag for code outside screens; it is read again after each change of any flag. */
export function getFeatureFlag$(name: FlagKey<boolean>): Flow<boolean>;
export function getFeatureFlag$<Key extends FlagKey, Value>(
  name: Key,
  read: (name: Key) => Value,
): Flow<Value>;
export function getFeatureFlag$(
  name: FlagKey<boolean>,
  read: (name: FlagKey<boolean>) => unknown = getBooleanFlag,
) {
  return flow$(() => {
    changeCount$.get();
    return read(name);
  });
}

/** The boolean flags by name; all who ask for one share its flow. */
export const featureFlags$ = createParameterizedObservable$(
  (name: FlagKey<boolean>) => getFeatureFlag$(name),
  (name) => name,
);

/** The asset selectors of Explore list what the search service answers. */
export const useIsExploreSearchApiEnabled = () => useBooleanFlag('exploreSearchApiAssetSelectors');

/** An equity and its tokenized twin are shown as one asset. */
export const useIsUnifiedEquitiesHoldexEnabled = () => useBooleanFlag('unifiedEquitiesHoldex');

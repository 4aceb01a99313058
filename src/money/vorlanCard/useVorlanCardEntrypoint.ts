/*
 * Works out which entry point to the card is shown, from the observables of the data context, and
 * offers it to React as hooks. The hub is asked before onboarding, so it wins where both are
 * available.
 */
import { flow$, useTap } from '@frontend/app-core';
import { defineLastAnswer, useLastAnswer } from '@frontend/storage';
import { getDefaultVorlanCardDataContext } from './dataContext';

export type CardEntrypointKind = 'loading' | 'hub' | 'onboarding' | 'hidden';

const entrypoint$ = flow$((): CardEntrypointKind => {
  const context = getDefaultVorlanCardDataContext();
  if (context.isInitialLoading$.get()) return 'loading';
  if (context.isHubAvailable$.get()) return 'hub';
  return context.isOnboardingAvailable$.get() ? 'onboarding' : 'hidden';
});

const lastEntrypoint$ = defineLastAnswer('vorlan_card_entrypoint', ['hub', 'onboarding', 'hidden']);

/** What was known last stands in while it loads, since its entries have others below. */
export function useVorlanCardEntrypoint(): CardEntrypointKind {
  const kind = useTap(entrypoint$);
  // 'loading' is handed over as undefined, so it doesn't count as an answer; it is returned only
  // if there is no last answer either.
  return useLastAnswer(lastEntrypoint$, kind === 'loading' ? undefined : kind) ?? 'loading';
}

export const useIsVorlanCardOnboardingAvailable = (): boolean =>
  useTap(getDefaultVorlanCardDataContext().isOnboardingAvailable$);

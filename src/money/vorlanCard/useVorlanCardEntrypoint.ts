import { flow$, useTap } from '@frontend/app-core';
import { getDefaultVorlanCardDataContext } from './dataContext';

export type CardEntrypointKind = 'loading' | 'hub' | 'onboarding' | 'hidden';

const entrypoint$ = flow$((): CardEntrypointKind => {
  const context = getDefaultVorlanCardDataContext();
  if (context.isInitialLoading$.get()) return 'loading';
  if (context.isHubAvailable$.get()) return 'hub';
  return context.isOnboardingAvailable$.get() ? 'onboarding' : 'hidden';
});

export const useVorlanCardEntrypoint = (): CardEntrypointKind => useTap(entrypoint$);

export const useIsVorlanCardOnboardingAvailable = (): boolean =>
  useTap(getDefaultVorlanCardDataContext().isOnboardingAvailable$);

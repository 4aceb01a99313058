import { droplet$, flow$, useTap } from '@frontend/app-core';
import type { FuturesAccountDetails } from '@frontend/futures-handlers';
import { onAccountChange } from '@frontend/monorepo-auth-native-legacy';

export interface FuturesState {
  /** Known for this customer, or for a visitor: whether they have an account, and its session. */
  isReady: boolean;
  /** Of the futures venue, which has sessions of its own. */
  isSignedIn: boolean;
  accountDetails: FuturesAccountDetails | undefined;
  documents: readonly { name: string; isSigned: boolean }[];
  /** The last failure's message, by area: "tos", "session", "lists". */
  errors: Readonly<Record<string, string | undefined>>;
  loading: Readonly<Record<string, boolean | undefined>>;
}

const NOBODY: FuturesState = {
  isReady: false,
  isSignedIn: false,
  accountDetails: undefined,
  documents: [],
  errors: {},
  loading: {},
};

/** Part of the start, so it imports nothing that only a futures customer needs. */
export const futuresStore$ = droplet$<FuturesState>(NOBODY);

onAccountChange(() => futuresStore$.set(NOBODY));

export const setFuturesError = (area: string, message: string | undefined): void =>
  futuresStore$.errors.set((errors) => ({ ...errors, [area]: message }));

export const setLoading = (operation: string, isLoading: boolean): void =>
  futuresStore$.loading.set((loading) => ({ ...loading, [operation]: isLoading }));

const details$ = futuresStore$.accountDetails;

export const isFuturesReady$ = flow$(() => futuresStore$.isReady.get());
export const isConsumerFuturesUser$ = flow$(() => details$.get()?.isConsumer === true);
/** Their positions are managed in the Pro app alone. */
export const isProFuturesUser$ = flow$(() => details$.get()?.isConsumer === false);
/** Only who has accepted the terms has an account there, and so a session. */
export const hasOnboardedFutures$ = flow$(
  () => details$.get()?.hasAcceptedTerms ?? futuresStore$.isSignedIn.get(),
);
/** Whoever has no account yet may open one. */
export const futuresEligible$ = flow$(
  () => futuresStore$.isReady.get() && details$.get()?.isEligible !== false,
);
export const isZTQAccount$ = flow$(() => details$.get()?.isZTQ === true);
/** The customer may close futures positions, and open none. */
export const isRestrictedFromFutures$ = flow$(
  () =>
    details$.get()?.isRestricted === true ||
    Object.values(futuresStore$.errors.get()).includes('FUTURES_RESTRICTED_ERROR'),
);
/** The venue has ended the session, and a new one was refused as well. */
export const hasFuturesSessionEnded$ = flow$(
  () => futuresStore$.errors.get().session !== undefined,
);

const areFuturesListsMissing$ = flow$(() => futuresStore$.errors.get().lists !== undefined);

/** The venue's markets could not be loaded yet. */
export const useAreFuturesListsMissing = (): boolean => useTap(areFuturesListsMissing$);
export const useIsFuturesReady = (): boolean => useTap(isFuturesReady$);
export const useConsumerFuturesOnboarding = () => ({ isComplete: useTap(hasOnboardedFutures$) });

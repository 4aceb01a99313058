/*
 * Turns the actions for adding a card, confirming its challenge and deleting a card into backend
 * requests, and the answers into store actions. `createCardEffect` checks the preconditions,
 * brackets the request with its loading mark and ends it early when needed; `send` turns a failure
 * into an error in the slice. Adding can stop halfway: if the backend asks for a challenge, the
 * card's id and the challenge go into the state, and the confirming effect later picks both up
 * there. Both ways of adding a card end in `finishNewCard`.
 */
import {
  type ActionMatcher,
  type Effect,
  VORLAN_3DS_CHALLENGE_COMPLETE_URL,
} from '@frontend/app-core';
import { removeCard, showNewCard } from '@frontend/funding-sdk/cards';
import { getApiErrorCode } from '@frontend/monorepo-api-legacy';
import {
  csrfAuthTokenSelector,
  isSignOutAction,
  type StateWithAuthenticationEncrypted,
} from '@frontend/monorepo-auth-native-legacy';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import {
  addLoadingAction,
  removeLoadingAction,
  type StateWithUserAccount,
} from '@frontend/monorepo-user-account-legacy';
import * as backend from '@frontend/zweb-internal-handlers';
import type { UnknownAction } from '@reduxjs/toolkit';
import {
  catchError,
  concat,
  defer,
  filter,
  from,
  map,
  mergeMap,
  type Observable,
  type ObservableInput,
  of,
  takeUntil,
} from 'rxjs';
import { queryClient } from '../../base/queryClient';
import {
  addCreditCard,
  clearNewCard,
  confirmCreditCardChallenge,
  deleteCreditCard,
  deleteCreditCardSuccess,
  getPtlMethods,
  setCreditCardChallenge,
  setCreditCardError,
  setNewCardId,
  setPtlLastUsedPaymentMethod,
} from '../../trading/trade';

import {
  creditCardChallengeSelector,
  creditCardDefaultCurrencySelector,
  newCardIdSelector,
  type StateWithCreditCard,
} from './creditCardSlice';

type State = StateWithCreditCard & StateWithUserAccount & StateWithAuthenticationEncrypted;

/** For failures without a code of the backend: no error at all would read as success. */
export const CARD_REQUEST_FAILED = 'Card request failed';

/** After a request that may have taken effect. */
export const CARD_OUTCOME_UNKNOWN = 'Unknown outcome';

/**
 * The unknown outcome is tested first, so it keeps its own text even if the error also carries a
 * code.
 */
const toErrorCode = (error: unknown): string =>
  error instanceof backend.UnknownOutcomeError
    ? CARD_OUTCOME_UNKNOWN
    : (getApiErrorCode(error) ?? CARD_REQUEST_FAILED);

const MISSING_CURRENCY = 'Missing default currency';

/**
 * `defer` starts the request on subscription and turns a synchronous throw into a stream error.
 * `catchError` comes last, so it also covers a throw in `onAnswer`. A failure thus becomes an
 * ordinary action and the stream completes, which lets the `concat` in `createCardEffect` go on to
 * clear the loading mark.
 */
const send = <Answer>(
  request: () => ObservableInput<Answer>,
  onAnswer: (answer: Answer) => UnknownAction[],
): Observable<UnknownAction> =>
  defer(request).pipe(
    mergeMap(onAnswer),
    catchError((error) => of(setCreditCardError(toErrorCode(error)))),
  );

/**
 * `prepare` gives the request, or a text that says why there can be none. A newer action of the
 * type and a sign-out abandon the request; its loading mark is cleared whichever way it ends.
 */
const createCardEffect =
  <Action extends UnknownAction>(
    { type, match }: ActionMatcher<Action>,
    prepare: (action: Action, state: State) => Observable<UnknownAction> | string,
  ): Effect<State> =>
  (action$, state$) =>
    action$.pipe(
      filter(match),
      mergeMap((action) => {
        const request$ = prepare(action, state$.value);
        // A text becomes the error and nothing is sent. Such an action still abandons an older
        // request of its type, because `abandoned$` looks at the match alone.
        if (typeof request$ === 'string') {
          return [setCreditCardError(request$), removeLoadingAction(type)];
        }
        const abandoned$ = action$.pipe(filter((next) => match(next) || isSignOutAction(next)));
        // `takeUntil` completes the request instead of failing it, so the last array is emitted
        // after an abandoned request too. What the request would still have emitted is dropped.
        return concat(
          [addLoadingAction(type), setCreditCardError()],
          request$.pipe(takeUntil(abandoned$)),
          [removeLoadingAction(type)],
        );
      }),
    );

function finishNewCard(id: string | undefined, challengeNeeded: boolean): UnknownAction[] {
  void trackingPlan.paymentCreditCardAddSucceeded({ challengeNeeded });
  const remember = id ? [setPtlLastUsedPaymentMethod({ type: 'creditCard', id })] : [];
  // `clearNewCard` wipes the stored id, which is why the callers pass `id` in. Without an id the
  // last used payment method stays as it was.
  return [...remember, clearNewCard(), getPtlMethods()];
}

const addCreditCard$ = createCardEffect(addCreditCard, (_action, state) => {
  const asset = creditCardDefaultCurrencySelector(state);
  const { newCard, newCardAddress, newCardVaultTokenId } = state.creditCard;
  if (!asset) return MISSING_CURRENCY;
  if (!newCardVaultTokenId) return 'Missing vault token';
  const payload = {
    ...newCard,
    asset,
    billing_address: newCardAddress,
    vault_token_id: newCardVaultTokenId,
    return_url: VORLAN_3DS_CHALLENGE_COMPLETE_URL || undefined,
  };
  // With a challenge the card isn't shown yet, and the backend's id is kept for the confirmation.
  // Without one, `showNewCard` runs inside the request, so its failure ends in the same
  // `catchError`.
  return send(
    () =>
      from(backend.addCreditCard({ payload })).pipe(
        map(backend.selectResult),
        mergeMap(async ({ id, challenge }) => ({
          challenge,
          id: challenge ? id : await showNewCard(queryClient, { id, asset }),
        })),
      ),
    ({ id, challenge }) =>
      challenge
        ? [setNewCardId({ id }), setCreditCardChallenge({ challengeNeeded: true, challenge })]
        : finishNewCard(id, false),
  );
});

const confirmCreditCardChallenge$ = createCardEffect(
  confirmCreditCardChallenge,
  ({ payload: { paRes } }, state) => {
    const asset = creditCardDefaultCurrencySelector(state);
    const challenge = creditCardChallengeSelector(state);
    if (!asset) return MISSING_CURRENCY;
    // The token is checked for presence and isn't part of the payload built below.
    if (!csrfAuthTokenSelector(state) || !challenge) return 'Missing CSRF auth or challenge';
    const payload = { asset, authentication_id: challenge.authentication_id, authorization: paRes };
    // The answer to the confirmation isn't read: the id is the one that `setNewCardId` stored when
    // the card was added.
    return send(
      () =>
        from(backend.confirmCreditCard({ payload })).pipe(
          mergeMap(() => showNewCard(queryClient, { id: newCardIdSelector(state), asset })),
        ),
      (id) => finishNewCard(id, true),
    );
  },
);

const deleteCreditCard$ = createCardEffect(deleteCreditCard, ({ payload: { cardId } }) =>
  send(
    () => removeCard(queryClient, cardId),
    () => [deleteCreditCardSuccess(cardId), getPtlMethods()],
  ),
);

export const creditCardEffects = [addCreditCard$, confirmCreditCardChallenge$, deleteCreditCard$];

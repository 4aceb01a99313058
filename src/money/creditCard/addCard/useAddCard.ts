/*
 * Takes a card from token to added by way of the Redux store. Sending puts the token in the store
 * and dispatches the request; the loading marks, the challenge and the error found there then tell
 * whether it is under way, needs the issuer's check or has failed. Once none of these holds, the
 * payment methods are fetched again, the method that pays next is set and onAdded runs.
 */
import { readPaRes } from '@frontend/funding-sdk/cards';
import { createLoadingSelector } from '@frontend/monorepo-user-account-legacy';
import { instantMethodsCacheKeys, operationKeyPrefix } from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import {
  addCreditCard,
  clearNewCard,
  confirmCreditCardChallenge,
  ptlLastUsedPaymentMethodSelector,
  setCreditCardChallenge,
  setCreditCardError,
  setNewCardVaultTokenId,
  setPtlPaymentMethod,
} from '../../../trading/trade';

import {
  creditCardChallengeNeededSelector,
  creditCardChallengeSelector,
  creditCardErrorSelector,
} from '../creditCardSlice';

const isAddingSelector = createLoadingSelector(addCreditCard.type);
const isConfirmingSelector = createLoadingSelector(confirmCreditCardChallenge.type);

const CHECK_LEFT = 'Card check left';

type Ending = 'failed' | 'full' | 'left' | 'locked' | 'refused';

/**
 * The keys have to equal the error texts in the store exactly. An error that isn't listed ends as
 * 'failed'.
 */
const ENDINGS = new Map<string, Ending>([
  [CHECK_LEFT, 'left'],
  ['Card authentication failed', 'refused'],
  ['Too many cards', 'full'],
  ['Settings locked', 'locked'],
]);

/** Adds the card that the vault's token stands for. Sending it again adds no second one. */
export function useAddCard({ onAdded }: { onAdded: () => void }) {
  const dispatch = useDispatch();
  const queryClient = useQueryClient();
  const store = useStore<Parameters<typeof isAddingSelector>[0]>();
  const [isSent, setIsSent] = useState(false);
  // The array makes sure that both hooks run. Joined by ||, the second would be skipped while the
  // first is true, which breaks the order of hooks.
  const isWaiting = [useSelector(isAddingSelector), useSelector(isConfirmingSelector)].some(
    Boolean,
  );
  const error = useSelector(creditCardErrorSelector);
  const isChallenged = useSelector(creditCardChallengeNeededSelector);
  const challenge = useSelector(creditCardChallengeSelector);
  const lastUsed = useSelector(ptlLastUsedPaymentMethodSelector);
  const [usedBefore] = useState(lastUsed);

  useEffect(() => {
    dispatch(clearNewCard());
    return () => void dispatch(clearNewCard());
  }, [dispatch]);

  const finish = useEffectEvent(async () => {
    // The new card, which counts as the last used method, pays once it is known there. Where no
    // answer told which it is, the last used one is an older method, and isn't chosen.
    const filters = { queryKey: operationKeyPrefix(instantMethodsCacheKeys()) };
    // Without throwOnError this resolves even if a fetch fails, so an unreadable list doesn't keep
    // the card from finishing. A fetch already under way is joined, not restarted.
    await queryClient.refetchQueries(filters, { cancelRefetch: false });
    dispatch(setPtlPaymentMethod(lastUsed === usedBefore ? undefined : lastUsed));
    onAdded();
  });
  const ending: Ending | undefined = error ? (ENDINGS.get(error) ?? 'failed') : undefined;
  // Success is what remains once nothing is pending or wrong. Without isSent, a form that has just
  // opened would pass as added.
  const isAdded = isSent && !isWaiting && !isChallenged && !error;
  useEffect(() => {
    if (isAdded) void finish();
  }, [isAdded]);

  return {
    isBusy: isWaiting || isAdded,
    ending,
    /** The issuer's page, while the customer has to answer there. */
    checkUrl: isChallenged && !isWaiting && !error ? challenge?.url : undefined,
    add(vaultToken: string) {
      // Asks the store itself, since a second press can come before the next render has updated
      // isWaiting.
      if (isAddingSelector(store.getState())) return;
      dispatch(setNewCardVaultTokenId({ vault_token_id: vaultToken }));
      dispatch(addCreditCard());
      setIsSent(true);
    },
    answerCheck(message: string) {
      const paRes = readPaRes(message);
      if (paRes) dispatch(confirmCreditCardChallenge(paRes));
    },
    leaveCheck() {
      // Withdrawing the challenge alone would look like success to isAdded. The error prevents
      // that and gives the ending 'left'.
      dispatch(setCreditCardChallenge({ challengeNeeded: false }));
      dispatch(setCreditCardError(CHECK_LEFT));
    },
  };
}

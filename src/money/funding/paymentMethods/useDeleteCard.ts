/*
 * Deletes a card through the store and reports how that ended. The loading flag and the error are
 * shared state, so the hook notes locally that it has begun a deletion, and takes the fall of the
 * flag as its end.
 */
import { createLoadingSelector } from '@frontend/monorepo-user-account-legacy';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { deleteCreditCard, getPtlMethods } from '../../../trading/trade';
import { CARD_OUTCOME_UNKNOWN, creditCardErrorSelector } from '../../creditCard';

const isLoadingSelector = createLoadingSelector(deleteCreditCard.type);

/** One card at a time: a second deletion would abandon the first. */
export function useDeleteCard(
  cardId: string,
  onEnd: (outcome: 'DONE' | 'FAILED' | 'UNKNOWN') => void,
) {
  const dispatch = useDispatch();
  const isLoading = useSelector(isLoadingSelector);
  const error = useSelector(creditCardErrorSelector);
  const [isDeleting, setIsDeleting] = useState(false);

  // As an effect event it sees the error and onEnd of the latest render, so a new onEnd does not
  // run the effect again. A success returns early and leaves isDeleting true; a failure clears it,
  // which allows another try, and loads the methods again.
  const end = useEffectEvent(() => {
    if (!error) return onEnd('DONE');
    onEnd(error === CARD_OUTCOME_UNKNOWN ? 'UNKNOWN' : 'FAILED');
    setIsDeleting(false);
    dispatch(getPtlMethods());
  });
  const hasEnded = isDeleting && !isLoading;
  useEffect(() => {
    if (hasEnded) end();
  }, [hasEnded]);

  return {
    deleteCard() {
      // Dispatched before isDeleting is set, so that loading can already be on. Otherwise hasEnded
      // would hold at once and report an end too early.
      dispatch(deleteCreditCard(cardId));
      setIsDeleting(true);
    },
    isDeleting,
    isLoading,
  };
}

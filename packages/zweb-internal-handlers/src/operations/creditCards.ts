import { operation } from '../operation';
import { selectResult } from '../selectors';

/** The 3-D Secure check that a card's issuer asks for. */
export interface CreditCardChallenge {
  authentication_id: string;
}

export const { addCreditCard, addCreditCardCacheKeys } = operation('addCreditCard', {
  module: 'deposits',
  method: 'POST',
  route: '/deposits/credit-card',
  body: true,
  select: selectResult<{ id: string; challenge?: CreditCardChallenge }>,
});

export const { confirmCreditCard, confirmCreditCardCacheKeys } = operation('confirmCreditCard', {
  module: 'deposits',
  method: 'POST',
  route: '/deposits/credit-card/confirm',
  body: true,
  select: selectResult<unknown>,
});

export const { deleteCreditCard, deleteCreditCardCacheKeys } = operation('deleteCreditCard', {
  module: 'deposits',
  method: 'DELETE',
  route: '/deposits/credit-card/{cardId}',
  select: selectResult<unknown>,
});

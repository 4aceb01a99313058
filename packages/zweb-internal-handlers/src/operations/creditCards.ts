import { operation, query } from '../operation';
import { payload } from '../row';
import { resultOf, withoutContent } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

/** The 3-D Secure check that a card's issuer asks for. */
const creditCardChallenge = shape.record({
  authentication_id: shape.text,
  /** The issuer's page. It posts the proof, "paRes", to the window that it stands in. */
  url: shape.text,
});
export type CreditCardChallenge = TypeOf<typeof creditCardChallenge>;

/** Beside these, what the customer typed of the card; its number only ever goes to the vault. */
interface NewCreditCard {
  asset: string;
  vault_token_id: string;
  /** Without a city, the customer's own. */
  billing_address?: { address1?: string; city?: string; postal_code?: string; country?: string };
  /** Where the issuer's page leads the customer at the end. */
  return_url?: string;
}

export const {
  getCardVaultAccess,
  getCardVaultAccessCacheKeys,
  createGetCardVaultAccessQueryOptions,
  useGetCardVaultAccess,
} = query('getCardVaultAccess', {
  module: 'deposits',
  method: 'GET',
  route: '/deposits/credit-card/vault',
  /** `auth` lets the vault's form be opened, for some minutes. */
  select: resultOf(shape.record({ auth: shape.optional(shape.text, 'none') })),
});

export const { addCreditCard, addCreditCardCacheKeys } = operation('addCreditCard', {
  module: 'deposits',
  method: 'POST',
  route: '/deposits/credit-card',
  body: payload<NewCreditCard>(),
  select: resultOf(
    // Some cards have their id only once the issuer has checked them.
    shape.record({
      id: shape.optional(shape.text, 'none'),
      challenge: shape.optional(creditCardChallenge, 'none'),
    }),
  ),
});

export const { confirmCreditCard, confirmCreditCardCacheKeys } = operation('confirmCreditCard', {
  module: 'deposits',
  method: 'POST',
  route: '/deposits/credit-card/confirm',
  body: payload<{ asset: string; authentication_id: string; authorization: string }>(),
  select: withoutContent,
});

export const { deleteCreditCard, deleteCreditCardCacheKeys } = operation('deleteCreditCard', {
  module: 'deposits',
  method: 'DELETE',
  route: '/deposits/credit-card/{cardId}',
  select: withoutContent,
});

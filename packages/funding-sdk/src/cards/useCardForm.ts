/*
 * Keeps the state of the vault's card form together with the access token that opens it. The token
 * is fetched, checked by the caller's function and handed to the frame, whose callbacks in turn
 * replace the form's state. A rejected token, a failed request and an error that doesn't concern
 * the card all end in hasFailed, from which retry starts over with a new request.
 */
import { getLogger } from '@frontend/logger';
import { selectResult } from '@frontend/zweb-internal-handlers';
import { backendNow } from '@frontend/zweb-request';
import { useEffect, useState } from 'react';
import { WorldPayErrorType } from '../core/constants/worldPay';
import type { CreditCardPciVaultIframeProps } from '../core/kit/cardProps';
import { useGetCardVaultAccess } from '../operations';
import { requestOptions } from '../requestOptions';
import { type AuthTokenCheck, getAuthTokenExpiryMs, validateAuthToken } from './authToken';

const logger = getLogger('card-form');

const MIN_LIFETIME_MS = 30_000;

/** They concern the card: the customer can go on typing. After any other, the form is of no use. */
const CARD_PROBLEMS = [
  WorldPayErrorType.UNSUPPORTED_BIN,
  WorldPayErrorType.UNSUPPORTED_CARD_TYPE,
  WorldPayErrorType.VAULT_TOKEN_ERROR,
] as const;
export type CardProblem = (typeof CARD_PROBLEMS)[number];

const isCardProblem = (type: WorldPayErrorType): type is CardProblem =>
  CARD_PROBLEMS.some((each) => each === type);

interface FormState {
  /** Stands for the card that is typed in. */
  vaultToken?: string;
  cardProblem?: CardProblem;
  hasFailed?: boolean;
}

const EMPTY: FormState = {};

/** The state of the vault's form, with the access that it needs. */
export function useCardForm<Reason extends string>(
  check: (auth: string | undefined) => AuthTokenCheck<Reason>,
) {
  const [form, setForm] = useState(EMPTY);
  const access = useGetCardVaultAccess({
    params: { options: requestOptions },
    options: {
      gcTime: 0,
      staleTime: Number.POSITIVE_INFINITY,
      // Plans the next fetch for the moment the token expires, by the backend's clock. With 5
      // minutes left it waits 300,000 ms; with 10 seconds left, or none, it waits 30,000, so that
      // a nearly expired token can't set off a rush of requests. Once there is a vault token it
      // stops, because the frame gets no auth during a fetch.
      refetchInterval({ state }) {
        const { auth } = (state.data && selectResult(state.data)) ?? {};
        const expiry = auth && !form.vaultToken && getAuthTokenExpiryMs(auth);
        return expiry ? Math.max(expiry - backendNow(), MIN_LIFETIME_MS) : false;
      },
    },
  });
  const checked = access.data && check(access.data.auth);
  const invalidity = checked && !checked.isValid ? checked.error.reason : undefined;

  function fail(type: WorldPayErrorType) {
    logger.warn('The card form failed', { extra: { type } });
    // Replaces the whole state, so a vault token from before the error is dropped with it.
    setForm(isCardProblem(type) ? { cardProblem: type } : { hasFailed: true });
  }

  // Runs as an effect on the reason, so that a rejected token isn't logged again on every render.
  useEffect(() => {
    const { AUTH_TOKEN_ERROR: type } = WorldPayErrorType;
    if (invalidity) logger.warn('The card form failed', { extra: { type, reason: invalidity } });
  }, [invalidity]);

  const frame: CreditCardPciVaultIframeProps = {
    auth: checked?.isValid && !access.isFetching ? checked.auth : undefined,
    onIframeLoaded: () => setForm(EMPTY),
    onVaultTokenFetching: () => setForm(EMPTY),
    onVaultTokenReady: (vaultToken) => setForm({ vaultToken }),
    onError: fail,
  };
  return {
    ...form,
    hasFailed: form.hasFailed || access.isError || invalidity !== undefined,
    frame,
    isRetrying: access.isFetching,
    retry() {
      setForm(EMPTY);
      void access.refetch();
    },
  };
}

export const useFundingCardForm = () => useCardForm(validateAuthToken);

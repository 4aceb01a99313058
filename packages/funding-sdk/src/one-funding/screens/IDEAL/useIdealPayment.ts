/*
 * Runs one iDEAL payment and reports how it ends. approve gets a client token and has the customer
 * pay at the bank; submit then records the payment id as unsettled, tells the backend, and leaves
 * the outcome to readStatus. Failures before the approval end the action at once, while later ones
 * don't, since the money may already have moved. onOutcome leads on to success or the error
 * screen, except for endings that the connecting screen explains through readIdealEnding.
 */
import { useLatestCallback } from '@frontend/hooks';
import { ProviderUnavailableError, withPageWindow } from '@frontend/linking';
import { getLogger } from '@frontend/logger';
import { useMoneyAction } from '@frontend/money-action';
import type { FundingStatusEntry } from '@frontend/zweb-internal-handlers';
import { isZwebRequestError } from '@frontend/zweb-request';
import { useEffect } from 'react';
import { isBraintreeMobileError, isBraintreeWebError } from '../../../core/kit';
import { useReadProfile } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useFundingSDKState, useOneFundingDepHooks, useOneFundingRouteParams } from '../../context';
import { FUNDING_QUERY_KEYS } from '../../data';
import { useAccountId } from '../../data/account/useAccountId';
import {
  findDeposit,
  toDepositSuccess,
  toDepositVerdict,
  toReading,
  useUnsettledTransfer,
} from '../Confirmation';
import { useOneFundingSend, useSubmitTelemetrics } from '../shared';
import { readCodeProblem } from '../shared/readCodeProblem';

const logger = getLogger('funding-sdk-one-funding-ideal');

const isBraintreeError = (error: unknown) =>
  isBraintreeWebError(error) || isBraintreeMobileError(error);

/** The failures that the screen explains itself. */
export function readIdealEnding(error: unknown) {
  if (error instanceof ProviderUnavailableError) return 'unavailable';
  // Gives a falsy value when the request error is no code problem, which callers treat like
  // undefined: no ending of its own.
  if (isZwebRequestError(error)) return readCodeProblem(error) && 'code';
  if (!isBraintreeError(error)) return undefined;
  // Matches anywhere in the code and in either case, so a code like WINDOW_CLOSED gives 'left';
  // any other Braintree code gives 'refused'.
  return /cancel|closed/i.test(error.code) ? 'left' : 'refused';
}

/** One payment, begun as the screen opens. */
export function useIdealPayment() {
  const hooks = useOneFundingDepHooks();
  const deposit = hooks.useIdealDeposit();
  const { idealApiClient, idealLogger } = hooks.useIdealClients();
  const send = useOneFundingSend();
  const submitTelemetrics = useSubmitTelemetrics();
  const { tfa } = useOneFundingRouteParams();
  const { unsettled } = useUnsettledTransfer('unsettledDeposit');
  const accountId = useAccountId();
  const [asset = ''] = useFundingSDKState('asset');
  const [method] = useFundingSDKState('method');
  const [amount = ''] = useFundingSDKState('inputAmount');
  const { data: profile } = useReadProfile({ params: { options: requestOptions } });

  async function approve() {
    const clientToken = await idealApiClient.initializeAccount(asset, accountId);
    if (!clientToken) throw new Error('No client token was given for iDEAL');
    // The profile may not have loaded yet; the depositor's fields are then undefined and the
    // payment goes on without them.
    const { first_name: givenName, last_name: surname } = profile?.legal_name ?? {};
    const depositor = { givenName, surname, country: profile?.country };
    return deposit(clientToken, { method, amount, asset, accountId, ...depositor, ...tfa });
  }

  const action = useMoneyAction<undefined, FundingStatusEntry>({
    async submit() {
      // A rejection becomes a value with an error key, so the next line can tell it from an
      // approval. Nothing is recorded as unsettled in that case.
      const approval = await withPageWindow(approve).catch((error: unknown) => ({ error }));
      if ('error' in approval) return { status: 'failed', error: approval.error };
      // The bank has paid: whatever becomes of this request, only the status tells the outcome.
      unsettled.set(approval.paymentId);
      // The id is stored before this call, so it is kept even if the request fails or the app
      // closes meanwhile. A failure is only logged: returning 'failed' would invite a second
      // payment.
      await idealApiClient
        .updateDeposit({ accountId, asset, ...approval })
        .catch((error: unknown) => logger.warn('The approval may not have arrived', { error }));
      // The reference is the payment id, by which readStatus looks the deposit up.
      return { status: 'pending', reference: approval.paymentId };
    },
    readStatus: async (paymentId) => toReading(await findDeposit(paymentId), toDepositVerdict),
    refreshes: FUNDING_QUERY_KEYS.MOVEMENTS,
    unsettled,
    onOutcome(outcome) {
      if (outcome.status === 'succeeded')
        send({ type: 'SUCCESS', ...toDepositSuccess(outcome.result) });
      if (outcome.status !== 'failed') return;
      const { error } = outcome;
      const ending = readIdealEnding(error);
      // 'left' is the customer's own choice and is not logged as a payment error; 'refused' is.
      if (ending === 'refused' && isBraintreeError(error)) idealLogger.logPaymentError(error);
      // With an ending the customer stays on the connecting screen, which has the text for it.
      // Anything else goes to the log and the error screen.
      if (ending) return;
      idealLogger.logUnknownError(error);
      send({ type: 'ERROR', routeParams: { error } });
    },
  });

  const begin = useLatestCallback(() => {
    // Effects can run more than once, for example under React's strict mode. Only an idle action
    // may start, or a second payment would begin.
    if (action.getState().status !== 'idle') return;
    submitTelemetrics('transaction');
    void action.submit(undefined);
  });
  useEffect(begin, [begin]);
  return action;
}

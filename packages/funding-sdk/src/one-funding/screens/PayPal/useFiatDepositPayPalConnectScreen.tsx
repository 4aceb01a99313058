/*
 * Connects a PayPal account to the user's profile and passes its id on as the one to deposit from.
 * A press on the button starts a session, gets the user's approval for its client token and sends
 * the result to the server. The new account is then added to the shown list before SUCCESS is
 * sent. Any error on the way goes to explain, which either picks the message shown above the
 * button or leaves for the error screen.
 */
import { useAsyncMutex, useIsMounted } from '@frontend/hooks';
import { ProviderUnavailableError, withPageWindow } from '@frontend/linking';
import { readSecurityProblem } from '@frontend/security-mobile';
import { selectResult, sendOnce, UnknownOutcomeError } from '@frontend/zweb-internal-handlers';
import { useState } from 'react';
import { ERROR_THIRD_PARTY_FLOW_CLOSED_BY_USER } from '../../../core/constants';
import type { OneFundingScreenProps } from '../../../core/kit';
import { directFundingLinkAccount } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useOneFundingDepComponents, useOneFundingDepHooks } from '../../context';
import { useInvalidateFundingSDK } from '../../data';
import { readLinkedAccounts } from '../../data/fundingData/findOutcome';
import {
  useShowLinkedAccounts,
  withPayPalAccount,
} from '../../data/fundingData/showLinkedAccounts';
import {
  Body,
  InfoMessage,
  OtherMethodButton,
  OtherWays,
  useOneFundingLogger,
  useOneFundingScreenCommonCallbacks,
  useOneFundingSend,
} from '../shared';
import { usePayPalAccounts, useStartPayPalSession } from './payPalAccounts';
import { useTranslation } from './texts';

export function useFiatDepositPayPalConnectScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Notification } = useOneFundingDepComponents();
  const { getNonceToken } = useOneFundingDepHooks().useConnectPayPal();
  const callbacks = useOneFundingScreenCommonCallbacks();
  const send = useOneFundingSend();
  const invalidate = useInvalidateFundingSDK();
  const startSession = useStartPayPalSession();
  const { logErrorWithExtras } = useOneFundingLogger();
  const { sdkMethod, accounts, reference, isFull } = usePayPalAccounts();
  const show = useShowLinkedAccounts(sdkMethod);
  const { withMutex, isExecuting } = useAsyncMutex();
  const isMounted = useIsMounted();
  const [ending, setEnding] = useState<'left' | 'failed' | 'unavailable' | 'unknown'>();

  // Finds the account that the server lists but this screen didn't know. With A and B known and A,
  // B and C read, it returns the id of C. Without a new account it returns undefined.
  async function findNewAccount() {
    const { payPal } = await readLinkedAccounts(sdkMethod);
    const isKnown = accounts.map(({ account_id }) => account_id);
    return payPal.find(({ account_id }) => !isKnown.includes(account_id))?.account_id;
  }

  async function connect() {
    setEnding(undefined);
    const { clientToken, device_data } = await startSession();
    // The session start takes time, and the user may have left meanwhile. Stopping here keeps
    // PayPal's approval from opening over another screen.
    if (!isMounted()) return;
    const payload = {
      client_token: clientToken,
      device_data,
      ...(await getNonceToken(clientToken)),
    };
    async function link() {
      const answer = await directFundingLinkAccount({
        payload: { ...reference, payload },
        options: requestOptions,
      });
      const { account_id } = selectResult(answer)?.payload ?? {};
      // Like a lost answer: it is looked up, or else the first account would pay.
      if (!account_id) throw new Error('The answer names no account');
      return account_id;
    }
    // An approval links one account, however often it is sent.
    const accountId = await sendOnce(link, async () => (await findNewAccount()) ?? link());
    // The list must hold the account before SUCCESS moves on, since the next screen is told to use
    // this id.
    await show(withPayPalAccount(accountId));
    send({ type: 'SUCCESS', data: { flowSpecific: { PayPalDeposit: { accountId } } } });
  }

  function explain(error: unknown) {
    // Closing PayPal is the user's own choice, so it is neither logged nor followed by a reload.
    if (error === ERROR_THIRD_PARTY_FLOW_CLOSED_BY_USER) return setEnding('left');
    if (error instanceof ProviderUnavailableError) return setEnding('unavailable');
    if (readSecurityProblem(error) === 'locked')
      return send({ type: 'ERROR', routeParams: { error } });
    // Past this point the account may have been linked in spite of the error, so the methods are
    // reloaded. An unknown outcome gets its own wording, because "failed" would claim more than is
    // known.
    void invalidate('METHODS');
    logErrorWithExtras(error, 'PayPal could not be connected');
    setEnding(error instanceof UnknownOutcomeError ? 'unknown' : 'failed');
  }

  // The limit takes precedence over an earlier ending, but not while connect is running.
  // Otherwise, linking the last account allowed could show the limit message just before the
  // screen moves on.
  const told = isFull && !isExecuting ? 'limit' : ending;
  return {
    ...callbacks,
    settingsLock: 'holds',
    variant: 'centered-info',
    bodyMiddleContent: (
      <InfoMessage
        icon={{ type: 'PayPal' }}
        text={t('OneFunding.PayPal.Connect.Text')}
        title={t('OneFunding.PayPal.Connect.Title')}
      />
    ),
    bodyBottomContent: (
      <>
        {told && (
          <Notification
            text={
              told === 'unknown'
                ? t('COMMON.OUTCOME_UNKNOWN')
                : t(`OneFunding.PayPal.Connect.${told}`)
            }
            tone={told === 'failed' ? 'negative' : 'neutral'}
          />
        )}
        {told === 'unavailable' ? (
          <OtherMethodButton />
        ) : (
          <Body.BottomButton
            disabled={told === 'limit'}
            loading={isExecuting}
            onPress={() => void withMutex(() => withPageWindow(connect).catch(explain))}
            text={t('OneFunding.PayPal.Connect.Button')}
          />
        )}
        <OtherWays hasMethods={told === 'unavailable'} />
      </>
    ),
  };
}

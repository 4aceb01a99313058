/*
 * Lets the user link a bank through Plaid for a deposit, or renew a link that exists. A press on
 * the button runs connect under a mutex, which calls linkBank to get a link token, open Plaid and
 * exchange the public token for a bank. On success the ids of the bank and its first account go to
 * the entrypoint result and to the SUCCESS event, after the lists of linked banks were brought up
 * to date. A closed dialog or an unavailable provider keeps the user here, while other errors send
 * ERROR.
 */
import { Bank } from '@frontend/design-system-icons';
import { useAsyncMutex } from '@frontend/hooks';
import { ProviderUnavailableError } from '@frontend/linking';
import { findPlaidBankByItemId, getPlaidBanksByStatus } from '@frontend/plaid-us';
import { selectResult, sendOnce } from '@frontend/zweb-internal-handlers';
import { useState } from 'react';
import { ERROR_THIRD_PARTY_FLOW_CLOSED_BY_USER } from '../../../core/constants';
import type { OneFundingScreenProps } from '../../../core/kit';
import type { FundingSDKMethod, PlaidBankInfo } from '../../../core/types';
import { getIsMaxAccountLimitsReached, getMiscellaneous } from '../../../core/utils';
import { createPlaidLinkToken, exchangePlaidPublicToken } from '../../../operations';
import { requestOptions as options } from '../../../requestOptions';
import {
  useFundingSDKFlowSpecificState,
  useOneFundingDepComponents,
  useOneFundingDepHooks,
} from '../../context';
import { useOneFundingEntrypointDescriptor } from '../../context/useOneFundingEntrypointDescriptor';
import { useInvalidateFundingSDK, useLinkedBankAccount } from '../../data';
import { readLinkedAccounts } from '../../data/fundingData/findOutcome';
import { useShowLinkedAccounts, withBank } from '../../data/fundingData/showLinkedAccounts';
import {
  Body,
  InfoMessage,
  OtherMethodButton,
  OtherWays,
  useFundingTrackingWithDefaultProps,
  useOneFundingScreenCommonCallbacks,
  useOneFundingSend,
  useSubmitTelemetrics,
} from '../shared';
import { useTranslation } from './texts';

/**
 * Taken from the injected hook, so that linkBank can be a plain async function that is handed the
 * Plaid object instead of calling a hook.
 */
type Plaid = ReturnType<ReturnType<typeof useOneFundingDepHooks>['usePlaid']>;

/** With an item, that link is renewed. */
async function linkBank(
  plaid: Plaid,
  sdkMethod: FundingSDKMethod,
  known: readonly PlaidBankInfo[],
  item_id: string | undefined,
) {
  const { asset } = sdkMethod;
  // An undefined item_id asks for a new link. The Plaid parameters are spread last, so a key they
  // share with the two before them would win.
  const payload = { asset, item_id, ...plaid.createPlaidTokenParams };
  const linkToken = selectResult(await createPlaidLinkToken({ payload, options }))?.link_token;
  // This error, like the one for a bank with no account, ends in the catch of connect and is
  // reported as a failed link.
  if (!linkToken) throw new Error('No link token was given');
  const public_token = await plaid.openPlaidAndGetPublicToken(linkToken);
  // Kept as a function because it has two uses: as the first attempt, and again when a fresh read
  // of the accounts shows no sign of the link.
  const exchange = async () =>
    selectResult(
      await exchangePlaidPublicToken({ payload: { asset, public_token, item_id }, options }),
    )?.bank;
  // Tells from a fresh list whether the exchange took effect. When renewing, the same item must be
  // active again; for a new link, any id that was not known before counts. With A known and A and
  // B read back, B is the new bank, so known has to be the list from before the exchange.
  const isLinkedNow = ({ item_id: id, status }: PlaidBankInfo) =>
    item_id ? id === item_id && status === 'active' : known.every((bank) => bank.item_id !== id);
  // A token links once, however often it is sent, and another sign-in at the bank is much to ask.
  const bank = await sendOnce(
    exchange,
    async () => (await readLinkedAccounts(sdkMethod)).banks.find(isLinkedNow) ?? exchange(),
  );
  // Covers both a missing bank and an empty account list. The first account is the one that the
  // flow goes on with.
  if (!bank?.accounts[0]) throw new Error('The bank has no account');
  return { bank, linked: { itemId: bank.item_id, accountId: bank.accounts[0].account_id } };
}

export function useFiatDepositPlaidUSConnectScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Notification } = useOneFundingDepComponents();
  const plaid = useOneFundingDepHooks().usePlaid();
  const send = useOneFundingSend();
  const callbacks = useOneFundingScreenCommonCallbacks();
  const tracking = useFundingTrackingWithDefaultProps();
  const invalidate = useInvalidateFundingSDK();
  const submitTelemetrics = useSubmitTelemetrics();
  const { setResultPayloadForEntrypointType } = useOneFundingEntrypointDescriptor();
  const { withMutex, isExecuting } = useAsyncMutex();
  const [isUnavailable, setIsUnavailable] = useState(false);
  const { sdkMethod, flowKey, banks } = useLinkedBankAccount();
  const show = useShowLinkedAccounts(sdkMethod);
  const [itemId] = useFundingSDKFlowSpecificState(flowKey, 'itemId');
  // The texts and the request follow the bank found here, not the stored item id, so an id without
  // a matching bank leads to a new link.
  const renewed = findPlaidBankByItemId(getPlaidBanksByStatus(banks), itemId);

  async function connect() {
    if (!sdkMethod) return;
    tracking.plaidLinkingInitialized();
    submitTelemetrics('payment_method_link');
    try {
      const { bank, linked } = await linkBank(plaid, sdkMethod, banks, renewed?.item_id);
      // Set as soon as the link exists, before the lists are refreshed and SUCCESS moves the flow
      // on.
      setResultPayloadForEntrypointType({
        type: 'depositFiatPlaidUSConnectBankAccount',
        state: 'success',
        ...linked,
      });
      tracking.plaidLinkingSucceeded();
      // The new bank is put into the shown list first and the cached banks are invalidated after
      // that; both are awaited, so SUCCESS is sent last.
      await show(withBank(bank));
      await invalidate('LINKED_BANKS');
      send({ type: 'SUCCESS', data: { flowSpecific: { [flowKey]: linked } } });
    } catch (error) {
      // Compared by identity, so Plaid's opener has to reject with this very constant. Closing the
      // dialog counts as a cancellation: no ERROR is sent and the button can be pressed again.
      if (error === ERROR_THIRD_PARTY_FLOW_CLOSED_BY_USER) return tracking.plaidLinkingCancelled();
      // Stays set while the screen is mounted: it disables the button, shows the notice and offers
      // other methods.
      if (error instanceof ProviderUnavailableError) return setIsUnavailable(true);
      tracking.plaidLinkingFailed({
        errorDescription: error instanceof Error ? error.message : 'Unknown error',
      });
      // A link whose answer was lost may have been made all the same.
      void invalidate('LINKED_BANKS');
      send({ type: 'ERROR', routeParams: { error } });
    }
  }

  // The limit is ignored while connect runs. Otherwise the bank being linked could take the last
  // place and switch the texts to "full" just before the screen is left.
  const isFull = !isExecuting && getIsMaxAccountLimitsReached(getMiscellaneous(sdkMethod));
  const forNewBank = isFull ? 'full' : 'new';
  // A renewal goes before the limit because it takes up no new place: with the limit reached and a
  // bank to renew, the topic is "renewal" and the button stays enabled.
  const topic = renewed ? 'renewal' : forNewBank;
  return {
    ...callbacks,
    // To renew a link adds nothing.
    settingsLock: renewed ? undefined : 'holds',
    variant: 'centered-info',
    bodyMiddleContent: (
      <InfoMessage
        icon={{ type: 'VDSIcon', vdsIcon: Bank, tone: 'brand', circle: true }}
        text={t(`OneFunding.PlaidUS.Connect.${topic}.Text`)}
        title={t(`OneFunding.PlaidUS.Connect.${topic}.Title`, {
          bank: renewed?.institution_name ?? '',
        })}
      />
    ),
    bodyBottomContent: (
      <>
        {isUnavailable && (
          <Notification text={t('OneFunding.PlaidUS.Connect.Unavailable')} tone="neutral" />
        )}
        <Body.BottomButton
          disabled={topic === 'full' || isUnavailable}
          loading={isExecuting}
          onPress={() => void withMutex(connect)}
          text={t('OneFunding.PlaidUS.Connect.Button')}
        />
        {isUnavailable && <OtherMethodButton />}
        <OtherWays hasMethods={isUnavailable} />
      </>
    ),
  };
}

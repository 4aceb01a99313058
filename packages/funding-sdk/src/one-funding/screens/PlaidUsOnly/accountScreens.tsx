/*
 * Manages the US bank accounts linked through Plaid, for deposits and for instant withdrawals
 * (RTP). The management screen groups the accounts by bank and sends events to use, reconnect,
 * remove or add one. Which of the two flows is active comes from useLinkedBankAccount and decides
 * the notes, the tags and which accounts are disabled. The removal screen gets its account from
 * the route parameters, deletes it and updates the shown list before it reports success. A further
 * screen handles an account whose holder name doesn't match, and offers another account or a new
 * link.
 */
import { Warning } from '@frontend/design-system-icons';
import { useFormattingSettings } from '@frontend/formatting-core';
import { removeOnce } from '@frontend/zweb-internal-handlers';
import type { OneFundingScreenProps } from '../../../core/kit';
import type {
  FundingSDKListItem,
  FundingSDKPostNote,
  PlaidBankFullInfo,
} from '../../../core/types';
import {
  fundingSDKListItemHelpers,
  fundingSDKWithdrawalHelpers as plaidRTP,
  fundingSDKInstantDepositHelpers as plaidUS,
} from '../../../core/utils';
import {
  formatPlaidUSBalance,
  getFundingSDKGroupedListItemsForAccountsOfPlaidRTP,
  getFundingSDKGroupedListItemsForAccountsOfPlaidUS,
  getPlaidAccountItemTags,
} from '../../../core/utils/plaidListItems';
import { removePlaidAccount } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useOneFundingDepComponents, useOneFundingRouteParams } from '../../context';
import {
  useInvalidateFundingSDK,
  useLinkedBankAccount,
  usePlaidUSAccountNameValidation,
} from '../../data';
import { readLinkedAccounts } from '../../data/fundingData/findOutcome';
import {
  useShowLinkedAccounts,
  withoutBankAccount,
} from '../../data/fundingData/showLinkedAccounts';
import {
  Body,
  InfoMessage,
  PlaidRTPNotCapableNotification,
  PlaidUSBankReauthorizationNeededNotification,
  useOneFundingScreenCommonCallbacks,
  useOneFundingSend,
  useRemovalScreen,
} from '../shared';
import { useTranslation } from './texts';

/**
 * Chooses at most one note to show under a bank. A lapsed link comes first, in both flows, because
 * nothing else about the bank matters until it is renewed.
 */
function getBankNote(
  bank: PlaidBankFullInfo,
  flowKey: 'PlaidUSDeposit' | 'PlaidUSWithdrawalRTP',
): FundingSDKPostNote | undefined {
  if (plaidUS.getIsPlaidUSBankReauthorizationNeeded(bank))
    return {
      type: 'Plain',
      body: <PlaidUSBankReauthorizationNeededNotification bank={bank} flowKey={flowKey} />,
    };
  const incapable = bank.accounts.filter(plaidRTP.getIsPlaidRTPAccountNotCapable).length;
  if (flowKey === 'PlaidUSDeposit' || incapable === 0) return undefined;
  // Of three accounts, one incapable gives "someAccounts" and three give "bank". A bank with no
  // accounts has a count of zero and has already returned without a note.
  const variant = incapable < bank.accounts.length ? 'someAccounts' : 'bank';
  return { type: 'Plain', body: <PlaidRTPNotCapableNotification variant={variant} /> };
}

function useAccountGroups() {
  const { t } = useTranslation();
  const { sdkMethod, flowKey, isRTP } = useLinkedBankAccount();
  const { data: names } = usePlaidUSAccountNameValidation();
  const { hidesOwnAmounts } = useFormattingSettings();
  // Without a method there is nothing to group, and the screen shows its empty message. The return
  // must stay below the hooks, which React needs to run in the same order on every render.
  if (!sdkMethod) return [];
  const common = {
    sdkMethod,
    getGroupPostNote: (bank: PlaidBankFullInfo) => getBankNote(bank, flowKey),
  };
  if (isRTP) {
    return getFundingSDKGroupedListItemsForAccountsOfPlaidRTP({
      ...common,
      // Accounts that can't receive instant payments stay in the list but can't be chosen. The tag
      // below tells the user why.
      getIsDisabled: ({ account }) => plaidRTP.getIsPlaidRTPAccountNotCapable(account),
      getItemTags: ({ account, isReauthorizationNeeded }) =>
        getPlaidAccountItemTags({
          reauthorizationNeededText: t('OneFunding.PlaidUS.Accounts.LinkLapsed'),
          rtpNotCapableText: t('OneFunding.PlaidUS.Accounts.NotInstant'),
          isBankReauthorizationNeeded: isReauthorizationNeeded,
          isAccountRtpNotCapable: plaidRTP.getIsPlaidRTPAccountNotCapable(account),
        }),
    });
  }
  return getFundingSDKGroupedListItemsForAccountsOfPlaidUS({
    ...common,
    // One kind of tag is shown per account, the most pressing first: a lapsed link, then a name
    // that doesn't match, then the balance.
    getItemTags({ account, isReauthorizationNeeded: isBankReauthorizationNeeded }) {
      const reauthorizationNeededText = t('OneFunding.PlaidUS.Accounts.LinkLapsed');
      if (isBankReauthorizationNeeded)
        return getPlaidAccountItemTags({ reauthorizationNeededText, isBankReauthorizationNeeded });
      if (plaidUS.getIsPlaidUSAccountNameMismatch(plaidUS.getAccountValidationKey(account), names))
        return [{ text: t('OneFunding.PlaidUS.Accounts.NotYours'), tone: 'warning' }];
      const balance = formatPlaidUSBalance(account.balance);
      // The balance is left out when it can't be formatted or when the user's settings hide their
      // own amounts.
      return balance && !hidesOwnAmounts ? [balance] : [];
    },
  });
}

/** The connect screen renews the selected bank, so a new one begins with none. */
function useLinkAnotherButton() {
  const { t } = useTranslation();
  const send = useOneFundingSend();
  const { flowKey } = useLinkedBankAccount();
  return {
    text: t('OneFunding.PlaidUS.Accounts.Add'),
    // The computed key clears the state of the active flow alone, whether that is the deposit or
    // the withdrawal.
    onPress: () => send({ type: 'ADD_ADDRESS', data: { flowSpecific: { [flowKey]: undefined } } }),
  };
}

export function useFiatPlaidUsAccountManagementScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { SDKGroupedListItems } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  const groups = useAccountGroups();
  const linkAnother = useLinkAnotherButton();
  // Returns a handler for the given event, so that using and reconnecting an account share one way
  // of writing the pressed item into the flow state.
  const sendWith = (type: 'NEXT' | 'REAUTHORIZE_ACCOUNT') => (item: FundingSDKListItem) =>
    send({ type, data: fundingSDKListItemHelpers.getSDKStatePatch(item) });
  // The type check narrows the item to what the linkedAccount parameter accepts. Other items send
  // nothing.
  const remove = (item: FundingSDKListItem) =>
    item.type === 'PlaidUSAccount' &&
    send({ type: 'DELETE_ADDRESS', routeParams: { linkedAccount: item } });
  return {
    ...useOneFundingScreenCommonCallbacks(),
    title: t('OneFunding.PlaidUS.Accounts.Title'),
    bodyMiddleContent:
      groups.length === 0 ? (
        <InfoMessage title={t('OneFunding.PlaidUS.Accounts.Empty')} />
      ) : (
        <SDKGroupedListItems
          itemActions={[
            {
              id: 'edit',
              label: t('OneFunding.PlaidUS.Accounts.Reconnect'),
              eventHandler: sendWith('REAUTHORIZE_ACCOUNT'),
            },
            { id: 'delete', label: t('OneFunding.PlaidUS.Accounts.Remove'), eventHandler: remove },
          ]}
          onItemPress={sendWith('NEXT')}
          sdkGroupedListItems={groups}
        />
      ),
    bodyBottomContent: <Body.BottomButton {...linkAnother} emphasis="medium" />,
  };
}

export function useFiatDepositPlaidUSAccountDeleteConfirmationScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const send = useOneFundingSend();
  const invalidate = useInvalidateFundingSDK();
  const { sdkMethod } = useLinkedBankAccount();
  const show = useShowLinkedAccounts(sdkMethod);
  // Both are undefined when the screen is opened without a linked account. The texts then fall
  // back to general wording, and remove returns without sending a request.
  const { account, bank } = useOneFundingRouteParams().linkedAccount?.data ?? {};
  return useRemovalScreen({
    title: t('OneFunding.PlaidUS.Remove.Title'),
    subtitle: t('OneFunding.PlaidUS.Remove.Text', {
      account: account?.account_name ?? t('OneFunding.PlaidUS.Remove.Account'),
      bank: bank?.institution_name ?? '',
    }),
    buttonText: t('OneFunding.PlaidUS.Accounts.Remove'),
    describeFailure: () => t('OneFunding.PlaidUS.Remove.Failed'),
    async remove() {
      if (!account || !bank) return;
      const payload = { item_id: bank.item_id, account_id: account.account_id };
      // Whether the account is gone is judged over the accounts of all banks together, so it also
      // holds when the bank itself has vanished from the list. The linked banks are reloaded after
      // success and failure alike, and an error still passes through finally and skips the steps
      // below.
      await removeOnce(
        () => removePlaidAccount({ payload, options: requestOptions }),
        async () =>
          (await readLinkedAccounts(sdkMethod)).banks
            .flatMap(({ accounts }) => accounts)
            .every(({ account_id }) => account_id !== account.account_id),
      ).finally(() => void invalidate('LINKED_BANKS'));
      // The account leaves the shown list before SUCCESS, so the next screen doesn't offer it
      // again while the reload is under way.
      await show(withoutBankAccount(account.account_id));
      send({ type: 'SUCCESS' });
    },
  });
}

/**
 * Both ways out lead to a different account: one goes back to the linked ones, the other clears
 * the selected bank and starts a new link. There is no button for going on with the mismatched
 * account.
 */
export function useFiatDepositPlaidUsNameMismatchScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const send = useOneFundingSend();
  const linkAnother = useLinkAnotherButton();
  return {
    ...useOneFundingScreenCommonCallbacks(),
    variant: 'centered-info',
    bodyMiddleContent: (
      <InfoMessage
        icon={{ type: 'VDSIcon', vdsIcon: Warning, tone: 'warning', circle: true }}
        text={t('OneFunding.PlaidUS.NameMismatch.Text')}
        title={t('OneFunding.PlaidUS.NameMismatch.Title')}
      />
    ),
    bodyBottomContent: (
      <Body.BottomButtonsGroup
        buttons={[
          {
            text: t('OneFunding.PlaidUS.NameMismatch.Choose'),
            onPress: () => send({ type: 'LIST_ADDRESSES' }),
          },
          { ...linkAnother, emphasis: 'none' },
        ]}
      />
    ),
  };
}

/*
 * Lists the connected PayPal accounts and lets the user pick one to pay from, remove one or
 * connect another. The screen changes nothing itself: each action sends an event, with the account
 * id in the flow state for a choice and the whole account in the route parameters for a removal.
 * The list comes from the private store, while the limit on further accounts comes from
 * usePayPalAccounts.
 */
import type { OneFundingScreenProps } from '../../../core/kit';
import type { FundingSDKListItem } from '../../../core/types';
import { useFundingSDKPrivateStore, useOneFundingDepComponents } from '../../context';
import { Body, useOneFundingScreenCommonCallbacks, useOneFundingSend } from '../shared';
import { usePayPalAccounts } from './payPalAccounts';
import { useTranslation } from './texts';

/**
 * List items are a union of several types, so the account can be read only after the type check.
 * Another kind of item gives undefined, and the handlers below then send no account.
 */
const accountOf = (item: FundingSDKListItem) =>
  item.type === 'PayPalAccount' ? item.data.account : undefined;

export function useFiatDepositPayPalAccountManagementScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { SDKGroupedListItems, Text } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  const { isFull } = usePayPalAccounts();
  const groups = useFundingSDKPrivateStore().getSDKGroupedListItems('AddressesOfMethod');
  const choose = (item: FundingSDKListItem) =>
    send({
      type: 'NEXT',
      data: { flowSpecific: { PayPalDeposit: { accountId: accountOf(item)?.account_id } } },
    });
  const remove = {
    id: 'remove',
    label: t('OneFunding.PayPal.Remove.Button'),
    // The delete confirmation screen reads this route parameter for the id to remove and the name
    // to show.
    eventHandler: (item: FundingSDKListItem) =>
      send({ type: 'DELETE_ADDRESS', routeParams: { payPalAccount: accountOf(item) } }),
  };

  return {
    ...useOneFundingScreenCommonCallbacks(),
    title: t('OneFunding.PayPal.Accounts.Title'),
    bodyMiddleContent: (
      <Body.MiddleLayout topContentEmpty>
        <SDKGroupedListItems
          itemActions={[remove]}
          onItemPress={choose}
          sdkGroupedListItems={groups}
        />
        {(isFull || groups.length === 0) && (
          <Text textAlign="center" tone="neutral" type="body2">
            {t(isFull ? 'OneFunding.PayPal.Connect.limit' : 'OneFunding.PayPal.Accounts.Empty')}
          </Text>
        )}
      </Body.MiddleLayout>
    ),
    bodyBottomContent: (
      <Body.BottomButton
        disabled={isFull}
        emphasis="medium"
        onPress={() => send({ type: 'ADD_ADDRESS' })}
        text={t('OneFunding.PayPal.Accounts.Add')}
      />
    ),
  };
}

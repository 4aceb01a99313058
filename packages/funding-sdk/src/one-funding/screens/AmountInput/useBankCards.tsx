import { Bank } from '@frontend/design-system-icons';
import type { ReactNode } from 'react';
import { getCardDigits } from '../../../cards/cardLook';
import { fundingSDKCommonHelpers, fundingSDKWithdrawalHelpers } from '../../../core/utils';
import { CARD_ICON } from '../../../core/utils/cardIcon';
import { useFundingSDKPrivateStore } from '../../context';
import {
  type SelectedItemDescriptor,
  useLinkedBankAccount,
  useSelectedAccountNameMismatch,
  useSelectedItemCardForBank,
  useSelectedItemCardForSEPAMode,
} from '../../data';
import {
  PlaidRTPNotCapableNotification,
  PlaidUSBankReauthorizationNeededNotification,
  useOneFundingSend,
  usePlaidUSNameMismatchNavigation,
} from '../shared';
import { useTranslation } from './texts';

interface BankCards {
  bankCard?: SelectedItemDescriptor;
  /** Takes the place of the method's card. */
  schemeCard?: SelectedItemDescriptor;
  /** Why the chosen account can't be used. */
  bankWarning?: ReactNode;
  lacksBank?: boolean;
}

/** The account or card that pays. Nothing for a method that has none. */
export function useBankCards(isFocused: boolean): BankCards {
  const { t } = useTranslation();
  const send = useOneFundingSend();
  const onPress = () => send({ type: 'LIST_ADDRESSES' });
  const europeanBank = useSelectedItemCardForBank(onPress).descriptor;
  const schemeCard = useSelectedItemCardForSEPAMode(() =>
    send({ type: 'LIST_PAYMENT_SCHEMES' }),
  ).descriptor;
  const {
    sdkMethod,
    flowKey,
    isRTP,
    selectedBankAccount,
    sdkListItemOfSelectedBank: item,
  } = useLinkedBankAccount(isFocused);
  const creditCard = useFundingSDKPrivateStore(
    (store) => store.sdkPaymentMethodForAsset?.selectedCard,
    isFocused,
  );
  usePlaidUSNameMismatchNavigation({
    isPlaidUSDeposit: sdkMethod?.flowKey === 'PlaidUSDeposit',
    selectedAccountNameMismatch: useSelectedAccountNameMismatch({ isReactive: isFocused }),
    isFocused,
  });

  if (sdkMethod?.flowKey === 'CardPayDeposit') {
    const itemTitle = creditCard
      ? (creditCard.card_type ?? sdkMethod.texts.displayName)
      : t('OneFunding.AmountInput.ChooseCard');
    const itemDescription = creditCard && getCardDigits(creditCard);
    return {
      bankCard: { cardProps: { itemTitle, itemDescription, itemIcon: CARD_ICON, onPress } },
      lacksBank: !creditCard,
    };
  }
  if (sdkMethod?.flowKey === 'PlaidEUDeposit') return { bankCard: europeanBank, schemeCard };
  if (sdkMethod?.flowKey !== flowKey) return {};
  if (!selectedBankAccount || !item) {
    const itemTitle = t('OneFunding.AmountInput.ChooseAccount');
    const itemIcon = { type: 'VDSIcon', vdsIcon: Bank } as const;
    return { bankCard: { cardProps: { itemTitle, itemIcon, onPress } }, lacksBank: true };
  }

  const { account, bankInfo } = selectedBankAccount;
  const { itemTitle, itemDescription, itemIcon } = item;
  const bankCard = { cardProps: { itemTitle, itemDescription, itemIcon, onPress } };
  if (fundingSDKCommonHelpers.getIsPlaidUSBankReauthorizationNeeded(bankInfo)) {
    const bankWarning = (
      <PlaidUSBankReauthorizationNeededNotification
        accountId={account.account_id}
        bank={bankInfo}
        flowKey={flowKey}
      />
    );
    return { bankCard, bankWarning, lacksBank: true };
  }
  return isRTP && fundingSDKWithdrawalHelpers.getIsPlaidRTPAccountNotCapable(account)
    ? { bankCard, bankWarning: <PlaidRTPNotCapableNotification />, lacksBank: true }
    : { bankCard };
}

/*
 * Lists the banks that can pay in the currency to be spent and reports the chosen one through a
 * callback from the route parameters. Another callback serves customers who want a different
 * method. Apart from going back, the screen doesn't navigate itself, so the caller decides what
 * follows.
 */
import type { PaymentMethods } from '@frontend/cts-core';
import {
  Actions,
  OtherAction,
  QueryState,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { PlaidBankListItem } from './PlaidBankListItem';
import { useTranslation } from './texts';
import { useSelectPaymentMethod } from './useSelectPaymentMethod';

export interface PlaidEuBankSelectionParams {
  spendAsset: string;
  receiveAsset: string;
  onInstitutionSelected: (institution: { institution_id: string; name: string }) => void;
  onOtherMethodSelected: () => void;
}

/** Those of the customer's banks that can pay in the currency, each once. */
function listBanks({ fpsPlaid }: PaymentMethods, spendAsset: string) {
  // Keyed by institution, so two accounts at one bank give one row. The later account's name wins,
  // but the row keeps the place of the first.
  const names = new Map<string, string>();
  for (const { asset, institution_id, institution_name = '' } of fpsPlaid.values()) {
    // Accounts without an institution id are left out, because the id is both the row's key and
    // what the caller receives.
    if (asset === spendAsset && institution_id) names.set(institution_id, institution_name);
  }
  return Array.from(names, ([institution_id, name]) => ({ institution_id, name }));
}

/** By open banking, it is a bank that pays: the customer says which before any money moves. */
export function PlaidEuBankSelectionScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { spendAsset, receiveAsset, onInstitutionSelected, onOtherMethodSelected } =
    useRouteParams<'PlaidEuBankSelection'>();
  const { selectablePaymentMethods } = useSelectPaymentMethod();
  // A press on a bank counts only while this screen is focused, so that a second tap during the
  // change to the next screen doesn't report a bank twice.
  return (
    <Screen
      footer={
        <Actions>
          <OtherAction
            onPress={onOtherMethodSelected}
            text={t('PAYMENT_METHOD.CHOOSE_BANK.OTHER_METHOD')}
          />
        </Actions>
      }
      hasSafeArea
      header={
        <Screen.NavBar
          onBack={() => navigation.goBack()}
          title={t('PAYMENT_METHOD.CHOOSE_BANK.TITLE')}
        />
      }
      scrollable
      spacingHorizontal={5}
    >
      <Text spacingVertical={4} tone="neutral" type="body2">
        {t('PAYMENT_METHOD.CHOOSE_BANK.BODY', { spendAsset, receiveAsset })}
      </Text>
      <QueryState name="payment-banks" query={selectablePaymentMethods}>
        {(methods) =>
          listBanks(methods, spendAsset).map((bank) => (
            <PlaidBankListItem
              key={bank.institution_id}
              {...bank}
              onPress={() => navigation.isFocused() && onInstitutionSelected(bank)}
            />
          ))
        }
      </QueryState>
    </Screen>
  );
}

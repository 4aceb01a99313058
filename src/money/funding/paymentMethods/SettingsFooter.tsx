/*
 * Offers the buttons at the foot of the payment methods page: at most one that adds a method, and
 * one that starts a deposit. getAddButton makes the choice from the instant methods and the
 * profile's country, and SettingsFooter uses the result as a key into its table of buttons. The
 * choice needs no hooks, so it can be tested without rendering.
 */
import { data, type InstantMethods } from '@frontend/cts-core';
import { Button, ButtonGroup } from '@frontend/design-system-ui-kit-mobile';
import { useStartOneFunding } from '@frontend/funding-mobile';
import { accountProfileCountrySelector } from '@frontend/monorepo-user-account-legacy';
import { isPlaidLinkAvailable } from '@frontend/plaid';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../base/navigation';
import {
  canAddCreditCardSelector,
  creditCardsAvailableSelector,
  useAddCreditOrDebitCard,
  usePlaidLink,
} from '../../../trading/trade';

import { useTranslation } from './texts';

const SHEET = 'ACCESSIBILITY.TRADE_DEFINE_VIEW.PAYMENT_METHOD_SHEET';

/**
 * A method that is absent counts as closed, like a disabled one; an entry without the disabled
 * flag is open.
 */
const isOpen = (method: InstantMethods[string] | undefined) =>
  method !== undefined && !method.disabled;

/** A SEPA mandate alone gives no button: it is made only beside a card. */
export function getAddButton(methods: InstantMethods, country: string | undefined) {
  // All three conditions are needed: an open achPlaid still gives false for 'GB' or for an unknown
  // country.
  const isBankOpen = isPlaidLinkAvailable && country === 'US' && isOpen(methods.achPlaid);
  // Cards are asked first. If one can be added, an open bank in the US turns 'card' into 'any',
  // while the same methods in 'GB' give 'card'.
  if (creditCardsAvailableSelector(methods) && canAddCreditCardSelector(methods))
    return isBankOpen || isOpen(methods.sepaDirectDebitAdyen) ? 'any' : 'card';
  return isBankOpen ? 'bank' : undefined;
}

export function SettingsFooter() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const startOneFunding = useStartOneFunding();
  const { openPlaidLink } = usePlaidLink();
  const addCard = useAddCreditOrDebitCard();
  const country = useSelector(accountProfileCountrySelector);
  // The empty object lets getAddButton run before the query has data; no bank counts as open then.
  const { data: methods = {} } = data.getInstantMethods.useGetInstantMethods();
  const title = t('ADD_FUNDING.ADD_PAYMENT_METHOD_SHORT');
  const add = getAddButton(methods, country);
  // The keys must match what getAddButton returns. All three elements are created at each render,
  // but only the chosen one is mounted.
  const buttons = {
    any: (
      <Button
        accessibilityHint={t(`${SHEET}.ADD_HINT`)}
        onPress={() => navigation.navigate('AddPaymentMethodPanel', { title })}
        size="xxl"
        text={title}
      />
    ),
    card: <Button onPress={addCard} size="xxl" text={t('ADD_FUNDING.CARD.TITLE_SHORT')} />,
    bank: (
      <Button
        accessibilityHint={t(`${SHEET}.ADD_ACH_HINT`)}
        onPress={() => openPlaidLink()}
        size="xxl"
        text={t('ADD_FUNDING.ACH_PLAID.TITLE_SHORT')}
      />
    ),
  };
  // With nothing to add, the first slot is undefined and the deposit button takes the high
  // emphasis; beside an add button it steps back to medium.
  return (
    <ButtonGroup
      alignment="inline"
      gap={3}
      itemFlex={false}
      buttons={[
        add && buttons[add],
        <Button
          key="deposit"
          emphasis={add ? 'medium' : 'high'}
          onPress={() => startOneFunding({ type: 'deposit' })}
          size="xxl"
          text={t('ADD_FUNDING.DEPOSIT')}
        />,
      ]}
      spacingHorizontal={5}
    />
  );
}

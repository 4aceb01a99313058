/*
 * Shows the customer's payment methods in sections and lets them choose one or go on to add
 * another. The route's rules decide which balances are listed, how each method is adapted and
 * which rows are disabled. A press goes to `useChooseMethod`, which selects the method and closes
 * the sheet, or first sends the customer to wallet setup or to relink a bank. A subscription that
 * lives as long as the sheet keeps late answers from selecting anything.
 */
import type { PaymentMethod, PaymentMethods } from '@frontend/cts-core';
import { Plus } from '@frontend/design-system-icons';
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  Button,
  FailureMessage,
  Layout,
  LoadingSpinner,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { closeThen } from '@frontend/hooks';
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { Subscription } from 'rxjs';
import { useRootNavigation, useRouteParams } from '../../../../base/navigation';
import { isWalletPayCreditCardEnabledSelector } from '../../../../base/preferences';

import { useRelinkBank } from '../banks';
import { toStoredMethod } from '../methods';
import {
  isBalanceListed,
  isMethodDisabled,
  type PaymentRules,
  toAllowedMethod,
} from '../paymentRules';
import { useTranslation } from '../texts';
import { useSelectPaymentMethod } from '../useSelectPaymentMethod';
import { walletPayService } from '../WalletPayService';
import { WALLET_TYPE } from '../wallet/deviceWallet';
import { useWaysToAdd } from './AddPaymentMethodPanel';
import { chooseWallet } from './chooseWallet';
import { MethodRow } from './MethodRow';

function toSections(methods: PaymentMethods, rules: PaymentRules) {
  // Only the device's own wallet is offered, and only if it was available at the start, even if
  // the data holds the other one as well.
  const wallet = walletPayService.available ? methods[WALLET_TYPE] : undefined;
  const sections: { name: 'BALANCES' | 'CARDS' | 'BANKS'; rows: PaymentMethod[] }[] = [
    {
      name: 'BALANCES',
      rows: [...methods.balance.values()].filter((method) => isBalanceListed(method, rules)),
    },
    { name: 'CARDS', rows: [...methods.creditCard.values(), ...(wallet ? [wallet] : [])] },
    {
      name: 'BANKS',
      rows: [
        ...methods.achPlaid.values(),
        ...methods.sepaDirectDebitAdyen.values(),
        ...methods.fpsPlaid.values(),
        ...methods.ivy.values(),
      ],
    },
  ];
  // Empty sections are dropped, so that no heading stands without rows.
  return sections.filter(({ rows }) => rows.length > 0);
}

function useChooseMethod() {
  const navigation = useRootNavigation();
  const { selectPaymentMethod } = useSelectPaymentMethod();
  const enableCreditCard = useSelector(isWalletPayCreditCardEnabledSelector);
  const relink = useRelinkBank();
  // `Subscription.EMPTY` is already closed, so nothing can be selected until the effect below has
  // put an open one in its place.
  const lifetime = useRef(Subscription.EMPTY);

  useEffect(() => {
    // Made in the effect and not as the ref's first value, because an effect that is run again
    // after its cleanup needs a fresh, open subscription.
    lifetime.current = new Subscription();
    return () => lifetime.current.unsubscribe();
  }, []);

  return (method: PaymentMethod) => {
    function select() {
      // Closed after the first selection or once the sheet is gone. A second tap, or a wallet
      // check that finishes late, therefore can't select again or go back one screen too many.
      if (lifetime.current.closed) return;
      // Closed before selecting, which also ends any wait for a return from wallet setup.
      lifetime.current.unsubscribe();
      selectPaymentMethod(method);
      navigation.goBack();
    }
    if (method.type === 'apple' || method.type === 'google') {
      void chooseWallet({ method, enableCreditCard, select, lifetime: lifetime.current });
    } else if (method.type === 'achPlaid' && method.status === 'needs_update') {
      // Nothing is selected here: the bank must be linked again first, so the sheet stays as it
      // is.
      relink(method.item_id);
    } else select();
  };
}

export function PaymentMethodPanel() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // Opened without parameters, the panel has no rules and so restricts nothing by itself.
  const rules = useRouteParams<'PaymentMethodPanel'>() ?? {};
  const { selectablePaymentMethods: methods, legacyPaymentMethod: selected } =
    useSelectPaymentMethod();
  const choose = useChooseMethod();
  // True only if a list of types is given and holds nothing but balances. Without a list the
  // result is undefined, which the comparison turns into false.
  const paysFromBalance = rules.allowedTypes?.every((type) => type === 'balance') === true;
  const canAdd = useWaysToAdd().some(({ onPress }) => onPress) && !paysFromBalance;
  // Comparing with false lets a missing list pass: no `allowedTypes` gives undefined and counts as
  // allowed, whereas `['creditCard']` gives false and rules bank payment out.
  const canBankPay =
    rules.allowedTypes?.includes('achPlaid') !== false &&
    rules.allowedAssets?.includes('USD') !== false;
  const addTitle = t('PAYMENT_METHOD.ADD');

  // The adapted method, not the usual one, is used for the key, the disabled state and the press,
  // so what is selected is what the row shows.
  function toRow(usual: PaymentMethod) {
    const method = toAllowedMethod(usual, rules);
    // The type is part of the key and of the comparison with the selection, so equal ids of
    // different types aren't mixed up.
    const { type, id } = toStoredMethod(method);
    return (
      <MethodRow
        key={`${type}:${id}`}
        disabled={isMethodDisabled(method, rules)}
        method={method}
        onPress={() => choose(method)}
        selected={type === selected?.type && id === selected.id}
      />
    );
  }

  // These parts don't exclude each other. After a partial failure the loaded sections stay
  // visible, with the failure message and its retry below them.
  return (
    <BottomSheet isScreensPanel scrollable title={t('PAYMENT_METHOD.TITLE')}>
      <Layout gap={4} spacingHorizontal={BOTTOM_SHEET_SPACING} testID="PaymentMethodPanel">
        {paysFromBalance && rules.allowedAssets && (
          <Text tone="neutral" type="body2">
            {t('PAYMENT_METHOD.ONLY_BALANCE', { assets: rules.allowedAssets.join(' / ') })}
          </Text>
        )}
        {methods.isPending && <LoadingSpinner size="lg" spacingVertical={9} />}
        {methods.data &&
          toSections(methods.data, rules).map(({ name, rows }) => (
            <Layout key={name}>
              <Text accessibilityRole="header" spacingBottom={1} tone="neutral" type="label2">
                {t(`PAYMENT_METHOD.SECTION.${name}`)}
              </Text>
              {rows.map(toRow)}
            </Layout>
          ))}
        {methods.isError && (
          <FailureMessage
            {...(methods.data && { body: t('PAYMENT_METHOD.PARTLY_LOADED') })}
            isRetrying={methods.isFetching}
            onRetry={methods.refetch}
          />
        )}
        {canAdd && (
          <Button
            emphasis="medium"
            iconStart={Plus}
            onPress={() =>
              closeThen(navigation, () =>
                navigation.navigate('AddPaymentMethodPanel', { title: addTitle, canBankPay }),
              )
            }
            size="xl"
            text={addTitle}
          />
        )}
      </Layout>
    </BottomSheet>
  );
}

/*
 * Lists the customer's payment methods in sections by kind, and has a skeleton of the same layout
 * for the time before they are known. The methods arrive as maps, whose values become rows. The
 * balance section is always drawn, with a hint when it has no rows, while each other section
 * appears only if it has something to show.
 */
import type { PaymentMethods } from '@frontend/cts-core';
import { Foundation } from '@frontend/design-system-core';
import { Cash } from '@frontend/design-system-icons';
import { Layout, ListItem, Skeleton, Text } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useUSDGAutoConvert } from '../../markets';
import { useRelinkBank } from '../../trade/payment/banks';
import { MethodRow } from '../../trade/payment/PaymentMethodPanel/MethodRow';
import { walletPayService } from '../../trade/payment/WalletPayService';
import { WALLET_TYPE } from '../../trade/payment/wallet/deviceWallet';
import { CardRow } from './CardRow';
import { useTranslation } from './texts';

/**
 * Each name is also part of a text key: 'ACH' reads FUNDING.METHODS.ACH.HEADING. A new name
 * therefore needs a heading among the texts.
 */
type Section = 'BALANCE' | 'ACH' | 'CARD' | 'SEPA_DIRECT_DEBIT' | 'OTHERS';

function MethodsSection({ name, children }: { name: Section; children: ReactNode }) {
  const { t } = useTranslation();
  return (
    <Layout>
      <Text accessibilityRole="header" spacingBottom={1} tone="neutral" type="label2">
        {t(`FUNDING.METHODS.${name}.HEADING`)}
      </Text>
      {children}
    </Layout>
  );
}

/**
 * Also shown to a customer who does hold assets, when none of them passes the balance filter
 * below.
 */
function EmptyBalanceRow() {
  const { t } = useTranslation();
  return (
    <ListItem icon={<ListItem.CircleIcon icon={Cash} tone="neutral" />}>
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel>{t('FUNDING.METHODS.BALANCE.EMPTY')}</ListItem.LeftPrimaryLabel>
        <ListItem.SecondaryLabel>{t('FUNDING.METHODS.BALANCE.EMPTY_HINT')}</ListItem.SecondaryLabel>
      </ListItem.Left>
    </ListItem>
  );
}

export function PaymentMethodsList({ paymentMethods }: { paymentMethods: PaymentMethods }) {
  const { isAutoConvertInTradeEnabled } = useUSDGAutoConvert();
  // Given to bank rows whose status is 'needs_update', and those alone can be pressed for it.
  // Relinking goes by `item_id`, whereas the row key adds `account_id`, since one linked item can
  // hold several accounts.
  const relink = useRelinkBank();
  const { creditCard, achPlaid, sepaDirectDebitAdyen } = paymentMethods;
  // Keeps fiat, and USDG only while auto-convert is on. Out of USD, USDG and a BTC balance of
  // another category, USD and USDG remain with auto-convert, and USD alone without it.
  const balances = [...paymentMethods.balance.values()].filter(
    ({ category, code }) => category === 'fiat' || (code === 'USDG' && isAutoConvertInTradeEnabled),
  );
  // The wallet is looked up only where the service is available on this device. Otherwise it stays
  // undefined and its section is left out, even if the customer's methods include one.
  const wallet = walletPayService.available ? paymentMethods[WALLET_TYPE] : undefined;
  return (
    <Layout gap={6} spacingTop={4}>
      <MethodsSection name="BALANCE">
        {balances.length === 0 && <EmptyBalanceRow />}
        {balances.map((method) => (
          <MethodRow key={method.code} method={method} />
        ))}
      </MethodsSection>
      {achPlaid.size > 0 && (
        <MethodsSection name="ACH">
          {[...achPlaid.values()].map((method) => (
            <MethodRow
              key={`${method.item_id}-${method.account_id}`}
              method={method}
              onPress={method.status === 'needs_update' ? () => relink(method.item_id) : undefined}
            />
          ))}
        </MethodsSection>
      )}
      {creditCard.size > 0 && (
        <MethodsSection name="CARD">
          {[...creditCard.values()].map((card) => (
            <CardRow key={card.account_id} card={card} />
          ))}
        </MethodsSection>
      )}
      {sepaDirectDebitAdyen.size > 0 && (
        <MethodsSection name="SEPA_DIRECT_DEBIT">
          {[...sepaDirectDebitAdyen.values()].map((method) => (
            <MethodRow key={method.account_id} method={method} />
          ))}
        </MethodsSection>
      )}
      {wallet && (
        <MethodsSection name="OTHERS">
          <MethodRow method={wallet} />
        </MethodsSection>
      )}
    </Layout>
  );
}

/**
 * `styles` is declared at the end of the module. That works because it is read on render, after
 * the module has been evaluated.
 */
const SkeletonRow = () => <Skeleton spacingVertical={2} style={styles.row} />;

/**
 * Repeats the gap and top spacing of the real list, so the content shifts less when it arrives.
 * The row counts are placeholders and say nothing of how many methods will follow.
 */
export const PaymentMethodsListSkeleton = () => (
  <Layout gap={6} spacingTop={4}>
    <MethodsSection name="BALANCE">
      <SkeletonRow />
      <SkeletonRow />
      <SkeletonRow />
    </MethodsSection>
    <MethodsSection name="OTHERS">
      <SkeletonRow />
    </MethodsSection>
  </Layout>
);

/**
 * The fixed height gives the placeholder a size, as it has no content.
 */
const styles = StyleSheet.create({ row: { height: 48, borderRadius: Foundation.borderRadius[4] } });

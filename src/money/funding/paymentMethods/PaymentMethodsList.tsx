/*
 * Lays out a customer's payment methods as headed sections, from cash balances through banks,
 * cards and direct debit to a mixed last group. PaymentMethodsList receives maps that its caller
 * has loaded, filters or joins them, and hands each entry to a row component. Headed sections go
 * through MethodsSection, so a heading follows from the section's name alone. A row that leads to
 * the linked accounts closes the list under no heading. The skeleton reuses the same frame for the
 * time before there is data.
 */
import type { PaymentMethods } from '@frontend/cts-core';
import { Foundation } from '@frontend/design-system-core';
import { Bank, Cash } from '@frontend/design-system-icons';
import {
  Container,
  Layout,
  ListItem,
  Skeleton,
  Text,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useRootNavigation } from '../../../base/navigation';
import { useUSDGAutoConvert } from '../../../markets/markets';
import { MethodRow, useRelinkBank, WALLET_TYPE, walletPayService } from '../../../trading/trade';

import { CardRow } from './CardRow';
import { useTranslation } from './texts';

/**
 * Each name becomes part of a text key, so a new member also needs a heading in the texts: 'ACH'
 * reads FUNDING.METHODS.ACH.HEADING, which is 'Bank accounts'.
 */
type Section = 'BALANCE' | 'ACH' | 'CARD' | 'SEPA_DIRECT_DEBIT' | 'OTHERS';

/**
 * Gives rows the same side padding with or without a heading; the linked accounts row uses it
 * directly.
 */
const Rows = ({ children }: { children: ReactNode }) => (
  <Container horizontalPaddingSize="md" verticalPaddingSize="none">
    {children}
  </Container>
);

interface MethodsSectionProps {
  name: Section;
  /**
   * Sits at the far end of the heading's line. Only the card section passes one, its fees link.
   */
  action?: ReactNode;
  children: ReactNode;
}

function MethodsSection({ name, action, children }: MethodsSectionProps) {
  const { t } = useTranslation();
  return (
    <Layout>
      <Layout align="center" horizontal justify="between" spacingBottom={3}>
        <Text accessibilityRole="header" tone="neutral" type="label2">
          {t(`FUNDING.METHODS.${name}.HEADING`)}
        </Text>
        {action}
      </Layout>
      <Rows>{children}</Rows>
    </Layout>
  );
}

function CardFees() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // Translated here and passed as a route parameter, so the sheet receives finished words and not
  // a key.
  const body = t('PTL.CONFIRM.INFO.CARD_PROCESSING_FEE_BODY');
  return (
    <TextLink
      onPress={() => navigation.navigate('PaymentMethodsFeeBottomSheet', { body })}
      text={t('FUNDING.METHODS.CARD.FEES')}
    />
  );
}

/** The accounts that deposits come from. They pay for no trade by themselves. */
function LinkedAccountsRow() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <ListItem
      icon={<ListItem.CircleIcon icon={Bank} tone="neutral" />}
      onPress={() =>
        navigation.navigate('FundingModal', { screen: 'FiatFundingLinkedAccountsList' })
      }
      showNavigationHint
    >
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel wrap>{t('FUNDING.METHODS.LINKED')}</ListItem.LeftPrimaryLabel>
        <ListItem.SecondaryLabel wrap>{t('FUNDING.METHODS.LINKED_HINT')}</ListItem.SecondaryLabel>
      </ListItem.Left>
    </ListItem>
  );
}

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

/**
 * The balance section stands even when it is empty, with a placeholder row, while the others
 * vanish with their entries. A bank row can be pressed only in the status 'needs_update', and the
 * press relinks by item_id; its key adds account_id because one item can hold several accounts.
 * Keys in the last section start with the type, since entries of two maps are mixed there and
 * equal account ids would otherwise collide.
 */
export function PaymentMethodsList({ paymentMethods }: { paymentMethods: PaymentMethods }) {
  const { isAutoConvertInTradeEnabled } = useUSDGAutoConvert();
  const relink = useRelinkBank();
  const { creditCard, achPlaid, sepaDirectDebitAdyen, fpsPlaid, ivy } = paymentMethods;
  // Keeps fiat balances, and USDG only while auto-convert in trades is on. Of USD, BTC and USDG,
  // the customer sees USD and USDG with the setting on, and USD alone with it off.
  const balances = [...paymentMethods.balance.values()].filter(
    ({ category, code }) => category === 'fiat' || (code === 'USDG' && isAutoConvertInTradeEnabled),
  );
  // Where the pay service is not available, the wallet is left out even if the loaded methods
  // contain one.
  const wallet = walletPayService.available ? paymentMethods[WALLET_TYPE] : undefined;
  const others = [...fpsPlaid.values(), ...ivy.values()];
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
        <MethodsSection action={<CardFees />} name="CARD">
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
      {(wallet || others.length > 0) && (
        <MethodsSection name="OTHERS">
          {wallet && <MethodRow method={wallet} />}
          {others.map((method) => (
            <MethodRow key={`${method.type}-${method.account_id}`} method={method} />
          ))}
        </MethodsSection>
      )}
      <Rows>
        <LinkedAccountsRow />
      </Rows>
    </Layout>
  );
}

/**
 * Reads styles, which is declared further down. That works because this body runs at render, after
 * the whole module has been evaluated.
 */
const SkeletonRow = () => <Skeleton spacingVertical={2} style={styles.row} />;

/**
 * Has real headings and the spacing of the real list, so the cash section keeps its place when the
 * data arrives.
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

const styles = StyleSheet.create({ row: { height: 48, borderRadius: Foundation.borderRadius[4] } });

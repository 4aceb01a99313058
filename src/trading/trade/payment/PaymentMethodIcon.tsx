/*
 * Picks the picture for a payment method by its type and centres it in a box of fixed size. Cards
 * and banks fall back to a generic icon when the brand or institution is unknown.
 */
import type { PaymentMethod } from '@frontend/cts-core';
import { Bank, CreditCard } from '@frontend/design-system-icons';
import { CircleIcon } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';
import { TradeAssetIcon } from '../../../markets/markets';
import {
  CreditCardIcon,
  hasCardMark,
  IvyIcon,
  PlaidInstitutionIcon,
  WalletPayMark,
} from './PaymentMethodMarks';

function Mark({ method }: { method: PaymentMethod }) {
  switch (method.type) {
    case 'balance':
      return <TradeAssetIcon asset={method.code} assetClass="currency" size="lg" />;
    // Both wallets share one mark, because `WalletPayMark` is already settled by the device's
    // wallet and not by the method.
    case 'apple':
    case 'google':
      return <WalletPayMark />;
    case 'creditCard':
      // The check has to come first: `CreditCardIcon` draws an empty view for a type it has no
      // mark for, so the row would seem to lack its icon.
      return hasCardMark(method.card_type) ? (
        <CreditCardIcon type={method.card_type} />
      ) : (
        <CircleIcon emphasis="low" icon={CreditCard} size="md" />
      );
    case 'achPlaid':
    case 'sepaDirectDebitAdyen':
    case 'fpsPlaid':
      return method.institution_id ? (
        <PlaidInstitutionIcon institutionId={method.institution_id} size="md" />
      ) : (
        <CircleIcon emphasis="high" icon={Bank} size="md" />
      );
    case 'ivy':
      return <IvyIcon />;
  }
}

/** All take the same room, so that the labels of a list stay in line. */
export const PaymentMethodIcon = ({ method }: { method: PaymentMethod }) => (
  <View style={styles.box}>
    <Mark method={method} />
  </View>
);

const styles = StyleSheet.create({
  box: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});

/*
 * Shows the billing address as a read-only field that behaves as one button. The text is worked
 * out from the new card's address and the account's profile, both read from the store, so a change
 * made on the form shows here without a callback. A press opens the AddressCard route with no
 * parameters.
 */
import { Edit } from '@frontend/design-system-icons';
import { TextInput, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { cardTexts, getBillingAddressLabel } from '@frontend/funding-sdk/cards';
import { accountProfileSelector } from '@frontend/monorepo-user-account-legacy';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../navigation';
import { newCardAddressSelector } from '../creditCardSlice';

/** Shows enough of the new card's billing address to recognise it, and leads to its form. */
export function CreditCardAddress() {
  const { t } = cardTexts.useTranslation();
  const navigation = useRootNavigation();
  const label = t('ADD_CARD.BILLING_ADDRESS.CONFIRM_LABEL');
  const value = getBillingAddressLabel(
    useSelector(newCardAddressSelector),
    useSelector(accountProfileSelector),
  );
  // Assistive technology meets one button that carries the label and the value. The field inside
  // is hidden from it and left out of the tab order, or the same address would be met twice.
  return (
    <Touchable
      accessibilityLabel={label}
      accessibilityRole="button"
      aria-valuetext={value}
      onPress={() => navigation.navigate('AddressCard', {})}
    >
      <View aria-hidden style={styles.untouchable}>
        <TextInput
          addon={<Edit size="sm" tone="neutral" />}
          label={label}
          readOnly
          tabIndex={-1}
          value={value}
        />
      </View>
    </Touchable>
  );
}

/**
 * Lets a press pass through the field to the Touchable around it.
 */
const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });

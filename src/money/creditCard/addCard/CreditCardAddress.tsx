/*
 * Shows the billing address for a new card as a field that can be pressed, and opens the
 * AddressCard route from there. The label is made from the new card's address in the store
 * together with the account profile. Because both come from selectors, a saved address shows up
 * here without any callback between the two screens.
 */
import { Edit } from '@frontend/design-system-icons';
import { cardTexts, getBillingAddressLabel } from '@frontend/funding-sdk/cards';
import { accountProfileSelector } from '@frontend/monorepo-user-account-legacy';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../base/navigation';
import { newCardAddressSelector } from '../creditCardSlice';
import { FieldButton } from '../FieldButton';

/** Shows enough of the new card's billing address to recognise it, and leads to its form. */
export function CreditCardAddress() {
  const { t } = cardTexts.useTranslation();
  const navigation = useRootNavigation();
  const label = t('ADD_CARD.BILLING_ADDRESS.CONFIRM_LABEL');
  const value = getBillingAddressLabel(
    useSelector(newCardAddressSelector),
    useSelector(accountProfileSelector),
  );
  return (
    <FieldButton
      accessibilityLabel={label}
      addon={<Edit size="sm" tone="neutral" />}
      label={label}
      onPress={() => navigation.navigate('AddressCard', {})}
      value={value}
    />
  );
}

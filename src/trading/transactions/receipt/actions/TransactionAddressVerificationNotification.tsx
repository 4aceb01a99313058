/*
 * Warns that a deposit's address needs verifying and leads to the screen for it. It shows only if
 * the receipt's `addressVerification` carries an eligibility id.
 */
import { Warning } from '@frontend/design-system-icons';
import { Notification } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../../../base/navigation';
import type { TransactionReceiptFields } from '../fields/useReceiptFields';
import { useTranslation } from '../texts';

export function TransactionAddressVerificationNotification({
  asset,
  network,
  verification,
}: {
  asset: string;
  network: string;
  verification: TransactionReceiptFields['addressVerification'];
}) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const eligibilityId = verification?.address_verification_eligibility_id;
  // Without an id there is nothing to verify and no route to open, so a missing verification and a
  // missing id both draw nothing.
  if (!eligibilityId) return null;
  const action = {
    text: t('TRANSACTION_DETAILS.ADDRESS_VERIFICATION.VERIFY'),
    // Asset and network go along with the id, as the caller gave them.
    onPress: () =>
      navigation.navigate('DepositAddressVerification', { eligibilityId, asset, network }),
  };
  return (
    <Notification
      buttonPropsList={[action]}
      direction="stacked"
      icon={Warning}
      text={t('TRANSACTION_DETAILS.ADDRESS_VERIFICATION.TEXT', { asset })}
      title={t('TRANSACTION_DETAILS.ADDRESS_VERIFICATION.TITLE')}
      tone="warning"
    />
  );
}

/*
 * Warns on a receipt that the deposit address has to be verified, and offers one button for it.
 * The eligibility id in the receipt's verification data decides whether the notice appears at all.
 */
import { Warning } from '@frontend/design-system-icons';
import { Notification } from '@frontend/design-system-ui-kit-mobile';
import { useContactSupport } from '@frontend/support-center-mobile';
import { useOptionalRoute } from '../../../navigation';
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
  // Undefined where the app has no such route; the button then opens a support conversation
  // instead.
  const verify = useOptionalRoute('DepositAddressVerification');
  const { openMessaging } = useContactSupport({ screenName: 'TransactionReceipt' });
  const eligibilityId = verification?.address_verification_eligibility_id;
  // A missing or empty id renders nothing. This return has to stay below the hooks, since React
  // needs the same hooks to run on each render.
  if (!eligibilityId) return null;
  const action = verify
    ? {
        text: t('TRANSACTION_DETAILS.ADDRESS_VERIFICATION.VERIFY'),
        onPress: () => verify({ eligibilityId, asset, network }),
      }
    : { text: t('COMMON.CONTACT_SUPPORT'), onPress: () => openMessaging() };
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

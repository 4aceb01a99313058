/*
 * Fills the shared notice with the reason for the restriction; its second button leads on to the
 * notice about crypto, and the first contacts support.
 */
import { useRootNavigation } from '../../../base/navigation';
import { useTranslation } from '../texts';
import { RestrictedNotice } from './RestrictedNotice';

export function RestrictedAccountLockedScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <RestrictedNotice
      body={t('INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.BODY')}
      more={{
        text: t('INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.CRYPTO'),
        // Names a route of the root navigator that takes no parameters, so nothing about the
        // account is passed along; the crypto notice is made of fixed texts.
        onPress: () => navigation.navigate('RestrictedAccountLockedCrypto'),
      }}
      name="RestrictedAccountLocked"
      title={t('INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.BANNER.TITLE')}
    />
  );
}

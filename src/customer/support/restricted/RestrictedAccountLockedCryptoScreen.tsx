/*
 * Fills the shared notice with what a restriction means for crypto; its second button opens the
 * article on restrictions, while the first contacts support as in the general notice.
 */
import { useTranslation } from '../texts';
import { openRestrictionArticle } from './RestrictedAccountLockedBanner';
import { RestrictedNotice } from './RestrictedNotice';

export function RestrictedAccountLockedCryptoScreen() {
  const { t } = useTranslation();
  return (
    <RestrictedNotice
      body={t('INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED_CRYPTO.BODY')}
      more={{
        text: t('INAPP_SUPPORT_CENTER.COMMON.LEARN_MORE'),
        onPress: openRestrictionArticle,
      }}
      name="RestrictedAccountLockedCrypto"
      title={t('INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED_CRYPTO.TITLE')}
    />
  );
}

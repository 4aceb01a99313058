/*
 * Condenses two sources, the two-factor methods and the settings lock, into one badge. The lock
 * wins over everything else; after that a failed lookup shows nothing, an unfinished one a
 * skeleton, and a finished one whether two-factor is enabled or still to be set up.
 */
import { useListTwoFactorConfigurations } from '@frontend/accounts-sdk';
import { Lock } from '@frontend/design-system-icons';
import { Badge, ListItem, Skeleton } from '@frontend/design-system-ui-kit-mobile';
import { keepFailure } from '@frontend/hooks';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { hasSettingsLockSelector } from '@frontend/monorepo-user-account-legacy';
import { useSelector } from 'react-redux';
import { useAccountData } from '../../base/appLoading';
import { accountTexts } from '../../customer/account';

const { useTranslation } = accountTexts;

const SKELETON = { width: 64, height: 24, borderRadius: 12 };

/** Tells on the security row whether there is something to do. */
export function SecurityBadge() {
  const { t } = useTranslation();
  const methods = useListTwoFactorConfigurations({
    options: {
      enabled: useSelector(isAuthenticatedSelector),
      // Reduces the answer to a boolean: an empty list gives false and the set-up text. Undefined
      // therefore means that there is no answer yet.
      select: ({ data }) => data.result.main.length > 0,
    },
  });
  const settings = useAccountData('settings');
  const isLocked = useSelector(hasSettingsLockSelector);
  if (isLocked)
    return <Badge iconLeft={Lock} size="md" text={t('ACCOUNT.2FA_BADGE.GSL')} tone="neutral" />;
  if (keepFailure(methods).isError) return null;
  // Failed settings count as known too, or the skeleton would stay for as long as they fail.
  const isLockKnown = settings.data || settings.isError;
  if (!isLockKnown || methods.data === undefined) return <Skeleton style={SKELETON} />;
  const text = t(methods.data ? 'ACCOUNT.2FA_BADGE.ENABLED' : 'ACCOUNT.2FA_BADGE.SETUP');
  return <ListItem.RightBadge text={text} tone="neutral" />;
}

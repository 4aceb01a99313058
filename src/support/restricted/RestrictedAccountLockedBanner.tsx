/*
 * Warns of a restricted account in a banner whose button opens the article that explains it. The
 * banner doesn't check for a restriction itself: the hook exported beside it answers that, so
 * whoever renders the banner has to ask first.
 */
import { Notification } from '@frontend/design-system-ui-kit-mobile';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useRestrictedAccountActive as useHasRestriction } from '@frontend/support-center-mobile';
import { openArticle } from '../openArticle';
import { useTranslation } from './texts';

export const openRestrictionArticle = () => openArticle('why-is-my-account-restricted');

/**
 * The flag goes in as `enabled`, so both hooks run on every render whatever its value.
 */
export const useRestrictedAccountActive = (): boolean =>
  useHasRestriction({
    enabled: useBooleanFlag('isRestrictedAccountUiEnabled'),
  });

export function RestrictedAccountLockedBanner() {
  const { t } = useTranslation();
  return (
    <Notification
      buttonPropsList={[
        {
          emphasis: 'medium',
          text: t('INAPP_SUPPORT_CENTER.COMMON.LEARN_MORE'),
          onPress: openRestrictionArticle,
        },
      ]}
      direction="stacked"
      size="sm"
      text={t('INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.BANNER.BODY')}
      title={t('INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.BANNER.TITLE')}
      tone="negative"
    />
  );
}

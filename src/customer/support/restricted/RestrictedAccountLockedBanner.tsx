/*
 * Offers the notice of a restricted account in two shapes, a stacked notification with a button
 * and a flat one, with the same title, body and article behind them. Neither checks whether the
 * account is restricted: whoever renders them decides that, as the portal does with
 * `useRestrictedAccountActive`.
 */
import {
  Notification,
  ProFlatNotification,
  type ProFlatNotificationProps,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { openArticleWithSupportService, SUPPORT_ARTICLES } from '@frontend/support-center-mobile';
import { useEffect } from 'react';
import { useTranslation } from '../texts';

interface BannerProps {
  /**
   * Pass a stable function: a new one on each render would be called again after each render, not
   * just on mount.
   */
  onMountCallback?: () => void;
}

/**
 * Shared by both banners and the crypto notice, so all of them open the same article. The option
 * asks for it without its contact button.
 */
export const openRestrictionArticle = () =>
  void openArticleWithSupportService(SUPPORT_ARTICLES.WHY_IS_MY_ACCOUNT_RESTRICTED, {
    hideContactUsButton: true,
  });

export function RestrictedAccountLockedBanner({ onMountCallback }: BannerProps) {
  const { t } = useTranslation();
  // The callback's result becomes the effect's result, so a function returned from it would run as
  // cleanup. Without a callback the effect does nothing.
  useEffect(() => onMountCallback?.(), [onMountCallback]);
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

/** In one line, for a screen that leads to help anyway. */
export function RestrictedAccountLockedFlatBanner({
  onMountCallback,
  style,
}: BannerProps & Pick<ProFlatNotificationProps, 'style'>) {
  const { t } = useTranslation();
  // Follows the same rule as in the stacked banner. Here the whole notification and the underlined
  // words inside it each take a press, and both open the same article.
  useEffect(() => onMountCallback?.(), [onMountCallback]);
  return (
    <ProFlatNotification
      onPress={openRestrictionArticle}
      style={style}
      text={
        <Text tone="negative" type="body3">
          {t('INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.BANNER.BODY')}{' '}
          <Text
            onPress={openRestrictionArticle}
            textDecorationLine="underline"
            tone="negative"
            type="body3"
          >
            {t('INAPP_SUPPORT_CENTER.COMMON.LEARN_MORE')}
          </Text>
        </Text>
      }
      title={t('INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.BANNER.TITLE')}
      tone="negative"
    />
  );
}

/*
 * Shows a notice whose button opens the NotificationPermissionPromo sheet, or nothing when the
 * promo isn't due for this source. The permission itself is not requested here. Spacing goes to
 * the notice itself, so no gap is left behind when nothing is drawn.
 */
import type { SpacingProps } from '@frontend/design-system-core';
import { Bell } from '@frontend/design-system-icons';
import { Notification } from '@frontend/design-system-ui-kit-mobile';
import {
  type NotificationPermissionRequestSource,
  useShouldDisplayNotificationPermissionPromo,
} from '@frontend/monorepo-preference-center-legacy';
import { useRootNavigation } from '../../base/navigation';
import { useTranslation } from './texts';

interface NotificationPromoProps extends SpacingProps {
  source: NotificationPermissionRequestSource;
}

/** For phones that would still ask for the permission. An experiment chooses where it shows. */
export function NotificationPromo({ source, ...spacing }: NotificationPromoProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // The other hooks come before this return. One placed below it would be skipped whenever the
  // promo is hidden, which breaks React's fixed order of hooks.
  if (!useShouldDisplayNotificationPermissionPromo(source)) return null;
  return (
    <Notification
      {...spacing}
      buttonPropsList={[
        {
          text: t('ACCOUNT.NOTIFICATION_PROMO.BUTTON'),
          onPress: () => navigation.navigate('NotificationPermissionPromo'),
        },
      ]}
      icon={Bell}
      title={t('ACCOUNT.NOTIFICATION_PROMO.TITLE')}
    />
  );
}

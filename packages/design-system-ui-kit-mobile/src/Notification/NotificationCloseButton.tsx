/*
 * Draws a notification's close button by mapping the notification's size and tone to those of
 * `IconButton`.
 */
import { CloseSmall } from '@frontend/design-system-icons';
import { IconButton, type IconButtonProps } from '../IconButton';
import { useTranslation } from '../texts';
import type { NotificationTone } from './useNotificationColors';
import type { NotificationSize } from './useNotificationStyles';

export interface NotificationCloseButtonProps
  extends Pick<IconButtonProps, 'alignSelf' | 'onPress'> {
  size: NotificationSize;
  tone: NotificationTone;
}

export function NotificationCloseButton({
  alignSelf,
  size,
  tone,
  onPress,
}: NotificationCloseButtonProps) {
  const { t } = useTranslation();
  // Sizes `md` and `lg` share the `sm` button, and only the `primary` tone is renamed. The hit
  // slop adds 16 points of touch area on each side without changing the layout.
  return (
    <IconButton
      accessibilityLabel={t('designSystem.close')}
      alignSelf={alignSelf}
      emphasis="none"
      hitSlop={16}
      icon={CloseSmall}
      size={size === 'sm' ? 'xs' : 'sm'}
      tone={tone === 'primary' ? 'brand' : tone}
      testID="notificationClose"
      onPress={onPress}
    />
  );
}

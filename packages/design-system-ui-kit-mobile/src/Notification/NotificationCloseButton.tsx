import { CloseSmall } from '@frontend/design-system-icons';
import { IconButton, type IconButtonProps } from '../IconButton';
import { useKitText } from '../kitTexts';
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
  return (
    <IconButton
      accessibilityLabel={useKitText('designSystem.close')}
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

import { View } from 'react-native';
import { Button, type ButtonProps } from '../Button';
import type { NotificationTone } from './useNotificationColors';
import type { NotificationSize, useNotificationStyles } from './useNotificationStyles';

const BUTTON_SIZES = { sm: 'xs', md: 'sm', lg: 'md' } as const;

export function NotificationButtons({
  buttonPropsList,
  look,
  size,
  tone,
  onPressed,
}: {
  buttonPropsList: readonly ButtonProps[];
  look: ReturnType<typeof useNotificationStyles>;
  size: NotificationSize;
  tone: NotificationTone;
  /** After a button has done its own work. */
  onPressed?: () => void;
}) {
  return (
    <View
      style={{
        flexDirection: 'row',
        flexWrap: 'wrap',
        maxWidth: '100%',
        gap: look.gapButtons,
        marginTop: look.buttonSpacingTop,
      }}
    >
      {buttonPropsList.map(({ onPress, ...buttonProps }, place) => (
        <Button
          // biome-ignore lint/suspicious/noArrayIndexKey: a press outlasts a change of the amount that its button names
          key={place}
          size={BUTTON_SIZES[size]}
          // Grey on a grey ground would look switched off.
          tone={tone === 'neutral' ? 'primary' : tone}
          {...buttonProps}
          onPress={(event) => {
            onPress?.(event);
            onPressed?.();
          }}
        />
      ))}
    </View>
  );
}

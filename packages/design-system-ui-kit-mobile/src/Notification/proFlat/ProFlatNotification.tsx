/*
 * Draws a banner with an optional title and body, and a close button when `onClose` is given. The
 * tone goes through `useNotificationColors` of the same folder, and its colours end up in the two
 * texts and in the box. The same content is then put either in a `Touchable` or in a plain `View`,
 * depending on `onPress`, so the two variants look alike and differ only in how they react.
 */
import { Foundation, getFoundationalComponent } from '@frontend/design-system-core';
import { CloseSmall } from '@frontend/design-system-icons';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconButton } from '../../IconButton';
import { MIN_TOUCH_TARGET } from '../../primitives';
import { Text } from '../../Text';
import { Touchable } from '../../Touchable';
import { useTranslation } from '../../texts';
import type { NotificationTone } from '../useNotificationColors';
import { useNotificationColors } from './useNotificationColors';

const FoundationText = getFoundationalComponent(Text);

export interface ProFlatNotificationProps {
  title?: string;
  text?: ReactNode;
  tone?: NotificationTone;
  onPress?: () => void;
  /** Shows the close button. */
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Its label is translated here, so a caller only has to pass the handler.
 */
export const ProFlatNotificationCloseButton = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <IconButton
      accessibilityLabel={t('designSystem.close')}
      alignSelf="start"
      emphasis="none"
      hitSlop={16}
      icon={CloseSmall}
      size="sm"
      tone="neutral"
      testID="proFlatNotificationClose"
      onPress={onPress}
    />
  );
};

/** The flat banner of the Pro app. */
export function ProFlatNotification({
  title,
  text,
  tone = 'neutral',
  onPress,
  onClose,
  style,
}: ProFlatNotificationProps) {
  const { titleColor, textColor, backgroundColor, borderColor } = useNotificationColors({ tone });
  const content = (
    <>
      <View style={styles.texts}>
        {title && (
          <FoundationText color={titleColor} type="label2">
            {title}
          </FoundationText>
        )}
        {text && (
          <FoundationText color={textColor} type="body3">
            {text}
          </FoundationText>
        )}
      </View>
      {onClose && <ProFlatNotificationCloseButton onPress={onClose} />}
    </>
  );
  // The caller's `style` comes last and therefore wins over the spacing, the border and the
  // colours of the tone.
  const boxStyle = [styles.box, { backgroundColor, borderColor }, style];
  // An accessible parent merges its children into one element for a screen reader, which would put
  // the close button out of reach. So the banner is one element only without `onClose`; with it,
  // the texts and the button are found one by one.
  return onPress ? (
    <Touchable accessible={!onClose} onPress={onPress} style={boxStyle}>
      {content}
    </Touchable>
  ) : (
    <View style={boxStyle}>{content}</View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Foundation.spacing[4],
    minHeight: MIN_TOUCH_TARGET,
    padding: Foundation.spacing[4],
    borderWidth: 1,
    borderRadius: Foundation.borderRadius[3],
  },
  texts: { flex: 1, gap: Foundation.spacing[1] },
});

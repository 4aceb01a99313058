/*
 * Draws centred text with an optional info icon, and lets two handlers and a flag decide what can
 * be pressed: the whole row, the icon alone, both separately, or nothing. The handlers of row and
 * icon are worked out first, and comparing them tells whether the icon needs a button of its own.
 */
import { InfoCircle } from '@frontend/design-system-icons';
import {
  Text,
  type TextProps,
  Touchable,
  type TouchableProps,
} from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from './texts';

interface InfoNoteProps
  extends Pick<TextProps, 'tone' | 'type'>,
    Pick<TouchableProps, 'accessibilityHint' | 'accessibilityLabel' | 'testID'> {
  children: ReactNode;
  /**
   * Serves the icon too when iconOnPress is not given.
   */
  onPress?: () => void;
  iconOnPress?: () => void;
  onlyIconPressable?: boolean;
}

/** A short note on a trade screen, with an info button where there is more to say. */
export function InfoNote({
  children,
  onPress,
  iconOnPress,
  onlyIconPressable = false,
  type = 'body2',
  tone = 'primary',
  ...rowProps
}: InfoNoteProps) {
  const { t } = useTranslation();
  const onRowPress = onlyIconPressable ? undefined : onPress;
  // With onPress alone both handlers are the same function, so the row is pressable and the icon
  // plain. With onlyIconPressable the row's handler is undefined and the icon keeps its own. With
  // no handler both are undefined and no icon shows.
  const onIconPress = iconOnPress ?? onPress;
  const icon = <InfoCircle size="sm" tone="neutral" />;
  const content = (
    <>
      <View style={styles.text}>
        <Text spacingEnd={2} textAlign="center" tone={tone} type={type}>
          {children}
        </Text>
      </View>
      {/* Where the row does the same, a button within a button would only confuse a reader. */}
      {onIconPress === onRowPress ? (
        onIconPress && icon
      ) : (
        <Touchable accessibilityLabel={t('PTL.INPUT.INFO.MORE')} hitSlop={8} onPress={onIconPress}>
          {icon}
        </Touchable>
      )}
    </>
  );
  return onRowPress ? (
    <Touchable {...rowProps} onPress={onRowPress} style={styles.row}>
      {content}
    </Touchable>
  ) : (
    <View {...rowProps} style={styles.row}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: { flexShrink: 1 },
});

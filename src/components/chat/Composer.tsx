/*
 * Renders the message field with one button that either sends or stops, depending on isBusy. The
 * text belongs to the parent: typing goes out through onChangeText and comes back as a prop, and
 * nothing here empties the field after a send. The Enter key and the button share send(), so both
 * follow the same conditions.
 */
import {
  Foundation,
  readColor,
  useTextColor,
  useTheme,
  useTypeStyle,
} from '@frontend/design-system-core';
import { ArrowTop, SquareSmall } from '@frontend/design-system-icons';
import {
  GrowingTextInput,
  holdPresses,
  IconButton,
  sendOnEnter,
} from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from './texts';

export interface ComposerProps {
  text: string;
  placeholder: string;
  /** The agent is at work: the answer can be stopped, and nothing can be sent. */
  isBusy: boolean;
  onChangeText: (text: string) => void;
  onSend: (text: string) => void;
  onStop: () => void;
}

/** Where the customer writes. It grows with the text, up to a few lines. */
export function Composer({
  text,
  placeholder,
  isBusy,
  onChangeText,
  onSend,
  onStop,
}: ComposerProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  // Text of nothing but spaces becomes empty here, which disables the button and blocks sending.
  // The field itself keeps the spaces.
  const message = text.trim();
  const font = useTypeStyle('body1');

  // Checks again what the button's disabled state covers, because Enter reaches this without the
  // button.
  function send() {
    if (message && !isBusy) onSend(message);
  }

  // Only for the button: Enter calls send() directly, as no second tap can follow it.
  function pressSend() {
    send();
    // The button now stops the answer, which the second tap of a double tap doesn't mean.
    holdPresses();
  }

  // Accessibility label, icon and handler switch as one object, so the button can't announce one
  // action and perform the other.
  const action = isBusy
    ? { accessibilityLabel: t('CHAT.STOP'), icon: SquareSmall, onPress: onStop }
    : { accessibilityLabel: t('CHAT.SEND'), icon: ArrowTop, onPress: pressSend };

  return (
    <View
      style={[
        styles.field,
        {
          backgroundColor: readColor('container', theme, 'DEFAULT'),
          borderColor: readColor('container', theme, 'border'),
        },
      ]}
    >
      <GrowingTextInput
        {...sendOnEnter(send)}
        accessibilityLabel={placeholder}
        font={font}
        frameStyle={styles.text}
        placeholder={placeholder}
        placeholderTextColor={useTextColor({ tone: 'neutral' })}
        style={{ color: useTextColor({ tone: 'primary' }) }}
        text={text}
        value={text}
        onChangeText={onChangeText}
      />
      <IconButton
        {...action}
        alignSelf="end"
        disabled={!isBusy && !message}
        emphasis="high"
        size="sm"
        spacingBottom={3}
      />
    </View>
  );
}

const { spacing, borderRadius } = Foundation;

/**
 * Without the zero minimum width, a long unbroken word could keep the field from shrinking and
 * push the button out on the web.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    borderWidth: 1,
    borderRadius: borderRadius[7],
    paddingStart: spacing[5],
    paddingEnd: spacing[3],
  },
  text: { flex: 1, minWidth: 0, marginVertical: spacing[4] },
});

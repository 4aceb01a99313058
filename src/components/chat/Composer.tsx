import {
  Foundation,
  readColor,
  useTextColor,
  useTheme,
  useTypeStyle,
} from '@frontend/design-system-core';
import { ArrowTop, SquareSmall } from '@frontend/design-system-icons';
import { holdPresses, IconButton } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { sendOnEnter } from './sendKey';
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
  const message = text.trim();
  const font = useTypeStyle('body1');

  function send() {
    if (message && !isBusy) onSend(message);
  }

  function pressSend() {
    send();
    // The button now stops the answer, which the second tap of a double tap doesn't mean.
    holdPresses();
  }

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
      <View style={styles.text}>
        {/* Browsers don't fit a field to its text: this copy gives it its height. */}
        <Text aria-hidden style={[font, styles.copy]}>{`${text}\u200b`}</Text>
        <TextInput
          {...sendOnEnter(send)}
          accessibilityLabel={placeholder}
          multiline
          placeholder={placeholder}
          placeholderTextColor={useTextColor({ tone: 'neutral' })}
          style={[font, styles.input, { color: useTextColor({ tone: 'primary' }) }]}
          value={text}
          onChangeText={onChangeText}
        />
      </View>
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
const LINE_HEIGHT = 24;
const MOST_LINES = 6;

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    borderWidth: 1,
    borderRadius: borderRadius[7],
    paddingStart: spacing[5],
    paddingEnd: spacing[3],
  },
  text: {
    flex: 1,
    minWidth: 0,
    maxHeight: MOST_LINES * LINE_HEIGHT + 2 * spacing[4],
    overflow: 'hidden',
  },
  copy: { opacity: 0, paddingVertical: spacing[4] },
  input: {
    position: 'absolute',
    inset: 0,
    paddingVertical: spacing[4],
    paddingHorizontal: 0,
    textAlignVertical: 'top',
  },
});

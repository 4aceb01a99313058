/*
 * Shows the selected share between a minus and a plus button. The buttons and the stepping keys of
 * the row all report through `onStep`, and nothing here holds or limits the share itself. The new
 * text comes back through `summary`.
 */
import { Minus, Plus } from '@frontend/design-system-icons';
import {
  AnimatedText,
  IconButton,
  keyboardProps,
  steppingKeys,
} from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useTranslation } from './texts';

interface ShareStepperProps {
  asset: string;
  /** The selected share, followed during a drag. */
  summary: SharedValue<string>;
  /** In steps of one per cent. */
  onStep: (steps: number) => void;
}

/** Changes the selected share without a drag, for keyboards, screen readers and exact shares. */
export function ShareStepper({ asset, summary, onStep }: ShareStepperProps) {
  const { t } = useTranslation();
  // The keys are handled on the row, around both buttons, and get the same `onStep` as they do.
  return (
    <View {...keyboardProps(steppingKeys(onStep))} style={styles.row}>
      <IconButton
        accessibilityLabel={t('ORVAX_CHAT.PORTFOLIO_BUILDER.LESS', { asset })}
        emphasis="medium"
        icon={Minus}
        size="sm"
        onPress={() => onStep(-1)}
      />
      <View aria-live="polite" style={styles.summary}>
        <AnimatedText numberOfLines={1} style={styles.text} text={summary} type="label3" />
      </View>
      <IconButton
        accessibilityLabel={t('ORVAX_CHAT.PORTFOLIO_BUILDER.MORE', { asset })}
        emphasis="medium"
        icon={Plus}
        size="sm"
        onPress={() => onStep(1)}
      />
    </View>
  );
}

/**
 * The text takes the width that the buttons leave, so they stay in place when it grows from "5%"
 * to "12.3%".
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  summary: { flex: 1 },
  text: { textAlign: 'center' },
});

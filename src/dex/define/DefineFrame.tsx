/*
 * Lays out the screen on which an amount is typed: the amount with a note under it, quick options,
 * a keypad and a footer. It keeps no amount of its own; the keypad and the display share the
 * caller's input object, so what one changes the other shows. Key presses from a hardware keyboard
 * are listened for on the body, where Enter submits.
 */
import {
  type AmountInput,
  AmountKeypad,
  KeyboardOptions,
  useCloseNativeKeyboard,
  type useShake,
} from '@frontend/amount-input';
import { Foundation, isScreenShort } from '@frontend/design-system-core';
import { Layout, Screen, useTypedKeys } from '@frontend/design-system-ui-kit-mobile';
import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TypedAmount } from '../../trade/define/form/TypedAmount';

export interface AmountForm {
  input: AmountInput;
  /** The code in which the amount is typed. */
  inputAsset: string;
  /**
   * How many decimals the keypad accepts; a key that it refuses runs the shake animation on the
   * amount.
   */
  maxDecimals: number;
  shake: ReturnType<typeof useShake>;
}

interface DefineFrameProps {
  form: AmountForm;
  header: ReactNode;
  /** Under the amount. */
  note: ReactNode;
  /**
   * Shown as compact keys with the keypad. A press hands over the value, not the label, and the
   * caller decides what it does to the amount.
   */
  options: readonly { label: string; value: number; disabled?: boolean }[];
  onOptionPress: (value: number) => void;
  onSubmit: () => void;
  footer: ReactNode;
}

/** An amount, what it means, and the keys to type it. */
export function DefineFrame(props: DefineFrameProps) {
  const { form, header, note, options, onOptionPress, onSubmit, footer } = props;
  const body = useRef<View>(null);
  useCloseNativeKeyboard();
  useTypedKeys(body, (key) => {
    // Nothing is checked here before submitting, so onSubmit itself must cope with an empty or
    // invalid amount.
    if (key === 'Enter') onSubmit();
    return key === 'Enter';
  });
  return (
    <Screen bottomPadding={false} hasSafeArea header={header} testID="DexDefineView">
      <View ref={body} style={styles.body}>
        <ScrollView contentContainerStyle={styles.upper} showsVerticalScrollIndicator={false}>
          <Layout align="center" gap={isScreenShort ? 1 : 3} grow justify="center">
            <TypedAmount asset={form.inputAsset} input={form.input} shake={form.shake} />
            <Layout align="center" aria-live="polite" spacingHorizontal={5} style={styles.note}>
              {note}
            </Layout>
          </Layout>
        </ScrollView>
        <AmountKeypad
          input={form.input}
          keyboardOptions={<KeyboardOptions isCompact onPress={onOptionPress} options={options} />}
          maxDecimals={form.maxDecimals}
          onRefused={form.shake.runFailAnimation}
          variant="fullScreen"
        />
        {footer}
      </View>
    </Screen>
  );
}

const GAP = Foundation.spacing[isScreenShort ? 3 : 5];

/**
 * The upper part grows to fill the space left, which keeps the amount centred, and scrolls when it
 * is too tall. The note's minimum height stops the amount from jumping when a short note comes or
 * goes.
 */
const styles = StyleSheet.create({
  body: { flex: 1, gap: GAP, paddingBottom: GAP },
  upper: { flexGrow: 1, gap: GAP },
  note: { minHeight: isScreenShort ? 20 : 44 },
});

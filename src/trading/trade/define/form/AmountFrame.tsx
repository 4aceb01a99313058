import { AmountKeypad, type AmountKeypadProps } from '@frontend/amount-input';
import { Foundation, isScreenShort } from '@frontend/design-system-core';
import { Layout, useTypedKeys } from '@frontend/design-system-ui-kit-mobile';
import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useIsTradeKitNumericKeyboardEnabled } from '../experiments';

interface AmountFrameProps extends Omit<AmountKeypadProps, 'keyboardOptions' | 'variant'> {
  /** Above the amount: the state of the market. */
  notice?: ReactNode;
  /** The amount, and an `AmountNoteFrame` with what it means. */
  figure: ReactNode;
  /** `QuickAmountOptions`. */
  quickAmounts?: ReactNode;
  /** Above the keypad: what pays, or what is given away. */
  children?: ReactNode;
  footer: ReactNode;
  onSubmit: () => void;
}

/** The body of every amount screen: a figure, and the keys to type it. */
export function AmountFrame({
  notice,
  figure,
  quickAmounts,
  children,
  footer,
  onSubmit,
  ...keypad
}: AmountFrameProps) {
  const body = useRef<View>(null);
  const isNumeric = useIsTradeKitNumericKeyboardEnabled();
  useTypedKeys(body, (key) => {
    if (key === 'Enter') onSubmit();
    return key === 'Enter';
  });
  return (
    <View ref={body} style={styles.body}>
      <ScrollView contentContainerStyle={styles.upper} showsVerticalScrollIndicator={false}>
        {notice}
        <Layout align="center" gap={isScreenShort ? 1 : 3} grow justify="center">
          {figure}
        </Layout>
        {isNumeric && quickAmounts}
        {children}
      </ScrollView>
      <View style={styles.lower}>
        <AmountKeypad
          {...keypad}
          keyboardOptions={quickAmounts}
          variant={isNumeric ? 'numeric' : 'fullScreen'}
        />
        {footer}
      </View>
    </View>
  );
}

/** Keeps its room while it is empty, so that a message moves nothing. */
export const AmountNoteFrame = (props: { children: ReactNode; testID?: string }) => (
  <Layout align="center" aria-live="polite" spacingHorizontal={5} style={styles.note} {...props} />
);

const GAP = Foundation.spacing[isScreenShort ? 3 : 5];

const styles = StyleSheet.create({
  body: { flex: 1, gap: GAP, paddingBottom: GAP },
  upper: { flexGrow: 1, gap: GAP },
  lower: { gap: GAP },
  note: { minHeight: isScreenShort ? 20 : 44 },
});

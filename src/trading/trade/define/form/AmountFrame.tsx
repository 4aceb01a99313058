import { AmountKeypad, type AmountKeypadProps } from '@frontend/amount-input';
import { Foundation, useIsScreenShort } from '@frontend/design-system-core';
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
  const isScreenShort = useIsScreenShort();
  const gap = { gap: Foundation.spacing[isScreenShort ? 3 : 5] };
  const isNumeric = useIsTradeKitNumericKeyboardEnabled();
  useTypedKeys(body, (key) => {
    if (key === 'Enter') onSubmit();
    return key === 'Enter';
  });
  return (
    <View ref={body} style={[styles.body, gap, { paddingBottom: gap.gap }]}>
      <ScrollView contentContainerStyle={[styles.upper, gap]} showsVerticalScrollIndicator={false}>
        {notice}
        <Layout align="center" gap={isScreenShort ? 1 : 3} grow justify="center">
          {figure}
        </Layout>
        {isNumeric && quickAmounts}
        {children}
      </ScrollView>
      <View style={gap}>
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
  <Layout
    align="center"
    aria-live="polite"
    spacingHorizontal={5}
    style={{ minHeight: useIsScreenShort() ? 20 : 44 }}
    {...props}
  />
);

const styles = StyleSheet.create({
  body: { flex: 1 },
  upper: { flexGrow: 1 },
});

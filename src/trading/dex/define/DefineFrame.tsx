/*
 * Lays out the screen on which an amount is typed: the figure with its note, the quick amounts and
 * the caller's footer. It keeps no state of its own. The same `form.input` goes to the displayed
 * figure and to the frame that edits it, so the two can't drift apart.
 */
import { type AmountInput, useCloseNativeKeyboard, type useShake } from '@frontend/amount-input';
import { Screen } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { AmountFrame, AmountNoteFrame, QuickAmountOptions, TypedAmount } from '../../trade';

export interface AmountForm {
  input: AmountInput;
  /** The code in which the amount is typed. */
  inputAsset: string;
  maxDecimals: number;
  /**
   * Shared by two parts: a refused entry starts the animation through the frame's `onRefused`, and
   * the typed figure is given the same object to move with.
   */
  shake: ReturnType<typeof useShake>;
}

interface DefineFrameProps {
  form: AmountForm;
  header: ReactNode;
  /** Under the amount. */
  note: ReactNode;
  /**
   * A pressed option reports its `value` to `onOptionPress`. What it means for the amount is up to
   * the caller, as nothing here writes it into the input.
   */
  options: readonly { label: string; value: number; disabled?: boolean }[];
  onOptionPress: (value: number) => void;
  onSubmit: () => void;
  footer: ReactNode;
}

/** An amount, what it means, and the keys to type it. */
export function DefineFrame(props: DefineFrameProps) {
  const { form, header, note, options, onOptionPress, onSubmit, footer } = props;
  useCloseNativeKeyboard();
  return (
    <Screen bottomPadding={false} hasSafeArea header={header} testID="DexDefineView">
      <AmountFrame
        figure={
          <>
            <TypedAmount asset={form.inputAsset} input={form.input} shake={form.shake} />
            <AmountNoteFrame>{note}</AmountNoteFrame>
          </>
        }
        footer={footer}
        input={form.input}
        maxDecimals={form.maxDecimals}
        onRefused={form.shake.runFailAnimation}
        onSubmit={onSubmit}
        quickAmounts={<QuickAmountOptions onPress={onOptionPress} options={options} />}
      />
    </Screen>
  );
}

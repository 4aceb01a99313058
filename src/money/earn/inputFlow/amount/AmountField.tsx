/*
 * Draws the figure being typed with an optional equivalent under it, a note that screen readers
 * announce when it changes, and whatever the parent adds below. It reads the text from the
 * `AmountInput` it is given and checks nothing itself.
 */
import { type AmountInput, TypedFigure, useAmount, type useShake } from '@frontend/amount-input';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import type { ReactNode } from 'react';

interface Props {
  input: AmountInput;
  asset: string;
  /**
   * Held by the parent, because the keypad beside this field runs the animation on a refused key
   * while the figure here wears its style.
   */
  shake: ReturnType<typeof useShake>;
  /** The amount in another unit. */
  equivalent?: string;
  note: string;
  /**
   * Changes only the tone of the note; the parent passes the matching text.
   */
  isNoteError?: boolean;
  children?: ReactNode;
}

const GROWING = { flexGrow: 1 };

/** The figure being typed, and what there is to say about it. */
export function AmountField({
  input,
  asset,
  shake,
  equivalent,
  note,
  isNoteError,
  children,
}: Props) {
  const amount = useAmount(input);
  const format = useAssetFormatter(asset, { decimals: 2 });
  return (
    <Layout align="center" gap={2} justify="center" style={GROWING}>
      <TypedFigure format={format} style={shake.style} testID="EarnAmount" text={amount} />
      {equivalent && (
        <Text tone="neutral" type="body1">
          {equivalent}
        </Text>
      )}
      <Text
        aria-live="polite"
        spacingHorizontal={5}
        textAlign="center"
        tone={isNoteError ? 'negative' : 'neutral'}
        type="body2"
      >
        {note}
      </Text>
      {children}
    </Layout>
  );
}

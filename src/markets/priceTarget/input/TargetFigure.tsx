/*
 * Sets the target price in large type, with its currency and a caret. The text comes from the
 * keypad while something is typed there and otherwise from the rounded price of the line. It is
 * split into a whole part and a fraction, which are separate texts so that each can have its own
 * tone. Only the length and whether the price is below 1 go back to React, for the font size and
 * the tones.
 */
import { toHeroParts } from '@frontend/amount-input';
import { Foundation, useAppDimensions, useTextColor } from '@frontend/design-system-core';
import { AnimatedText } from '@frontend/design-system-ui-kit-mobile';
import type { AssetFormatter } from '@frontend/formatting-core';
import { StyleSheet, View } from 'react-native';
import { type DerivedValue, useDerivedValue } from 'react-native-reanimated';
import { useMirrored } from '../useMirrored';

const LARGEST_FONT = 44;
const LINE_HEIGHT = 56;
/** In font sizes. */
const LETTER_WIDTH = 0.62;

interface TargetFigureProps {
  targetPriceRounded: DerivedValue<string>;
  /** What stands on the keypad, while that is open. */
  typed: string | undefined;
  format: AssetFormatter;
}

/** The target in large figures, which follow the finger without a render. */
export function TargetFigure({ targetPriceRounded, typed, format }: TargetFigureProps) {
  // The zero is only a sample, formatted to learn the currency, its side and the decimal
  // character.
  const { currency = '', currencyIsPrimary, decimalChar } = toHeroParts('0', format);
  // A million is large enough to contain a group separator. If the format uses none, the digits
  // stay together.
  const groupChar = format.toParts(1_000_000).find(({ type }) => type === 'group')?.value ?? '';
  const brand = useTextColor({ tone: 'brand' });

  // An empty input has to fall through to the rounded price, which then serves as a dimmed
  // placeholder. With ?? in place of || it would be kept and leave the figure blank.
  const targetPriceValues = useDerivedValue(() =>
    (typed || targetPriceRounded.get() || '0').split('.'),
  );
  // Puts a separator wherever a multiple of three digits follows, but not at the start: 1234567
  // becomes 1,234,567 with a comma, and 123 stays as it is.
  const whole = useDerivedValue(() =>
    (targetPriceValues.get()[0] ?? '').replace(/\B(?=(\d{3})+$)/g, groupChar),
  );
  // A typed "12." splits into "12" and an empty part, so the decimal character shows at once. A
  // plain "12" has no second part and shows none.
  const fraction = useDerivedValue(() => {
    const digits = targetPriceValues.get()[1];
    return digits === undefined ? '' : decimalChar + digits;
  });

  const length = useMirrored(
    useDerivedValue(() => whole.get().length + fraction.get().length),
    1,
  );
  const room = useAppDimensions().width - 2 * Foundation.spacing[6];
  // With 327 of room and a currency of one character, a length of 8 allows 52, which is capped at
  // 44, while a length of 14 allows only 32.
  const fitting = Math.floor(room / ((length + currency.length + 1) * LETTER_WIDTH));
  const font = { fontSize: Math.min(LARGEST_FONT, fitting), lineHeight: LINE_HEIGHT };
  const text = { allowFontScaling: false, style: font, type: 'heading1' } as const;
  const isPlaceholder = typed === '';
  // Below 1 the decimals are the whole of the price.
  const isBelowOne = useMirrored(
    useDerivedValue(() => whole.get() === '0'),
    false,
  );
  // While a price is typed, its decimals are as strong as the rest. Otherwise they are dimmed
  // unless the whole part is 0.
  const stressesFraction = !isPlaceholder && (typed !== undefined || isBelowOne);

  return (
    <View style={styles.figure} testID="TargetFigure">
      {currencyIsPrimary && (
        <AnimatedText
          {...text}
          // A code such as "COP" stands apart, and a sign such as "$" doesn't.
          spacingEnd={/[A-Z]$/.test(currency) ? 2 : undefined}
          text={currency}
          tone="dimmed"
        />
      )}
      <AnimatedText {...text} text={whole} tone={isPlaceholder ? 'dimmed' : 'primary'} />
      <AnimatedText {...text} text={fraction} tone={stressesFraction ? 'primary' : 'dimmed'} />
      <View style={[styles.caret, typed !== undefined && { backgroundColor: brand }]} />
      {!currencyIsPrimary && (
        <AnimatedText {...text} spacingStart={2} tone="dimmed" text={currency} />
      )}
    </View>
  );
}

/**
 * The caret keeps its width while it has no color, so the figures don't shift when it appears.
 */
const styles = StyleSheet.create({
  figure: { flexDirection: 'row', justifyContent: 'center', height: LINE_HEIGHT },
  caret: { width: 2, borderRadius: 1, marginStart: 3, marginVertical: Foundation.spacing[3] },
});

import { Foundation, useAppDimensions, useTextColor } from '@frontend/design-system-core';
import { Layout, LeftToRightView } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, Text, View } from 'react-native';
import type { HeroParts } from './heroParts';
import { type AmountFontSize, useAutoScaleFont } from './useAutoScaleFont';

export interface HeroAmountProps {
  parts: HeroParts;
  /** Nothing is typed yet, and the zero is only a placeholder. */
  isEmpty?: boolean;
  /** The keypad writes here. */
  hasCaret?: boolean;
  size?: AmountFontSize;
  testID?: string;
}

const MARGIN = Foundation.spacing[6];
/** A code such as "BTC" is drawn smaller than the digits; a sign such as "$" is not. */
const CODE_SCALE = 0.5;
const isCode = (currency: string) => /^[A-Za-z\d]{2,}$/.test(currency);

/** In font sizes. Estimated, since measuring would cost each key a second layout. */
function widthOf(value: string, currency: string): number {
  const digits = value.replace(/\D/g, '').length;
  const currencyWidth = isCode(currency) ? (currency.length + 0.5) * CODE_SCALE : currency.length;
  return digits * 0.62 + (value.length - digits) * 0.28 + currencyWidth * 0.7;
}

/** The large figure of an amount being typed, which is read out. It shrinks to stay on one line. */
export function HeroAmount({ parts, isEmpty, hasCaret, size = 'auto', testID }: HeroAmountProps) {
  const { value, currency = '', currencyIsPrimary } = parts;
  const hasCode = isCode(currency);
  const { typeStyle, lineHeight } = useAutoScaleFont(
    size,
    value,
    hasCode ? { asset: currency } : undefined,
  );
  const room = useAppDimensions().width - 2 * MARGIN;
  const strong = useTextColor({ tone: 'primary' });
  const faint = useTextColor({ tone: 'dimmed' });
  const brand = useTextColor({ tone: 'brand' });

  const fontSize = Math.min(typeStyle.fontSize, Math.floor(room / widthOf(value, currency)));
  const font = (scale: number, color: string) => ({
    fontFamily: typeStyle.fontFamily,
    fontSize: fontSize * scale,
    letterSpacing: (typeStyle.letterSpacing / typeStyle.fontSize) * fontSize * scale,
    color,
  });
  const unit = (
    <Text allowFontScaling={false} style={font(hasCode ? CODE_SCALE : 1, faint)}>
      {currency}
    </Text>
  );

  return (
    <Layout align="center" aria-live="polite" justify="center" style={{ height: lineHeight }}>
      <LeftToRightView style={styles.figure} testID={testID}>
        {currencyIsPrimary && unit}
        <View style={[styles.digits, currencyIsPrimary ? hasCode && styles.after : styles.before]}>
          <Text allowFontScaling={false} style={font(1, isEmpty ? faint : strong)}>
            {value}
          </Text>
          <View style={[styles.caret, hasCaret && { backgroundColor: brand }]} />
        </View>
        {!currencyIsPrimary && unit}
      </LeftToRightView>
    </Layout>
  );
}

const styles = StyleSheet.create({
  figure: { flexDirection: 'row', alignItems: 'baseline' },
  digits: { flexDirection: 'row' },
  before: { marginEnd: Foundation.spacing[2] },
  after: { marginStart: Foundation.spacing[2] },
  caret: { width: 2, borderRadius: 1, marginStart: 3, marginVertical: Foundation.spacing[3] },
});

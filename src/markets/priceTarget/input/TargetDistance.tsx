/*
 * Shows the current price and, before it, the signed distance of the target in percent. Both the
 * number and its text are derived from shared values and so keep up with a drag. Only the
 * direction is mirrored for React, since the tone is an ordinary prop.
 */
import { useDecimalSeparator } from '@frontend/amount-input';
import { AnimatedText, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { usePercentSuffix } from '@frontend/formatting-core';
import { type DerivedValue, useDerivedValue } from 'react-native-reanimated';
import { useTranslation } from '../texts';
import { useMirrored } from '../useMirrored';

interface TargetDistanceProps {
  targetPrice: DerivedValue<number>;
  currentPrice: DerivedValue<number | undefined>;
  formattedCurrentPrice: string | undefined;
}

/** The current price, and how far the target lies from it. */
export function TargetDistance({
  targetPrice,
  currentPrice,
  formattedCurrentPrice,
}: TargetDistanceProps) {
  const { t } = useTranslation();
  const separator = useDecimalSeparator();
  const percentSign = usePercentSuffix();
  // A target of 110 at a current price of 100 gives 1000 / 100, so 10 percent with two decimals
  // kept. A missing or zero current price gives 0 instead of a division by it.
  const percent = useDerivedValue(() => {
    const current = currentPrice.get();
    const target = targetPrice.get();
    return current && target > 0 ? Math.round((target / current - 1) * 10_000) / 100 : 0;
  });
  // The check uses the rounded number, so a target of 100.004 against 100 shows nothing rather
  // than +0.00.
  const text = useDerivedValue(() => {
    const digits = Math.abs(percent.get()).toFixed(2).replace('.', separator);
    return percent.get() === 0 ? '' : `${percent.get() > 0 ? '+' : '-'}${digits}${percentSign}  `;
  });
  const rises = useMirrored(
    useDerivedValue(() => percent.get() > 0),
    false,
  );

  return (
    <Layout align="center" horizontal justify="center">
      <AnimatedText text={text} tone={rises ? 'positive' : 'negative'} type="label2" />
      <Text tone="neutral" type="body2">
        {formattedCurrentPrice ? t('PRICE_TARGET.NOW', { price: formattedCurrentPrice }) : ' '}
      </Text>
    </Layout>
  );
}

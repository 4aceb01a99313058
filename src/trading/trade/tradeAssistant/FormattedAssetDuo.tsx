/*
 * Shows an amount as two texts so that figure and currency can be styled apart. The amount is
 * formatted first and the finished text is then split, which leaves all number formatting to the
 * formatter. If no currency or value can be found, the text is shown in one piece.
 */
import type { TextType } from '@frontend/design-system-core';
import { Layout, Text, TextDuo } from '@frontend/design-system-ui-kit-mobile';
import {
  type FormattableAsset,
  getCurrencyInfoFromFormattedValue,
  useAssetFormatter,
} from '@frontend/formatting-core';

interface FormattedAssetDuoProps {
  amount: string;
  asset: FormattableAsset;
  type: TextType;
  isApproximate?: boolean;
  /**
   * Replaces the default formatter. Its result goes through the same split.
   */
  formatter?: (amount: string) => string;
}

/** An amount whose figure stands out from its currency. */
export function FormattedAssetDuo({
  amount,
  asset,
  type,
  isApproximate = false,
  formatter,
}: FormattedAssetDuoProps) {
  const formatInAsset = useAssetFormatter(asset, { decimals: 'asset' });
  const text = (formatter ?? formatInAsset)(amount);
  const { currency, value, currencyIsPrimary } = getCurrencyInfoFromFormattedValue(text);
  const about = isApproximate ? '≈' : '';
  if (!currency || !value) return <Text type={type}>{about + text}</Text>;

  // Keeps the reading order: a leading currency goes first, and inverted then moves the emphasis
  // to the figure behind it.
  const [first, second] = currencyIsPrimary ? [currency, value] : [value, currency];
  return (
    <Layout horizontal>
      {isApproximate && <Text type={type}>{about}</Text>}
      <TextDuo
        inverted={currencyIsPrimary}
        primaryText={first}
        secondaryText={second}
        tone="primary"
        type={type}
      />
    </Layout>
  );
}

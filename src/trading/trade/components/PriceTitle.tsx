/*
 * Shows a price as a large heading, split into its number and its currency. The price is first
 * formatted for its asset and then taken apart again, so which part leads follows from the
 * formatted text.
 */
import { quoteSelector } from '@frontend/app-core';
import { getFoundationalComponent } from '@frontend/design-system-core';
import { Text, TextDuo } from '@frontend/design-system-ui-kit-mobile';
import { getCurrencyInfoFromFormattedValue, useAssetFormatter } from '@frontend/formatting-core';
import { memo } from 'react';
import { useSelector } from 'react-redux';

const FoundationText = getFoundationalComponent(Text);
const NO_PRICE = '-';

interface PriceTitleProps {
  price: number | string;
  /** The customer's currency unless given. */
  receiveAsset?: string;
}

/** The one large figure of a screen, with its currency in a quieter shade. */
export const PriceTitle = memo(function PriceTitle({ price, receiveAsset }: PriceTitleProps) {
  const quote = useSelector(quoteSelector);
  // An asset that is given wins over the customer's currency, which is read from the store in
  // either case.
  const format = useAssetFormatter(receiveAsset ?? quote, { decimals: 'asset' });
  const {
    currencyIsPrimary,
    value,
    currency = '',
  } = getCurrencyInfoFromFormattedValue(format(price));
  // When no number can be found in the formatted price, a dash takes the whole place, without a
  // currency.
  if (!value) return <FoundationText foundationType="vorlan/36/medium">{NO_PRICE}</FoundationText>;
  return (
    <TextDuo
      inverted={currencyIsPrimary}
      primaryText={currencyIsPrimary ? currency : value}
      secondaryText={currencyIsPrimary ? value : currency}
      tone="primary"
      type="heading1"
    />
  );
});

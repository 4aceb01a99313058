/*
 * Renders the navigation bar of an amount screen, with the unit price of the traded asset as its
 * subtitle. The live price comes first, and for a stock the listed price fills in while there is
 * none.
 */
import { Screen } from '@frontend/design-system-ui-kit-mobile';
import { isUnifiedAssetClass } from '@frontend/trade-foundation';
import { type ReactNode, useState } from 'react';
import { useStackNavigation } from '../../../../base/navigation';
import {
  EQUITY_QUOTE_ASSET,
  getEquityFallbackValues,
  useAssetPriceInfo,
  useAssetWithData,
  useFormattedPrice,
} from '../../../../markets/markets';

import { useTranslation } from '../texts';
import { pairOf, type Trade } from './trade';

/** A tick renders this, and nothing else of the screen. */
export function DefineHeader(props: { title: string; trade: Trade; right?: ReactNode }) {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'Trade'>();
  // Read once on mounting: a screen pushed later raises the stack's index, and the close button
  // must not turn into a back button then.
  const [isFirstScreen] = useState(() => navigation.getState().index === 0);
  const { base, quote } = pairOf(props.trade);
  // A stock's first tick takes a moment, and none comes while its market is closed.
  const isStock = isUnifiedAssetClass(base?.asset_class) && quote?.asset === EQUITY_QUOTE_ASSET;
  const { asset: listed } = useAssetWithData(base, { enabled: isStock });
  const listedPrice = isStock ? getEquityFallbackValues(listed).fallbackPrice : undefined;
  // Without a quote the base is held back too, so no price is asked for in an unknown currency.
  const price = useFormattedPrice({
    assetName: quote,
    price: useAssetPriceInfo(quote && base, quote)?.last ?? listedPrice,
  })?.formattedPrice;
  // The non-breaking space keeps the subtitle's line while there is no price.
  return (
    <Screen.NavBar
      {...(isFirstScreen ? { onClose: navigation.goBack } : { onBack: navigation.goBack })}
      headerRight={props.right}
      subtitle={base && price ? t('PTL.INPUT.UNIT_PRICE', { asset: base.asset, price }) : '\u00a0'}
      title={props.title}
    />
  );
}

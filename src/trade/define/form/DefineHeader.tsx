/*
 * Draws the navigation bar of a define screen, with the live unit price of the trade's pair as its
 * subtitle. The price subscription sits here so that a new price doesn't render the form around
 * it.
 */
import { Screen } from '@frontend/design-system-ui-kit-mobile';
import { type ReactNode, useState } from 'react';
import { useAssetPriceInfo, useFormattedPrice } from '../../../markets';
import { useStackNavigation } from '../../../navigation';
import { useTranslation } from '../texts';
import { pairOf, type Trade } from './trade';

/** A tick renders this, and nothing else of the screen. */
export function DefineHeader(props: { title: string; trade: Trade; right?: ReactNode }) {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'Trade'>();
  // Read once on mount. Screens pushed or removed later must not turn a close button into a back
  // button.
  const [isFirstScreen] = useState(() => navigation.getState().index === 0);
  const { base, quote } = pairOf(props.trade);
  // Without a quote asset the base is withheld too, so no price is asked for half a pair.
  const price = useFormattedPrice({
    assetName: quote,
    price: useAssetPriceInfo(quote && base, quote)?.last,
  })?.formattedPrice;
  // The non-breaking space keeps the subtitle's line in place until the price is there.
  return (
    <Screen.NavBar
      {...(isFirstScreen ? { onClose: navigation.goBack } : { onBack: navigation.goBack })}
      headerRight={props.right}
      subtitle={base && price ? t('PTL.INPUT.UNIT_PRICE', { asset: base.asset, price }) : '\u00a0'}
      title={props.title}
    />
  );
}

import { useRootNavigation } from '../../base/navigation';
import { type PriceAlertInput, predicateFor } from './trigger';

/** Opens the chart for an alert's price. It stays open while `save` runs, and if that fails. */
export function useOpenAlertEditor(asset: string, quote: string) {
  const navigation = useRootNavigation();
  return (save: (input: PriceAlertInput) => Promise<unknown>, initialValue = '') =>
    navigation.navigate('PriceTargetView', {
      variant: 'alert',
      baseAsset: { asset, asset_class: 'currency' },
      quoteAsset: { asset: quote, asset_class: 'currency' },
      initialValue,
      initialReversed: false,
      requirePriceChange: true,
      analyticsProps: {},
      onTargetPriceSelected: (price, _reversed, current) =>
        current && save({ asset, quote, price, predicate: predicateFor(price, current.amount) }),
    });
}

/*
 * Draws the rows under the amount: the assets that an order is made of, and, for a sale, the
 * holding it comes from. `PartsRow` takes the quote of the typed amount, turns it into a
 * breakdown, adjusts that where it can, and uses the result for the icons, the count and the panel
 * that a press opens. `HoldingRow` shows what the form's facts say is held.
 */
import { useStackNavigation } from '../../../base/navigation';
import {
  StackedAssetsGroup,
  TradeAssetIcon,
  useAssetName,
  useAutoConvertFormatter,
} from '../../../markets/markets';
import {
  defineViewTexts,
  SelectorCard,
  SelectorRow,
  toHeldBreakdown,
  useAdjustedAssetBreakdown,
  useBundleQuoteDetails,
  useBundleQuoteToAssetBreakdownMapper,
} from '../../trade';

import { useTranslation } from '../texts';
import { useUserBundle } from '../useUserBundle';
import { type BundleForm, useQuoteOfTyped } from './useBundleForm';

const { useTranslation: useDefineTranslation } = defineViewTexts;

/**
 * Limits the icon slots alone; the count in the subtitle still covers the whole breakdown.
 */
const MAX_ICONS = 5;

/** What the money buys or the sale takes, asset by asset. */
export function PartsRow({ form }: { form: BundleForm }) {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'Trade'>();
  const { order, money, isRecurring } = form;
  const { symbol, tradeType } = order;
  const { amount, quote } = useQuoteOfTyped(form);
  const mapToAssetBreakdown = useBundleQuoteToAssetBreakdownMapper({ symbol, inputAsset: money });
  const { data: held } = useUserBundle(symbol);
  // Holds the user's bundle itself when the condition is met, not just `true`, so the next line
  // can pass `held` on without another check. A sale without a quote whose holding isn't there yet
  // falls through to the mapper.
  const isUnquotedSale = tradeType === 'sell' && !quote && held;
  const quoted = isUnquotedSale ? toHeldBreakdown(held) : mapToAssetBreakdown({ tradeType, quote });
  const adjusted = useAdjustedAssetBreakdown({
    assetBreakdown: quoted,
    feeDetails: quote,
    isApproximate: true,
    type: tradeType,
  });
  // The adjustment can give undefined, for instance for a sale, and the breakdown as quoted then
  // stands.
  const data = adjusted ?? quoted;
  const details = useBundleQuoteDetails({
    symbol,
    tradeType,
    orderType: isRecurring ? 'recurring' : 'instant',
    displayAmount: amount,
    displayAsset: money,
  });
  // With a quote, the panel can show amounts and fees, so the quote's details go along. Without
  // one, the composition panel opens, which lists weights. Both get the same `data` that the row
  // counts.
  const open = () =>
    quote
      ? navigation.navigate('BundleQuoteDetailsPanel', { ...details, data, symbol })
      : navigation.navigate('BundleCompositionDetailsPanel', { data, symbol, tradeType });
  return (
    <SelectorCard>
      <SelectorRow
        // Until the bundle is read there is nothing to list.
        onPress={data.length > 0 ? open : undefined}
        subtitle={
          data.length > 0 || form.isNothingLeft
            ? t('BUNDLES.DEFINE.ASSETS_COUNT', { count: data.length })
            : '…'
        }
        testID="BundleParts"
        title={t('BUNDLES.DEFINE.ASSETS')}
      >
        <StackedAssetsGroup
          assetNames={data.map(({ asset }) => ({
            assetName: asset.asset,
            assetClass: asset.asset_class,
          }))}
          maxSlots={MAX_ICONS}
          size="sm"
        />
      </SelectorRow>
    </SelectorCard>
  );
}

/** Of a sale: what there is to sell. */
export function HoldingRow({ form: { bundle, money, facts } }: { form: BundleForm }) {
  const define = useDefineTranslation();
  const name = useAssetName(bundle) ?? bundle.asset;
  // Rounded down so that the row doesn't promise more than there is to sell: 99.999 at two
  // decimals reads 99.99, not 100.
  const format = useAutoConvertFormatter(money, {
    decimals: 'asset',
    rounding: 'down',
    isOwn: true,
  });
  return (
    <SelectorCard>
      <SelectorRow
        icon={<TradeAssetIcon asset={bundle.asset} assetClass="bundle" size="lg" />}
        subtitle={
          facts.held === undefined
            ? undefined
            : define.t('PTL.INPUT.AVAILABLE', { amount: format(facts.held) })
        }
        title={name}
      />
    </SelectorCard>
  );
}

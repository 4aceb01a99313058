import { quoteSelector } from '@frontend/app-core';
import {
  Container,
  FailureMessage,
  Layout,
  ListItem,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import {
  useAssets,
  useFormattedAsset,
  useFormattedPercent,
  useMarketListsFailure,
  usePairs,
} from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';
import { useSelector } from 'react-redux';
import { findConversionPath, getPathPrice, type PathStep, type Prices } from '../markets';
import {
  getValueChangeTone,
  useArePricesLive,
  useLiveFigure,
  useTickerSubscriptions,
} from '../portfolio';
import { useTranslation } from './texts';

const MAIN_ASSETS = ['BTC', 'ETH', 'SOL', 'XRP', 'ADA', 'DOGE', 'LINK', 'DOT'];

interface Market {
  asset: string;
  /** The markets that give its price; nothing until the list of markets is there. */
  path: PathStep[] | undefined;
}

/** The only part of a row that a price tick renders again. */
function LivePrice({ asset, path }: Market) {
  const read = (prices: Prices) => path && getPathPrice(path, prices);
  const price = useLiveFigure((prices) => read(prices)?.price.toFixed());
  const change = useLiveFigure((prices) => read(prices)?.change);
  const isUpToDate = useArePricesLive();
  // In whole cents, a cheap coin would never seem to move.
  const decimals = price && new Decimal(price).lt(1) ? 4 : undefined;
  const priceText = useFormattedAsset(price, useSelector(quoteSelector), { decimals });
  const changeText = useFormattedPercent(change, { sign: 'exceptZero', decimals: 'long' });
  const skeleton = price === undefined;
  return (
    <ListItem.Right>
      <ListItem.RightPrimaryLabel skeleton={skeleton} testID={`Price-${asset}`}>
        {priceText}
      </ListItem.RightPrimaryLabel>
      <ListItem.SecondaryLabel
        skeleton={skeleton}
        tone={isUpToDate ? getValueChangeTone(change ?? 0) : 'dimmed'}
      >
        {changeText}
      </ListItem.SecondaryLabel>
    </ListItem.Right>
  );
}

/** Those of the main assets that have a price in the customer's currency. */
function useMainMarkets(): Market[] {
  const quote = useSelector(quoteSelector);
  const pairs = usePairs();
  const isMarket = (base: string, other: string) => Boolean(pairs?.[base]?.[other]);
  const markets = MAIN_ASSETS.map((asset) => ({
    asset,
    path: findConversionPath({ asset, asset_class: 'currency' }, quote, isMarket),
  }));
  useTickerSubscriptions(markets.flatMap(({ path = [] }) => path.map(({ symbol }) => symbol)));
  return pairs ? markets.filter(({ path }) => path) : markets;
}

export function MainMarkets() {
  const { t } = useTranslation();
  const { assets } = useAssets();
  const markets = useMainMarkets();
  const { isFailing, retry } = useMarketListsFailure();
  return (
    <Container horizontalPaddingSize="md" verticalPaddingSize="none">
      <Layout align="center" horizontal justify="between" spacingBottom={3} spacingTop={5}>
        <Text accessibilityRole="header" type="label1">
          {t('HOME.MARKETS.TITLE')}
        </Text>
        <Text tone="neutral" type="body2">
          {t('HOME.MARKETS.PERIOD')}
        </Text>
      </Layout>
      <Layout spacingBottom={3}>
        {isFailing && <FailureMessage onRetry={retry} size="section" />}
        {markets
          .filter(({ path }) => path || !isFailing)
          .map(({ asset, path }) => (
            <ListItem
              key={asset}
              icon={<ListItem.AssetIcon asset={asset} />}
              verticalPaddingSize="md"
            >
              <ListItem.Left>
                <ListItem.LeftPrimaryLabel>
                  {assets[asset]?.name ?? asset}
                </ListItem.LeftPrimaryLabel>
                <ListItem.SecondaryLabel>{asset}</ListItem.SecondaryLabel>
              </ListItem.Left>
              <LivePrice asset={asset} path={path} />
            </ListItem>
          ))}
      </Layout>
    </Container>
  );
}

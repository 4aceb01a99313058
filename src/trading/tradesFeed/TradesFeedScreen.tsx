/*
 * Shows the live trades of one asset, across the markets where it is the base. The screen picks
 * those markets from the asset pairs and hands them to `Feed`, which subscribes to them for as
 * long as it is visible. Trades arrive through the store, not as a result of the subscription, and
 * get their rate to the display currency here. The sentiment card and the rows are then drawn from
 * the same rated list.
 */
import { useAssetPairsData } from '@frontend/asset-stats';
import { QuestionMark } from '@frontend/design-system-icons';
import {
  IncompleteMessage,
  QueryState,
  Screen,
  StateMessage,
} from '@frontend/design-system-ui-kit-mobile';
import { useVisibleEffect, useVisibleInterval } from '@frontend/hooks';
import { useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useRootNavigation, useRouteParams } from '../../base/navigation';
import {
  parseSymbol,
  subscribeTradesFeed,
  unsubscribeTradesFeed,
  useDisplayCurrency,
} from '../../markets/markets';
import { AssetNameGetter, HeaderButton } from '../assetView';

import { FeedItem, FeedItemSkeleton } from './FeedItem';
import { Footer } from './Footer';
import { SentimentCard } from './SentimentCard';
import { useTranslation } from './texts';
import { useCurrencyRates } from './useCurrencyRates';
import { feedTradesByAssetSelector, type StateWithTradesFeed } from './websocketSlice';

/** The socket says nothing about a market without trades: after this long, there are none. */
const QUIET_MS = 10_000;
/**
 * One placeholder row for each key.
 */
const PLACEHOLDERS = ['first', 'second', 'third', 'fourth', 'fifth', 'sixth'];

/**
 * An empty list makes `SentimentCard` draw its own placeholder.
 */
const Waiting = () => (
  <>
    <SentimentCard trades={[]} />
    {PLACEHOLDERS.map((key) => (
      <FeedItemSkeleton key={key} />
    ))}
  </>
);

/**
 * Mounted only while the feed is empty, so the first trade removes it together with its timer, and
 * a later empty feed waits anew.
 */
function NoTradesYet() {
  const { t } = useTranslation();
  const [isQuiet, setIsQuiet] = useState(false);
  // Once quiet, the interval is null, as there is nothing left to wait for.
  useVisibleInterval(() => setIsQuiet(true), isQuiet ? null : QUIET_MS);
  return isQuiet ? <StateMessage body={t('TRADES_FEED.FEED.EMPTY')} /> : <Waiting />;
}

function Feed({ assetName, symbols }: { assetName: string; symbols: readonly string[] }) {
  const dispatch = useDispatch();
  const appCurrency = useDisplayCurrency();
  const stored = useSelector((state: StateWithTradesFeed) =>
    feedTradesByAssetSelector(state, { assetName }),
  );
  // A symbol that can't be parsed adds no quote.
  const { currencyRates, retry } = useCurrencyRates({
    quotes: symbols.flatMap((symbol) => parseSymbol(symbol)?.quote ?? []),
    symbols,
    selectedAssetBase: assetName,
    quoteCurrency: appCurrency,
  });
  // The effect runs again whenever `symbols` is a new array, so the caller must keep the same one
  // between renders. Otherwise each trade that comes in would end the subscription and start
  // another.
  useVisibleEffect(() => {
    dispatch(subscribeTradesFeed(symbols));
    return () => void dispatch(unsubscribeTradesFeed(symbols));
  }, [dispatch, symbols]);

  // The display currency is left out of the request for rates, so its rate of 1 has to come from
  // here. For others the result is undefined while no rate is known.
  function rateOf(currency: string) {
    if (currency === appCurrency) return 1;
    const found = currencyRates?.find(({ base }) => base === currency);
    return found && Number(found.rate);
  }
  const trades = stored.map((trade) => ({ ...trade, rate: rateOf(trade.costCurrency) }));
  if (trades.length === 0) return <NoTradesYet />;
  // Without a rate a trade is told in what it was paid in, and can't be weighed against others.
  const isRateAwaited = !currencyRates && !retry;
  // A trade in the display currency shows at once, while others stay placeholders until the rates
  // are there or have failed. With EUR on display and a rate of 0.9, a trade of 20 USD shows as 18
  // EUR; if the rates fail to load, it shows as 20 USD. The card goes away when no rate is awaited
  // and no trade has one, as it would otherwise stay a placeholder.
  return (
    <>
      {retry && <IncompleteMessage onRetry={retry} />}
      {(isRateAwaited || trades.some(({ rate }) => rate !== undefined)) && (
        <SentimentCard trades={trades} />
      )}
      {trades.map(({ id, side, totalCost, costCurrency, rate }) =>
        rate === undefined && isRateAwaited ? (
          <FeedItemSkeleton key={id} />
        ) : (
          <FeedItem
            key={id}
            appCurrency={rate === undefined ? costCurrency : appCurrency}
            rate={rate}
            tradeCost={totalCost}
            tradeType={side}
          />
        ),
      )}
    </>
  );
}

export function TradesFeedScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { asset } = useRouteParams<'TradesFeed'>();
  const name = useSelector(AssetNameGetter)(asset.asset);
  const { data: markets, isError, isPaused, refetch } = useAssetPairsData();
  // Undefined until the markets are loaded, which is different from an empty list: that means no
  // market has this asset as its base. The memo also keeps the array the same for the subscription
  // in `Feed`.
  const symbols = useMemo(
    () => markets && [...markets].filter((symbol) => parseSymbol(symbol)?.base === asset.asset),
    [markets, asset.asset],
  );
  return (
    <Screen
      footer={<Footer asset={asset} />}
      header={
        <Screen.NavBar
          headerRight={
            <HeaderButton
              accessibilityLabel={t('TRADES_FEED.HELP.TITLE')}
              icon={QuestionMark}
              onPress={() => navigation.navigate('TradeFeedHelpSheet')}
            />
          }
          title={t('TRADES_FEED.FEED.TITLE', { asset: name })}
          onBack={navigation.goBack}
        />
      }
      scrollable
      spacingHorizontal={5}
      testID="TradesFeedScreen"
    >
      <Screen.ScrollView>
        <QueryState
          empty={{ body: t('TRADES_FEED.FEED.NO_MARKET') }}
          failure={{ title: t('TRADES_FEED.FEED.ERROR') }}
          name="Trades feed"
          query={{ data: symbols, isError, isPaused, refetch }}
          skeleton={<Waiting />}
        >
          {(online) => <Feed assetName={asset.asset} symbols={online} />}
        </QueryState>
      </Screen.ScrollView>
    </Screen>
  );
}

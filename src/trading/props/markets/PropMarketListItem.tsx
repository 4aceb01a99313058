/*
 * Renders a market as a row with a trend line and a live price, and opens a strip of actions below
 * it when pressed. Which row is open is kept in one shared value, so opening one closes the other.
 * The price and the offers subscribe to the live figures in small components of their own, which
 * keeps ticks away from the row around them. The actions take the account and its holdings from
 * the surrounding context.
 */
import { useTap } from '@frontend/app-core';
import { Button, Layout, ListItem, Text } from '@frontend/design-system-ui-kit-mobile';
import { usePriceFormatter } from '@frontend/formatting-core';
import {
  parseBaseAsset,
  propsLivePerformanceOf$,
  usePropsTrendline,
} from '@frontend/props-trading';
import type { ExternalMarket } from '@frontend/zweb-internal-handlers';
import { memo } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import {
  RowFigures,
  Sparkline,
  TradeListAssetIcon,
  useHasRoomForSparkline,
  useIsAtRest,
} from '../../../markets/markets';

import { usePropsAccount } from '../accounts/PropsAccountContext';
import { expandedAsset$ } from './listState';
import { PropFavoriteButton } from './rows';
import { useTranslation } from './texts';

/** From exactly a day ago, so that the line tells the same as the change beside it. */
const WHOLE_DAY = { query: { count: 25 } };
/**
 * Defined outside the component so that the select option keeps the same identity between renders.
 */
const toPoints = (closes: number[]) => closes.map((value) => ({ value }));

/**
 * The trend is asked for under the symbol without its slash, "ETHUSD" for "ETH/USD", and only
 * while the row counts as at rest. Fewer than two points make no line, so nothing is drawn.
 */
function Trendline({ symbol }: { symbol: string }) {
  const { data } = usePropsTrendline(symbol.replace('/', ''), {
    params: WHOLE_DAY,
    options: { select: toPoints, enabled: useIsAtRest(symbol) },
  });
  return data && data.length >= 2 ? <Sparkline points={data} /> : null;
}

/** The only part of a row that a tick renders again. */
function Price({ market: { symbol, change_pct_24: change } }: { market: ExternalMarket }) {
  // The change comes as a percentage and is handed on as a fraction: 2.5 becomes 0.025. A missing
  // one stays undefined, because Number would turn it into NaN.
  const { price } = useTap(propsLivePerformanceOf$(symbol));
  const format = usePriceFormatter('USD', { like: price });
  return (
    <Layout style={PRICE_COLUMN}>
      <RowFigures
        change={change === undefined ? undefined : Number(change) / 100}
        figure={format(price)}
        skeleton={price === undefined}
        testID={`PropPrice-${symbol}`}
      />
    </Layout>
  );
}

const PRICE_COLUMN = { minWidth: 84, alignItems: 'flex-end' } as const;

/** In two lines. Where that leaves no room for the buttons, they stand below. */
const OFFERS = { flexGrow: 1, flexBasis: 130 } as const;

/**
 * Bid and ask are shown independently, so one can stand while the other is still missing. Both are
 * formatted after the pattern of the price, which keeps their decimals alike.
 */
function Offers({ symbol }: { symbol: string }) {
  const { t } = useTranslation();
  const { price, bid, ask } = useTap(propsLivePerformanceOf$(symbol));
  const format = usePriceFormatter('USD', { like: price });
  return (
    <Layout style={OFFERS}>
      <Text tone="neutral" type="body3">
        {bid !== undefined && t('PROPS.MARKETS.BID', { price: format(bid) })}
      </Text>
      <Text tone="neutral" type="body3">
        {ask !== undefined && t('PROPS.MARKETS.ASK', { price: format(ask) })}
      </Text>
    </Layout>
  );
}

function Actions({ market }: { market: ExternalMarket }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { account, holdings } = usePropsAccount();
  const target = { accountId: account.account_id, symbol: market.symbol };
  // Undefined while the holdings are loading, which hides the sell button just as having no
  // position does.
  const isHeld = holdings?.some(({ pair }) => pair === market.symbol);
  return (
    <Layout align="center" gap={3} horizontal spacingBottom={4} testID="PropMarketActions" wrap>
      <PropFavoriteButton market={market} />
      <Offers symbol={market.symbol} />
      <Layout gap={3} horizontal>
        {isHeld && (
          <Button
            emphasis="medium"
            onPress={() => navigation.navigate('PropSellPanel', target)}
            size="sm"
            text={t('PROPS.MARKETS.SELL')}
          />
        )}
        <Button
          onPress={() => navigation.navigate('PropBuyPanel', target)}
          size="sm"
          text={t('PROPS.MARKETS.BUY')}
        />
      </Layout>
    </Layout>
  );
}

/** A market and its live price. A press shows what can be done with it. */
export const PropMarketListItem = memo(function PropMarketListItem({
  market,
}: {
  market: ExternalMarket;
}) {
  // The defaults build on each other from left to right: a missing base is parsed from the symbol,
  // and a missing name falls back to that base. Their order must stay.
  const { symbol, base = parseBaseAsset(symbol), base_name = base } = market;
  // Pressing the open row sets the shared value to null and closes it.
  const isExpanded = useTap(expandedAsset$) === symbol;
  const hasRoom = useHasRoomForSparkline();
  // The second line is shortened to the base only for a dollar market: "ETH/USD" shows ETH,
  // "ETH/EUR" stays whole. The test reads market.base without its default, so a market that lacks
  // it shows the full symbol. The actions are mounted only while the row is open, and so is their
  // price subscription.
  return (
    <Layout>
      <ListItem
        accessibilityState={{ expanded: isExpanded }}
        icon={<TradeListAssetIcon asset={base} assetClass="external_pair" />}
        onPress={() => expandedAsset$.set(isExpanded ? null : symbol)}
        testID={`PropMarket-${symbol}`}
        verticalPaddingSize="md"
      >
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel>{base_name}</ListItem.LeftPrimaryLabel>
          <ListItem.SecondaryLabel>
            {symbol === `${market.base}/USD` ? base : symbol}
          </ListItem.SecondaryLabel>
        </ListItem.Left>
        {hasRoom && <Trendline symbol={symbol} />}
        <Price market={market} />
      </ListItem>
      {isExpanded && <Actions market={market} />}
    </Layout>
  );
});

/*
 * Loads the trades of the account named in the route and lays them out as a list, with loading,
 * failure and emptiness left to the query wrapper. Each trade becomes a row that derives its own
 * figures: the traded volume in the base asset, the dollar value, and below it either the realized
 * result or the price. Nothing is sorted here, so the rows stand in the order in which the query
 * delivers them.
 */
import { ListItem, QueryState, Screen } from '@frontend/design-system-ui-kit-mobile';
import {
  useAssetFormatter,
  useDateTimeFormatter,
  usePriceFormatter,
} from '@frontend/formatting-core';
import { useRereadWhileShown } from '@frontend/hooks';
import { parseBaseAsset } from '@frontend/props-trading';
import { type PropTrade, useListAscendoTrades } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { changeTrend, TradeListAssetIcon } from '../../../markets/markets';

import { useTranslation } from './tradesTexts';

/**
 * The pair decides the unit of the volume, while value, price and result are formatted as dollars.
 * A missing realized_pnl selects the price line instead of the result.
 */
function TradeRow({ trade }: { trade: PropTrade }) {
  const { t } = useTranslation();
  // A result of zero is still defined, so such a trade shows its change line and not its price.
  const { side, pair, time, volume, price, realized_pnl: pnl } = trade;
  const base = parseBaseAsset(pair);
  const formatTime = useDateTimeFormatter('medium', 'datetime');
  const formatVolume = useAssetFormatter(base, { isOwn: true });
  const formatPrice = usePriceFormatter('USD');
  const formatValue = useAssetFormatter('USD', { decimals: 2, isOwn: true });
  const formatChange = useAssetFormatter('USD', { decimals: 2, sign: 'exceptZero', isOwn: true });
  // The value is volume times price, multiplied in decimal: 0.1 at a price of 3 gives 0.3, where
  // plain numbers would give 0.30000000000000004. Called without digits, toFixed() writes the
  // product without an exponent and leaves the rounding to the formatter.
  return (
    <ListItem
      icon={<TradeListAssetIcon asset={base} assetClass="external_pair" />}
      spacingHorizontal={5}
      testID="PropTrade"
    >
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel>
          {t(`PROPS.TRADES.${side === 'sell' ? 'SOLD' : 'BOUGHT'}`, {
            volume: formatVolume(volume),
          })}
        </ListItem.LeftPrimaryLabel>
        <ListItem.SecondaryLabel wrap>{formatTime(new Date(time))}</ListItem.SecondaryLabel>
      </ListItem.Left>
      <ListItem.Right>
        <ListItem.RightPrimaryLabel>
          {formatValue(Decimal.mul(volume, price).toFixed())}
        </ListItem.RightPrimaryLabel>
        {pnl === undefined ? (
          <ListItem.SecondaryLabel>
            {t('PROPS.TRADES.PRICE', { price: formatPrice(price) })}
          </ListItem.SecondaryLabel>
        ) : (
          <ListItem.SecondaryLabel tone={changeTrend(pnl)}>
            {formatChange(pnl)}
          </ListItem.SecondaryLabel>
        )}
      </ListItem.Right>
    </ListItem>
  );
}

/** What an account has bought and sold, newest first. */
export function PropTradesScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { accountId } = useRouteParams<'PropTrades'>();
  const query = useListAscendoTrades({ params: { query: { account_id: accountId } } });
  useRereadWhileShown(query.refetch);
  // Time and pair alone can repeat, for instance when two trades in one market carry the same
  // time, so the index is added to keep the list keys apart.
  return (
    <Screen
      header={<Screen.NavBar onBack={navigation.goBack} title={t('PROPS.TRADES.TITLE')} />}
      scrollable
      testID="PropTradesScreen"
    >
      <QueryState
        empty={{ title: t('PROPS.TRADES.EMPTY.TITLE'), body: t('PROPS.TRADES.EMPTY.BODY') }}
        name="PropTradesScreen"
        query={query}
        size="screen"
      >
        {(trades) => (
          <Screen.FlashList
            data={trades}
            keyExtractor={({ time, pair }, index) => `${time}-${pair}-${index}`}
            renderItem={({ item }) => <TradeRow trade={item} />}
          />
        )}
      </QueryState>
    </Screen>
  );
}

/*
 * Shows one holding as a row: name, volume and leverage on the left, and on the right what it is
 * worth at the live price. The right side is a component of its own that follows the price, so a
 * tick does not render the rest of the row. The account comes from the surrounding context and is
 * needed only for the press, which opens the sell panel for this pair.
 */
import { useTap } from '@frontend/app-core';
import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, useNumberFormatter } from '@frontend/formatting-core';
import {
  type PropHolding,
  parseBaseAsset,
  pnlOf,
  propsLivePerformanceOf$,
} from '@frontend/props-trading';
import { Decimal } from 'decimal.js';
import { useRootNavigation } from '../../../base/navigation';
import { changeTrend, TradeListAssetIcon, useAssetName } from '../../../markets/markets';

import { usePropsAccount } from '../accounts/PropsAccountContext';
import { useTranslation } from './texts';

/** What the position would bring back, and how much of that is gained or lost. */
function Worth({ holding }: { holding: PropHolding }) {
  const { price } = useTap(propsLivePerformanceOf$(holding.pair));
  const format = useAssetFormatter('USD', { decimals: 2, isOwn: true });
  const formatChange = useAssetFormatter('USD', { decimals: 2, sign: 'exceptZero', isOwn: true });
  // Until a price arrives the result is undefined, and both figures show a skeleton instead of a
  // misleading zero.
  const pnl = price === undefined ? undefined : pnlOf(holding, price);
  // The worth is the margin plus the result, added in decimal: a margin of 100 with a result of
  // -12.5 gives 87.50. The line below shows the -12.5 alone, toned by its direction.
  return (
    <ListItem.Right>
      <ListItem.RightPrimaryLabel skeleton={pnl === undefined}>
        {pnl && format(Decimal.add(holding.margin, pnl).toFixed(2))}
      </ListItem.RightPrimaryLabel>
      <ListItem.SecondaryLabel
        skeleton={pnl === undefined}
        skeletonWidth={56}
        tone={changeTrend(pnl)}
      >
        {pnl && formatChange(pnl)}
      </ListItem.SecondaryLabel>
    </ListItem.Right>
  );
}

/** All positions in one market. A press leads to selling them. */
export function PropBalanceRow({ holding }: { holding: PropHolding }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // The row has to be rendered inside a PropsAccountContext that holds an account.
  const { account } = usePropsAccount();
  const base = parseBaseAsset(holding.pair);
  const name = useAssetName({ asset: base, asset_class: 'currency' });
  const format = useAssetFormatter(base, { isOwn: true });
  const formatLeverage = useNumberFormatter();
  // Leverage is cut to one decimal before it is formatted, so 2.34 is passed on as "2.3". The name
  // has its own skeleton, independent of the price.
  return (
    <ListItem
      icon={<TradeListAssetIcon asset={base} assetClass="external_pair" />}
      onPress={() =>
        navigation.navigate('PropSellPanel', {
          accountId: account.account_id,
          symbol: holding.pair,
        })
      }
      testID={`PropBalance-${holding.pair}`}
      verticalPaddingSize="md"
    >
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel skeleton={name === undefined}>{name}</ListItem.LeftPrimaryLabel>
        <ListItem.SecondaryLabel>
          {t('PROPS.POSITIONS.AMOUNT', {
            volume: format(holding.volume),
            leverage: formatLeverage(holding.leverage.toFixed(1)),
          })}
        </ListItem.SecondaryLabel>
      </ListItem.Left>
      <Worth holding={holding} />
    </ListItem>
  );
}

/*
 * Draws one holding as a row of the portfolio list, with its name and amount on the left and its
 * value and change on the right. BalanceRow formats the amount, which stays put while prices move,
 * and passes it to Figures, which decides whether a sparkline fits. LiveValue sits innermost and
 * subscribes to prices, so a tick stops there.
 */
import { Container, Layout, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { toBreakable, useFormattedAsset } from '@frontend/formatting-core';
import type { ReactNode } from 'react';
import { PreferredPNLDisplayValue } from '../../../base/preferences';
import { getDailyChange, getReturn, getValue } from '../../../markets/balances';
import {
  AssetRow,
  AssetSparkline,
  RowFigures,
  useHasRoomForSparkline,
  useLiveFigure,
} from '../../../markets/markets';
import { useEquitiesRewards } from '../../../trading/equities';

import { EquityOnLoanBadge } from '../cards/badges';
import { usePreferredPNLDisplay } from '../performance/usePreferredPNLDisplay';
import type { BalanceListItemData } from './listItems';

interface BalanceRowProps {
  item: BalanceListItemData;
  quoteAsset: string;
  onPress?: () => void;
}

/** The only part of a row that a price tick renders again. */
function LiveValue({ item, quoteAsset, line }: BalanceRowProps & { line: ReactNode }) {
  // The callback picks one figure out of the live prices; the change below is worked out in the
  // same way, from the day or from the whole return, as the customer prefers.
  const value = useLiveFigure((prices) => getValue(item, prices));
  const { preferredPNLDisplay } = usePreferredPNLDisplay();
  const getChange =
    preferredPNLDisplay === PreferredPNLDisplayValue.TODAYS_RETURN ? getDailyChange : getReturn;
  const change = useLiveFigure((prices) => getChange(item, prices));
  const worth = useFormattedAsset(value, quoteAsset, { isOwn: true });
  const rounded = useFormattedAsset(value, quoteAsset, { isOwn: true, decimals: 'none' });
  // A value of 16 characters is shown in full, while one of 17 loses its decimals. The limit is
  // declared further down, which works because it is read only on render, after the module has
  // loaded.
  const figure = worth.length > LONGEST_VALUE ? rounded : worth;
  return <RowFigures change={change} figure={figure} line={line} testID="HoldingValue" />;
}

/** Characters of a value, such as one of millions of pesos, that leave room for the amount. */
const LONGEST_VALUE = 16;

/** Characters of an amount that still fit beside the line. */
const LONGEST_BESIDE_LINE = 16;

function Figures({ amount, ...props }: BalanceRowProps & { amount: string }) {
  const { asset, section } = props.item;
  // The hook comes first in the chain, so it runs on every render and the order of hooks holds.
  // Cash and stablecoins get no line, and neither does an amount of more than 16 characters.
  const hasLine =
    useHasRoomForSparkline() &&
    amount.length <= LONGEST_BESIDE_LINE &&
    section !== 'fiat' &&
    section !== 'stablecoin';
  // The line keeps its colour only beside today's return; next to the overall return it is
  // neutral, so the two are not read as one period.
  const isOfToday =
    usePreferredPNLDisplay().preferredPNLDisplay === PreferredPNLDisplayValue.TODAYS_RETURN;
  return (
    <LiveValue
      {...props}
      line={hasLine && <AssetSparkline asset={asset} isNeutral={!isOfToday} />}
    />
  );
}

/**
 * Looks only at the object's own keys, so a symbol that matches an inherited name does not count
 * as lent. As a separate component, it reads the rewards for equity rows alone.
 */
const LentShareBadge = ({ symbol }: { symbol: string }) => (
  <EquityOnLoanBadge isOnLoan={Object.hasOwn(useEquitiesRewards().equitiesOnLoan, symbol)} />
);

/** One holding: how much of it there is, what that is worth, and how it has done. */
export function BalanceRow({ onPress, ...props }: BalanceRowProps) {
  const { asset, name, balance, section, isLast } = props.item;
  // Formatted once for two uses: the text under the name, and its length, which Figures weighs
  // against the sparkline.
  const amount = useFormattedAsset(balance, asset, { isOwn: true });
  // The amount of the currency would only repeat its value.
  const hasAmount = asset.asset !== props.quoteAsset;
  // With USD as quote asset, the row for USD shows its code here instead of an amount.
  const quantity = (
    <ListItem.SecondaryLabel wrap>
      {hasAmount ? toBreakable(amount) : asset.asset}
    </ListItem.SecondaryLabel>
  );
  // The last row closes the card with its bottom edge and some extra space.
  const Surface = isLast ? Container.Bottom : Container.Mid;
  return (
    <Surface paddingSize="none" spacingHorizontal={5} testID={`Holding-${asset.asset}`}>
      <AssetRow
        asset={asset}
        name={name}
        onPress={onPress}
        right={<Figures {...props} amount={amount} />}
        spacingBottom={isLast ? 3 : 0}
        spacingHorizontal={5}
        subtitle={
          section === 'equities' ? (
            <Layout align="center" alignSelf="stretch" gap={2} horizontal wrap>
              {quantity}
              <LentShareBadge symbol={asset.asset} />
            </Layout>
          ) : (
            <Layout alignSelf="stretch">{quantity}</Layout>
          )
        }
        visibilityContext="balance"
      />
    </Surface>
  );
}

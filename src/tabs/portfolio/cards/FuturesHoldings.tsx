/*
 * Lists a futures customer's open positions in a card that can be folded, with their combined
 * value in the title. FuturesHoldings starts the subscription and reads positions and value
 * through separate hooks, and each PositionRow then works out its own name, side, leverage and
 * return. The fold is stored under the key 'futures', which the title toggles and the card reads.
 */
import { Container, Layout, ListItem } from '@frontend/design-system-ui-kit-mobile';
import {
  useAssetFormatter,
  useFormattedAsset,
  useFormattedNumber,
  usePercentFormatter,
} from '@frontend/formatting-core';
import { useRootNavigation } from '../../../base/navigation';
import {
  type FuturesPosition,
  getBaseAssetNameFromContract,
  getReturnOnMargin,
  useFuturesValue,
  useIsFuturesUser,
  usePositions,
} from '../../../markets/futures';
import { changeTrend, TradeListAssetIcon, useAssetName } from '../../../markets/markets';
import { portfolioTexts, useFuturesPositionsObservable } from '../../../trading/futures';

import { useIsCollapsed$ } from '../balances/collapsedSections';
import { SectionTitle } from '../balances/SectionHeader';

const { useTranslation } = portfolioTexts;

function PositionRow({ position }: { position: FuturesPosition }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // The contract's base asset gives the row its icon, its test ID and, where no name is known, its
  // name.
  const base = getBaseAssetNameFromContract(position.instrument);
  const name = useAssetName({ asset: base, asset_class: 'currency' }) ?? base;
  const format = useAssetFormatter('USD', { sign: 'always', smallNumber: 'lt', isOwn: true });
  const formatPercent = usePercentFormatter({ decimals: 'long', sign: 'exceptZero' });
  // Both figures on the right take this one tone, so the amount and the percentage never differ in
  // colour.
  const tone = changeTrend(position.profitAndLoss);
  const side = t(position.type === 'buy' ? 'FUTURES.HOLDINGS.LONG' : 'FUTURES.HOLDINGS.SHORT');
  // The empty fallback is falsy, so a leverage that can't be formatted leaves the side alone
  // instead of a "×" without a number.
  const leverage = useFormattedNumber(position.maxFixedLeverage, { fallback: '' });
  return (
    <ListItem
      icon={<TradeListAssetIcon asset={base} assetClass="currency" />}
      onPress={() => navigation.navigate('FuturesPositionSheet', { ticker: position.instrument })}
      spacingHorizontal={5}
      testID={`FuturesHolding-${base}`}
    >
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel>{name}</ListItem.LeftPrimaryLabel>
        <ListItem.SecondaryLabel>
          {leverage ? `${side} ${leverage}×` : side}
        </ListItem.SecondaryLabel>
      </ListItem.Left>
      <ListItem.Right>
        <ListItem.RightPrimaryLabel tone={tone}>
          {format(position.netUSD)}
        </ListItem.RightPrimaryLabel>
        <ListItem.SecondaryLabel tone={tone}>
          {formatPercent(getReturnOnMargin(position))}
        </ListItem.SecondaryLabel>
      </ListItem.Right>
    </ListItem>
  );
}

/** The open futures positions, with what they have gained or lost so far. */
export function FuturesHoldings({ quoteAsset }: { quoteAsset: string }) {
  const isFuturesUser = useIsFuturesUser();
  const isCollapsed = useIsCollapsed$('futures');
  // A hook can't be skipped, so the flag is passed in to keep other customers from subscribing.
  // Folding doesn't end the subscription, since the title goes on showing the value.
  useFuturesPositionsObservable({ subscribe: isFuturesUser });
  const positions = usePositions();
  const value = useFuturesValue();
  const worth = useFormattedAsset(value, quoteAsset, { isOwn: true });
  // Both conditions count: positions alone don't bring up the card for somebody who isn't a
  // futures user.
  if (!isFuturesUser || positions.length === 0) return null;
  // Rows are keyed by instrument, which relies on there being no more than one position for each.
  return (
    <Container paddingSize="none" spacingHorizontal={5} spacingTop={4} testID="FuturesHoldings">
      <SectionTitle
        section="futures"
        total={<ListItem.SecondaryLabel>{worth}</ListItem.SecondaryLabel>}
      />
      {!isCollapsed && (
        <Layout spacingBottom={3}>
          {positions.map((position) => (
            <PositionRow key={position.instrument} position={position} />
          ))}
        </Layout>
      )}
    </Container>
  );
}

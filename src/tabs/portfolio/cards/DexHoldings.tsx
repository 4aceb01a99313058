/*
 * Lists the on-chain positions in a card of their own, with their total in the heading. Positions,
 * total and currency come together from useOnChainHoldings, and the rows keep the order in which
 * they arrive. The heading is plain text and not a SectionTitle, so this card can't be folded.
 */
import { Container, Layout, ListItem, Text } from '@frontend/design-system-ui-kit-mobile';
import type { DexPortfolioPosition } from '@frontend/dex-trading';
import { useFormattedAsset } from '@frontend/formatting-core';
import { useRootNavigation } from '../../../base/navigation';
import { useOnChainHoldings } from '../../../markets/balances';
import { RowFigures } from '../../../markets/markets';
import { DexTokenIcon, useTokenQuantityFormatter } from '../../../trading/dex';

import { useTranslation } from '../texts';

const ICON_SIZE = 32;

function PositionRow({ position }: { position: DexPortfolioPosition }) {
  const navigation = useRootNavigation();
  // The tokenId is what identifies a position, for the list key, the icon and the navigation. The
  // symbol only labels the quantity and the test ID.
  const { tokenId, symbol, name, quantity, value, currency, change24hPct } = position;
  // Each position is formatted in the currency it carries, while the heading uses the one that
  // comes with the total.
  const worth = useFormattedAsset(value, currency, { isOwn: true });
  const format = useTokenQuantityFormatter(symbol, { isOwn: true });
  // The change arrives in percent and is handed on as a fraction: 2.5 becomes 0.025.
  return (
    <ListItem
      icon={<DexTokenIcon size={ICON_SIZE} tokenId={tokenId} />}
      onPress={() => navigation.navigate('DexAsset', { tokenId })}
      spacingHorizontal={5}
      testID={`DexHolding-${symbol}`}
      verticalPaddingSize="md"
    >
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel>{name}</ListItem.LeftPrimaryLabel>
        <ListItem.SecondaryLabel>{format(quantity)}</ListItem.SecondaryLabel>
      </ListItem.Left>
      <RowFigures change={change24hPct / 100} figure={worth} testID="HoldingValue" />
    </ListItem>
  );
}

/** What lies in the customer's own wallet. */
export function DexHoldings() {
  const { t } = useTranslation();
  const { positions, currency, total } = useOnChainHoldings();
  const worth = useFormattedAsset(total, currency, { isOwn: true });
  // Without positions the whole card goes, heading and total included. The check stands after the
  // hooks, which have to run in each render.
  if (positions.length === 0) return null;
  return (
    <Container paddingSize="none" spacingHorizontal={5} spacingTop={4} testID="DexHoldings">
      <Layout align="center" horizontal justify="between" spacing={5} spacingVertical={4}>
        <Text accessibilityRole="header" type="label1">
          {t('PORTFOLIO.ON_CHAIN')}
        </Text>
        <Text testID="SectionTotal" tone="neutral" type="value2">
          {worth}
        </Text>
      </Layout>
      <Layout spacingBottom={3}>
        {positions.map((position) => (
          <PositionRow key={position.tokenId} position={position} />
        ))}
      </Layout>
    </Container>
  );
}

import { Container, Layout, ListItem, Text } from '@frontend/design-system-ui-kit-mobile';
import { type DexPortfolioPosition, useDexPortfolioPositions } from '@frontend/dex-trading';
import { useFormattedAsset } from '@frontend/formatting-core';
import { useRootNavigation } from '../../../base/navigation';
import { RowFigures } from '../../../markets/markets';
import { DexTokenIcon } from '../../../trading/dex/DexTokenIcon';
import { useDexQuoteAsset } from '../../../trading/dex/useDexQuoteAsset';
import { useTokenQuantityFormatter } from '../../../trading/dex/useTokenQuantityFormatter';
import { useHasDexPortfolio } from '../onChain/useDexPortfolio';
import { useTranslation } from '../texts';

const ICON_SIZE = 32;

interface RowProps {
  position: DexPortfolioPosition;
  balancesHidden: boolean;
}

function PositionRow({ position, balancesHidden }: RowProps) {
  const navigation = useRootNavigation();
  const { tokenId, symbol, name, quantity, value, currency, change24hPct } = position;
  const worth = useFormattedAsset(value, currency, { obscure: balancesHidden });
  const format = useTokenQuantityFormatter(symbol);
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
        <ListItem.SecondaryLabel>
          {balancesHidden ? symbol : format(quantity)}
        </ListItem.SecondaryLabel>
      </ListItem.Left>
      <RowFigures change={change24hPct / 100} figure={worth} />
    </ListItem>
  );
}

/** What lies in the customer's own wallet. It is no balance of the exchange, nor in their total. */
export function DexHoldings({ balancesHidden }: { balancesHidden: boolean }) {
  const { t } = useTranslation();
  const enabled = useHasDexPortfolio();
  const { data } = useDexPortfolioPositions({ quoteAsset: useDexQuoteAsset(), enabled });
  const total = useFormattedAsset(data?.total.value, data?.quoteAsset ?? '', {
    obscure: balancesHidden,
  });
  if (!enabled || !data?.positions.length) return null;
  return (
    <Container paddingSize="none" spacingHorizontal={5} spacingTop={4} testID="DexHoldings">
      <Layout align="center" horizontal justify="between" spacing={5} spacingVertical={4}>
        <Text accessibilityRole="header" type="label1">
          {t('PORTFOLIO.ON_CHAIN')}
        </Text>
        <Text tone="neutral" type="value2">
          {total}
        </Text>
      </Layout>
      <Layout spacingBottom={3}>
        {data.positions.map((position) => (
          <PositionRow key={position.tokenId} balancesHidden={balancesHidden} position={position} />
        ))}
      </Layout>
    </Container>
  );
}

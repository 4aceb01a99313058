import { Container, FailureMessage, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useMarketListsFailure, usePairs } from '@frontend/formatting-core';
import { AssetRow } from '../markets';
import { useTranslation } from './texts';

const MAIN_ASSETS = ['BTC', 'ETH', 'SOL', 'XRP', 'ADA', 'DOGE', 'LINK', 'DOT'];

export function MainMarkets() {
  const { t } = useTranslation();
  const pairs = usePairs();
  const { isFailing, retry } = useMarketListsFailure();
  const assets = MAIN_ASSETS.filter((asset) => (pairs ? asset in pairs : !isFailing));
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
        {assets.map((asset) => (
          <AssetRow key={asset} asset={{ asset, asset_class: 'currency' }} />
        ))}
      </Layout>
    </Container>
  );
}

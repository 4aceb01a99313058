/*
 * Shows a titled list of holdings with a caption, drawing its rows with the same component as the
 * larger portfolio card.
 */
import { Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { PortfolioHoldingsArtifact } from '../../projection/types';
import { HoldingsRows } from './HoldingsRow';
import { useTranslation } from './texts';

interface PortfolioHoldingsSummaryCardProps {
  /**
   * The tag is left out, so holdings that do not come as a whole artifact can be shown too.
   */
  artifact: Omit<PortfolioHoldingsArtifact, 'type'>;
}

export function PortfolioHoldingsSummaryCard({ artifact }: PortfolioHoldingsSummaryCardProps) {
  const { t } = useTranslation();
  // A missing caption is replaced by the number of holdings, which also picks the plural: one
  // gives '1 asset', three give '3 assets'.
  const { title, caption, holdings } = artifact;
  return (
    <Card fullWidth gap={3} paddingSize="sm">
      <Layout gap={1}>
        <Text accessibilityRole="header" type="heading5">
          {title ?? t('ORVAX_CHAT.PORTFOLIO_HOLDINGS.DEFAULT_TITLE')}
        </Text>
        <Text tone="neutral" type="caption1">
          {caption ?? t('ORVAX_CHAT.PORTFOLIO_DISPLAY.ASSET_COUNT', { count: holdings.length })}
        </Text>
      </Layout>
      <Layout>
        <HoldingsRows holdings={holdings} />
      </Layout>
    </Card>
  );
}

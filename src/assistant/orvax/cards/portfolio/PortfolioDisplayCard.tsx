/*
 * Lays out an artifact of the portfolio from top to bottom: title, balance, change, sparkline,
 * earning rate, holdings and a button. The labels arrive ready to show, and only the title's
 * fallback and the earning text are translated here. Optional parts disappear when their label is
 * missing. The direction of the change sets the tone of the chips here and, separately, the colour
 * of the sparkline.
 */
import { useTextColor } from '@frontend/design-system-core';
import { Button, Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useOrvaxChatUi } from '../../projection/chatUi';
import type { PortfolioDisplayArtifact } from '../../projection/types';
import { HoldingsRows } from './HoldingsRow';
import { getMetricTone } from './labels';
import { MetricChip } from './MetricChip';
import { PortfolioSparkline } from './PortfolioSparkline';
import { useTranslation } from './texts';

/** The balance with its course and the largest holdings. Its button asks the agent to go on. */
export function PortfolioDisplayCard({ artifact }: { artifact: PortfolioDisplayArtifact }) {
  const { t } = useTranslation();
  // The button hands over its own label, so what the customer reads on it is exactly what is
  // passed on as the chosen suggestion.
  const { selectSuggestion } = useOrvaxChatUi();
  // Read here as a plain colour because the sparkline passes it to SVG attributes, which know
  // nothing of the design system's tones.
  const neutralLineColor = useTextColor({ tone: 'neutral' });
  const { title, totalBalanceLabel, changeAmountLabel, changePercentLabel } = artifact;
  const { chartIntervalLabel, weightedEarnAprLabel, topHoldings, ctaLabel } = artifact;
  // Both change chips share this tone. It follows the direction and not the sign within the
  // labels, so a label such as '+3%' stays neutral when no direction is given.
  const tone = getMetricTone(artifact.changeDirection);
  return (
    <Card fullWidth gap={4} paddingSize="sm">
      <Layout gap={1}>
        <Text accessibilityRole="header" tone="neutral" type="label3">
          {title ?? t('ORVAX_CHAT.PORTFOLIO_DISPLAY.DEFAULT_TITLE')}
        </Text>
        <Text adjustsFontSizeToFit numberOfLines={1} type="editorial3">
          {totalBalanceLabel}
        </Text>
      </Layout>
      <Layout align="center" gap={3} horizontal wrap>
        {changeAmountLabel && <MetricChip label={changeAmountLabel} tone={tone} />}
        {changePercentLabel && <MetricChip label={changePercentLabel} tone={tone} />}
        {chartIntervalLabel && (
          <Text tone="neutral" type="body3">
            {chartIntervalLabel}
          </Text>
        )}
      </Layout>
      <PortfolioSparkline artifact={artifact} neutralLineColor={neutralLineColor} />
      {weightedEarnAprLabel && (
        <MetricChip
          label={t('ORVAX_CHAT.PORTFOLIO_DISPLAY.EARNING', { rate: weightedEarnAprLabel })}
          tone="positive"
        />
      )}
      <Layout>
        <HoldingsRows holdings={topHoldings} />
      </Layout>
      {ctaLabel && (
        <Button
          emphasis="medium"
          fullWidth
          text={ctaLabel}
          tone="neutral"
          onPress={() => selectSuggestion(ctaLabel)}
        />
      )}
    </Card>
  );
}

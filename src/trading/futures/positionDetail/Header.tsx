/*
 * Shows a contract's live price with its change over the day beneath, and the chart mode button at
 * the other end of the row. As long as neither figure has come, both are skeletons; once a price
 * is there without a change, the line of the change is left out altogether. The mode of the chart
 * isn't held here: its props go straight through to the switcher.
 */
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { usePercentFormatter, usePriceFormatter } from '@frontend/formatting-core';
import { useFuturesPriceInfo } from '@frontend/monorepo-websocket-legacy';
import { HeroFigure } from '../../../components/HeroFigure';
import { changeTrend, PriceTrendArrow } from '../../../markets/markets';

import { ChartModeSwitcher } from './chart/ChartModeSwitcher';
import { HEADER_HEIGHT } from './dimensions';
import { useTranslation } from './texts';

/**
 * Takes the switcher's props from its signature, so that a prop added there becomes one here too
 * and reaches it through the rest spread.
 */
type HeaderProps = { ticker: string } & Parameters<typeof ChartModeSwitcher>[0];

/** The contract's price, over its chart. */
export function Header({ ticker, ...mode }: HeaderProps) {
  const { t } = useTranslation();
  const info = useFuturesPriceInfo(ticker);
  const format = usePriceFormatter('USD', { like: info?.price });
  // The sign is left out because the arrow and the tone tell the direction. The change comes in
  // percent and is divided by 100 below, so 2.5 is formatted from 0.025.
  const formatPercent = usePercentFormatter({ decimals: 'long', sign: 'never' });
  const change = info?.last24HrChange;
  // It comes with the price, if the market tells it at all.
  const hasChange = change !== undefined || info?.price === undefined;
  const tone = changeTrend(change);
  return (
    <Layout
      align="center"
      horizontal
      justify="between"
      spacingHorizontal={5}
      style={{ minHeight: HEADER_HEIGHT }}
    >
      <Layout flex>
        <HeroFigure
          format={format}
          skeleton={info?.price === undefined}
          testID="FuturesPrice"
          type="heading3"
          value={info?.price}
        />
        {hasChange && (
          <Layout align="center" gap={1} horizontal>
            <PriceTrendArrow tone={tone} />
            <Text skeleton={change === undefined} tone={tone} type="body3">
              {formatPercent((change ?? 0) / 100)}
            </Text>
            <Text spacingStart={2} tone="neutral" type="body3">
              {t('FUTURES.DETAIL.DAY')}
            </Text>
          </Layout>
        )}
      </Layout>
      <ChartModeSwitcher {...mode} />
    </Layout>
  );
}

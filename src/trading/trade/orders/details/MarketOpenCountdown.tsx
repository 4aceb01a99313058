/*
 * Tells how long it takes until the market of an asset class opens. Both status hooks are called
 * on every render, but only the one for the given class is enabled. The remaining time is a
 * component placed inside the translated sentence, so each language can put it where it belongs.
 */
import { useEquityMarketStatus, useTokenizedAssetsMarketStatus } from '@frontend/cts-core';
import { Moon } from '@frontend/design-system-icons';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useCountdown } from '@frontend/hooks';
import { Trans, useTranslation } from './texts';

function TimeLeft({ endTimeMs }: { endTimeMs: number }) {
  const { t } = useTranslation();
  const { days, hours, minutes } = useCountdown(endTimeMs);
  // Units at zero are left out, so 1 day, 0 hours and 5 minutes shows only days and minutes. Below
  // one minute all parts are gone, and the text falls back to 1 minute.
  const parts = [
    days > 0 && t('COMMON.TIME_FORMAT.DAY', { count: days }),
    hours > 0 && t('COMMON.TIME_FORMAT.HOUR', { count: hours }),
    minutes > 0 && t('COMMON.TIME_FORMAT.MINUTE', { count: minutes }),
  ].filter(Boolean);
  return (
    <Text tone="primary">{parts.join(' ') || t('COMMON.TIME_FORMAT.MINUTE', { count: 1 })}</Text>
  );
}

export function MarketOpenCountdown({ assetClass }: { assetClass: string }) {
  const equities = useEquityMarketStatus({ enabled: assetClass === 'equity' });
  const tokenized = useTokenizedAssetsMarketStatus({ enabled: assetClass === 'tokenized_asset' });
  const market = { equity: equities.data, tokenized_asset: tokenized.data }[assetClass];
  // A class other than the two above finds no market and draws nothing.
  if (!market?.nextOpenWindow || market.marketStatus === 'open') return null;
  return (
    <Layout align="center" gap={1} horizontal justify="center">
      <Moon size="xs" tone="dimmed" />
      <Text flexShrink={1} tone="neutral" type="label3">
        {' '}
        <Trans
          components={{ TimeLeft: <TimeLeft endTimeMs={market.nextOpenWindow.from * 1000} /> }}
          i18nKey="ACTIVITY.QUEUED_EQUITY_DETAILS.MARKET_OPEN_IN"
        />
      </Text>
    </Layout>
  );
}

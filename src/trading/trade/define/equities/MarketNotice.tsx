/*
 * Renders a card that tells the customer what keeps a stock order from the market and what becomes
 * of the order. The reason picks the icon and the title from a table, while isQueued picks the
 * tone and, together with the reason and the opening time, the second line. Whether there is a
 * notice at all is up to the caller, as the card needs a condition.
 */
import { useIsScreenShort } from '@frontend/design-system-core';
import { CircleBlock, Clock, PauseCircle } from '@frontend/design-system-icons';
import { Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { useTranslation } from '../texts';
import type { MarketCondition } from './marketCondition';

/**
 * Looked up by the reason of a MarketCondition, so a reason added to that type needs an entry here
 * as well.
 */
const REASONS = {
  notOffered: { icon: CircleBlock, title: 'EQUITIES.MARKET_NOTICE.NOT_OFFERED' },
  sellOnly: { icon: CircleBlock, title: 'EQUITIES.MARKET_NOTICE.SELL_ONLY' },
  halted: { icon: PauseCircle, title: 'EQUITIES.MARKET_NOTICE.HALTED' },
  holiday: { icon: Clock, title: 'EQUITIES.MARKET_NOTICE.HOLIDAY' },
  closed: { icon: Clock, title: 'EQUITIES.MARKET_NOTICE.CLOSED' },
} as const;

interface MarketNoticeProps {
  condition: MarketCondition;
  /** In seconds since the epoch. */
  opensAt: number | undefined;
}

export function MarketNotice({ condition: { reason, isQueued }, opensAt }: MarketNoticeProps) {
  const { t } = useTranslation();
  const isScreenShort = useIsScreenShort();
  const formatDate = useDateTimeFormatter('medium', 'datetime', { year: false });
  const { icon: Icon, title } = REASONS[reason];

  function consequence() {
    // Where nothing is queued, only a halt gets a second line; for the other reasons the title
    // stands alone.
    if (!isQueued) return reason === 'halted' ? t('EQUITIES.MARKET_NOTICE.TRY_LATER') : undefined;
    // A queued halt names no time even when opensAt is set. A closed market names one only if
    // opensAt is neither undefined nor 0.
    return reason === 'halted' || !opensAt
      ? t('EQUITIES.MARKET_NOTICE.QUEUED')
      : t('EQUITIES.MARKET_NOTICE.QUEUED_UNTIL', { date: formatDate({ unixTimestamp: opensAt }) });
  }

  return (
    <Card
      paddingSize="none"
      spacingTop={isScreenShort ? 1 : 3}
      spacingHorizontal={5}
      testID="MarketNotice"
    >
      <Layout
        align="center"
        gap={4}
        horizontal
        spacingHorizontal={5}
        spacingVertical={isScreenShort ? 2 : 3}
      >
        <Icon size="md" tone={isQueued ? 'warning' : 'negative'} />
        <Layout flex>
          <Text type="label2">{t(title)}</Text>
          {consequence() && (
            <Text tone="neutral" type="body3">
              {consequence()}
            </Text>
          )}
        </Layout>
      </Layout>
    </Card>
  );
}

/*
 * Draws one strategy as a radio option with its title, its rate and the time a withdrawal takes.
 * The choice itself lives with the parent: the card compares its strategy with the selected id and
 * reports a press by id. The rate's text comes from a hook of its own, which can be used without
 * the card.
 */
import { InfoCircle } from '@frontend/design-system-icons';
import { Card, IconButton, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import {
  type EarnStrategy,
  isHybridStrategy,
  useFormatStrategyAPR,
  useFormatStrategyAPY,
} from '@frontend/earn-sdk';
import { useFormatTimePeriod } from '../rates/periods';
import { useStrategyTitle } from '../strategyTitle';
import { useIsAprToApyEnabled } from '../useIsAprToApyEnabled';
import { useTranslation } from './texts';

/** What a strategy pays, with the kind of its rate. */
export function useStrategyRateText() {
  const { t } = useTranslation();
  const preferApy = useIsAprToApyEnabled();
  const formatApr = useFormatStrategyAPR();
  const formatApy = useFormatStrategyAPY();
  // A function is returned, rather than a text, so that one hook call can serve a whole list of
  // strategies.
  return (strategy: EarnStrategy): string => {
    // A hybrid strategy is shown as APY even where the flag prefers APR; for others the flag
    // decides. Formatter and label must change together, or an APR figure would be labelled APY.
    const isApy = isHybridStrategy(strategy) || preferApy;
    return isApy
      ? t('EARN.SELECT_STRATEGY.APY', { apr: formatApy(strategy) })
      : t('EARN.SELECT_STRATEGY.APR', { apr: formatApr(strategy) });
  };
}

interface StrategyCardProps {
  strategy: EarnStrategy;
  /**
   * While it is undefined, no card is checked.
   */
  selectedStrategyId: string | undefined;
  onSelect: (strategyId: string) => void;
  /**
   * Takes the whole strategy, unlike onSelect, and is reached from hybrid strategies alone, as
   * others have no info button.
   */
  onInfo: (strategy: EarnStrategy) => void;
}

export function StrategyCard({
  strategy,
  selectedStrategyId,
  onSelect,
  onInfo,
}: StrategyCardProps) {
  const { t } = useTranslation();
  const title = useStrategyTitle()(strategy);
  const rate = useStrategyRateText()(strategy);
  const { formatTimePeriod } = useFormatTimePeriod();
  // A lock type may lack either period, which then counts as 0. The two waits follow each other
  // and are added up: 3 and 4 make 7, and 3 alone stays 3.
  const { unbonding_period = 0, exit_queue_period = 0 } = strategy.lock_type;
  const isHybrid = isHybridStrategy(strategy);
  const isSelected = strategy.id === selectedStrategyId;
  const timePeriod = formatTimePeriod(unbonding_period + exit_queue_period, isHybrid);
  const wait = t('EARN.SELECT_STRATEGY.DEALLOCATION_PERIOD', { timePeriod });
  // The label joins title, rate and wait, so that a screen reader tells of the option in one go.
  return (
    <Card
      accessibilityLabel={`${title}, ${rate}, ${wait}`}
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      onPress={() => onSelect(strategy.id)}
      selected={isSelected}
      testID={`StrategyCard-${strategy.id}`}
    >
      <Layout align="center" gap={4} horizontal justify="between">
        <Layout flex gap={1}>
          <Layout align="center" gap={2} horizontal>
            <Text type="heading6">{title}</Text>
            {isHybrid && (
              <IconButton
                accessibilityLabel={t('EARN.SELECT_STRATEGY.ABOUT', { strategy: title })}
                emphasis="none"
                icon={InfoCircle}
                onPress={() => onInfo(strategy)}
                size="sm"
                tone="neutral"
              />
            )}
          </Layout>
          <Text tone="neutral" type="body2">
            {wait}
          </Text>
        </Layout>
        <Text tone="positive" type="label1">
          {rate}
        </Text>
      </Layout>
    </Card>
  );
}

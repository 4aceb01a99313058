import { Foundation } from '@frontend/design-system-core';
import { InfoCircle } from '@frontend/design-system-icons';
import { Card, IconButton, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import {
  type EarnStrategy,
  isHybridStrategy,
  useFormatStrategyAPR,
  useFormatStrategyAPY,
} from '@frontend/earn-sdk';
import { StyleSheet, View } from 'react-native';
import { useFormatTimePeriod, useIsAprToApyEnabled } from '../../../markets/earnRates';

import { useStrategyTitle } from '../strategyTitle';
import { useTranslation } from './texts';

/** What a strategy pays, with the kind of its rate. */
export function useStrategyRateText() {
  const { t } = useTranslation();
  const preferApy = useIsAprToApyEnabled();
  const formatApr = useFormatStrategyAPR();
  const formatApy = useFormatStrategyAPY();
  return (strategy: EarnStrategy): string => {
    const isApy = isHybridStrategy(strategy) || preferApy;
    return isApy
      ? t('EARN.SELECT_STRATEGY.APY', { apr: formatApy(strategy) })
      : t('EARN.SELECT_STRATEGY.APR', { apr: formatApr(strategy) });
  };
}

interface StrategyCardProps {
  strategy: EarnStrategy;
  selectedStrategyId: string | undefined;
  onSelect: (strategyId: string) => void;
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
  const { unbonding_period = 0, exit_queue_period = 0 } = strategy.lock_type;
  const isHybrid = isHybridStrategy(strategy);
  const isSelected = strategy.id === selectedStrategyId;
  const timePeriod = formatTimePeriod(unbonding_period + exit_queue_period, isHybrid);
  const wait = t('EARN.SELECT_STRATEGY.DEALLOCATION_PERIOD', { timePeriod });
  const card = (
    <Card
      accessibilityLabel={`${title}, ${rate}, ${wait}`}
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      onPress={() => onSelect(strategy.id)}
      selected={isSelected}
      testID={`StrategyCard-${strategy.id}`}
    >
      <Layout align="center" gap={3} horizontal justify="between">
        <Layout flex gap={1}>
          <Text type="heading6">{title}</Text>
          <Text tone="neutral" type="body2">
            {wait}
          </Text>
        </Layout>
        <Text spacingEnd={isHybrid ? 6 : 0} tone="positive" type="label1">
          {rate}
        </Text>
      </Layout>
    </Card>
  );
  if (!isHybrid) return card;
  return (
    <View>
      {card}
      {/* Over the card and not in it, since a radio button may hold no other control. */}
      <View style={styles.info}>
        <IconButton
          accessibilityLabel={t('EARN.SELECT_STRATEGY.ABOUT', { strategy: title })}
          emphasis="none"
          icon={InfoCircle}
          onPress={() => onInfo(strategy)}
          size="sm"
          tone="neutral"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  info: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    end: Foundation.spacing[3],
    justifyContent: 'center',
  },
});

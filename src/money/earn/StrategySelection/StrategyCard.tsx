/*
 * Draws one strategy as a radio button with its title, rate, withdrawal time and any promotion.
 * The card keeps no selection of its own: the parent passes in the selected id and hears of a
 * press through onSelect. A hybrid strategy also gets an info button, which calls onInfo and
 * leaves the selection alone.
 */
import { Foundation } from '@frontend/design-system-core';
import { InfoCircle } from '@frontend/design-system-icons';
import { Card, IconButton, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import {
  type EarnAllocation,
  type EarnStrategy,
  getMaximumDeallocationAmount,
  isHybridStrategy,
} from '@frontend/earn-sdk';
import { useAssetFormatter } from '@frontend/formatting-core';
import { StyleSheet, View } from 'react-native';
import { useDescribeRates } from '../rateTexts';
import { useStrategyTitle } from '../strategyTitle';
import { useDescribeWithdrawal } from '../withdrawal/useDescribeWithdrawal';
import { useTranslation } from './texts';

interface StrategyCardProps {
  strategy: EarnStrategy;
  /** What is taken out of. */
  allocation?: EarnAllocation;
  /**
   * Undefined as long as nothing is chosen, and then no card is checked.
   */
  selectedStrategyId: string | undefined;
  onSelect: (strategyId: string) => void;
  onInfo: (strategy: EarnStrategy) => void;
}

export function StrategyCard({
  strategy,
  allocation,
  selectedStrategyId,
  onSelect,
  onInfo,
}: StrategyCardProps) {
  const { t } = useTranslation();
  const title = useStrategyTitle()(strategy);
  const { rate, promotion } = useDescribeRates()(strategy);
  const wait = useDescribeWithdrawal()(strategy, allocation);
  const formatAmount = useAssetFormatter(strategy.asset, { isOwn: true });
  // Without an allocation there is no amount, and both the label and the line for it are left out.
  const amount = allocation && formatAmount(getMaximumDeallocationAmount(allocation));
  const isHybrid = isHybridStrategy(strategy);
  const isSelected = strategy.id === selectedStrategyId;
  // The accessibility label joins the visible parts, and filter(Boolean) drops the missing ones so
  // that no stray commas are read. The wider end spacing of a hybrid's rate makes room for the
  // info button.
  const card = (
    <Card
      accessibilityLabel={[title, amount, rate, promotion, wait].filter(Boolean).join(', ')}
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      onPress={() => onSelect(strategy.id)}
      selected={isSelected}
      testID={`StrategyCard-${strategy.id}`}
    >
      <Layout align="center" gap={3} horizontal justify="between">
        <Layout flex gap={1}>
          <Text type="heading6">{title}</Text>
          {amount && <Text type="body2">{amount}</Text>}
          <Text tone="neutral" type="body2">
            {wait}
          </Text>
          {promotion && (
            <Text tone="neutral" type="body2">
              {promotion}
            </Text>
          )}
        </Layout>
        <Text spacingEnd={isHybrid ? 6 : 0} tone="positive" type="label1">
          {rate}
        </Text>
      </Layout>
    </Card>
  );
  // Without an info button there is nothing to lay over the card, so it needs no wrapper.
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

/**
 * Pinned to top and bottom, the box is as tall as the card, so the button stays centred however
 * many lines the card has. 'end' follows the writing direction.
 */
const styles = StyleSheet.create({
  info: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    end: Foundation.spacing[3],
    justifyContent: 'center',
  },
});

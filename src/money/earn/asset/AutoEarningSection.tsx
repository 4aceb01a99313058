/*
 * Renders the auto-earn card of one asset in two states. When active it has the coloured bar at
 * its side and the amount that earns; when inactive it offers a button, provided there is a reward
 * type to turn on. The rate badge, the info button and the in-use badge don't depend on that
 * state. Nothing is switched here: the press goes to the parent through onTurnOn.
 */
import { InfoCircle } from '@frontend/design-system-icons';
import {
  Badge,
  Button,
  Container,
  IconButton,
  Layout,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import {
  type EarnStrategyWithAllocation,
  getAllocationAmounts,
  type RewardTypes,
} from '@frontend/earn-sdk';
import { useRootNavigation } from '../../../base/navigation';
import { getStrategyMaxApyRange, useFormatRate } from '../../../markets/earnRates';

import { Bar } from './Bar';
import { InUseBadge } from './InUseBadge';
import { useTranslation } from './texts';

type Format = (amount: number) => string;

interface AutoEarningSectionProps {
  strategy: EarnStrategyWithAllocation;
  assetFormatter: Format;
  quoteFormatter: Format;
  isApyEnabled: boolean;
  isAutoEarnActive: boolean;
  /**
   * While undefined, the turn-on button is not rendered, because onTurnOn has to be called with a
   * reward type.
   */
  rewardType: RewardTypes | undefined;
  onTurnOn: (rewardType: RewardTypes) => void;
}

/** What the free balance does by itself, or could. */
export function AutoEarningSection({
  strategy,
  assetFormatter,
  quoteFormatter,
  isApyEnabled,
  isAutoEarnActive,
  rewardType,
  onTurnOn,
}: AutoEarningSectionProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const formatRate = useFormatRate();
  // A range whose high end is 0 hides the badge, so that no rate is promised where none is known
  // or paid.
  const range = getStrategyMaxApyRange(strategy, isApyEnabled);
  // The native amount decides whether the line of amounts appears, and the converted one is
  // printed before it. An active source with a native amount of 0 shows its status text without
  // amounts.
  const { converted, native } = getAllocationAmounts(strategy);
  return (
    <Container spacingBottom={7} spacingHorizontal={5}>
      <Layout gap={4} horizontal>
        {isAutoEarnActive && <Bar />}
        <Layout align="start" flex gap={2}>
          <Layout align="center" gap={2} horizontal>
            <Text accessibilityRole="header" type="label1">
              {t('EARN.ASSET_EARNING.AUTO_EARN.TITLE')}
            </Text>
            {range.high > 0 && <Badge size="sm" text={formatRate(range)} tone="positive" />}
            <IconButton
              accessibilityLabel={t('EARN.ASSET_EARNING.AUTO_EARN.INFO')}
              icon={InfoCircle}
              onPress={() => navigation.navigate('AutoEarnInfoSheet')}
              size="xs"
              tone="neutral"
            />
          </Layout>
          <Text tone="neutral" type="body2">
            {t(`EARN.ASSET_EARNING.AUTO_EARN.${isAutoEarnActive ? 'ON' : 'OFF'}`)}
          </Text>
          {isAutoEarnActive && native > 0 && (
            <Text type="body2">{`${quoteFormatter(converted)} · ${assetFormatter(native)}`}</Text>
          )}
          <InUseBadge strategy={strategy} />
          {!isAutoEarnActive && rewardType && (
            <Button
              emphasis="medium"
              onPress={() => onTurnOn(rewardType)}
              size="sm"
              text={t('EARN.ASSET_EARNING.AUTO_EARN.TURN_ON')}
            />
          )}
        </Layout>
      </Layout>
    </Container>
  );
}

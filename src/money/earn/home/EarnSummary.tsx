/*
 * Draws the head of the Earn screen: the total that earns, the rewards of the last thirty days,
 * those of the whole time, and the next payout if there is one to tell. Two separate queries feed
 * it, one for the total and one for both reward figures, so either part can be loading or unknown
 * while the other is shown. The reward texts are made once, shown here, and handed to the panels
 * as route parameters, so the panels needn't format them again. The total sits inside the toggle
 * that hides balances, while the rewards lead to panels that explain them.
 */
import { useTypeStyle } from '@frontend/design-system-core';
import { InfoCircle } from '@frontend/design-system-icons';
import { IconButton, Layout, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { useEarnBalances, useEarnBalancesSummary } from '@frontend/earn-sdk';
import { toBreakable, useQuoteAssetFormatter } from '@frontend/formatting-core';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../base/navigation';
import { BalancesVisibilityToggle, balancesVisibilitySelector } from '../../../base/preferences';
import { HiddenHeroPrice } from '../../../components/balances';

import { HeroFigure } from '../../../components/HeroFigure';
import { AutoEarnIndicatorButton } from '../autoEarnPill/AutoEarnIndicatorButton';
import { sumCategories } from '../panels/rewardCategories';
import { EarnHeaderContainerWrapper } from './PressableContainers';
import { useTranslation } from './texts';
import { usePayoutTimeMessage } from './usePayoutTimeMessage';

/** Of what can't be read. */
const NoValue = '-';

interface FigureProps {
  label: string;
  value: string;
  /**
   * Left out for the next payout, which is drawn only once it has a text.
   */
  isLoading?: boolean;
  onPress: () => void;
}

/**
 * The wrapper makes each figure a button that stretches, so two of them share the row and a single
 * one fills it. The label is cut after one line, while the value may run over two.
 */
const Figure = ({ label, value, isLoading = false, onPress }: FigureProps) => (
  <EarnHeaderContainerWrapper onPress={onPress}>
    <Text numberOfLines={1} tone="neutral" type="body3">
      {label}
    </Text>
    <Text numberOfLines={2} skeleton={isLoading} skeletonWidth={72} type="label1">
      {toBreakable(value)}
    </Text>
  </EarnHeaderContainerWrapper>
);

interface EarnSummaryProps {
  /**
   * Chooses only the message about the next payout; the amounts are the same for both kinds.
   */
  payoutKind: 'flex' | 'bonded';
  /**
   * Decides only whether the indicator button stands beside the heading.
   */
  hasAutoEarn: boolean;
}

/** What earns, and what it has brought. */
export function EarnSummary({ payoutKind, hasAutoEarn }: EarnSummaryProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const earning = useEarnBalances();
  const summary = useEarnBalancesSummary();
  // The selector tells that balances are visible, hence the negation. Being hidden is tested first
  // when the total is drawn; then a known or loading total gets the figure, and one that is
  // neither gets the dash.
  const isHidden = !useSelector(balancesVisibilitySelector);
  // For the total only, and without isOwn, unlike the rewards: when balances are hidden, the whole
  // figure gives way to HiddenHeroPrice.
  const format = useQuoteAssetFormatter();
  const formatReward = useQuoteAssetFormatter({ smallNumber: 'lt', isOwn: true });
  // Known separately for the lifetime and the last thirty days, so one can show an amount while
  // the other shows the dash.
  const { isKnown } = summary;
  // The flag is asked before the sum is formatted, because a sum over rewards that couldn't be
  // read would pass for a real amount.
  const lifetime = isKnown.rewards ? formatReward(sumCategories(summary.rewards)) : NoValue;
  // Kept as a number beside its text, since the tone and the plus sign hang on it: a known sum of
  // 12 is shown in the positive tone with a plus in front, a sum of 0 in the neutral tone without
  // one. The panels get the text without the plus.
  const recentSum = sumCategories(summary.lastThirtyDays);
  const recent = isKnown.lastThirtyDays ? formatReward(recentSum) : NoValue;
  // As high as the hidden total, so that nothing below moves when it is hidden.
  const minHeight = useTypeStyle('heroNumber').lineHeight;
  // Without a message the payout figure is left out altogether, and no dash stands in for it.
  const nextPayout = usePayoutTimeMessage(payoutKind);

  return (
    <Layout gap={5} spacingHorizontal={5}>
      <Layout testID="EarnTotal">
        <Layout align="center" horizontal justify="between">
          <Layout align="center" gap={1} horizontal>
            <Text accessibilityRole="header" tone="neutral" type="body2">
              {t('EARN.HOME.EARN_BALANCE')}
            </Text>
            <IconButton
              accessibilityLabel={t('EARN.HOME.EARN_BALANCE_PANEL.TITLE')}
              icon={InfoCircle}
              onPress={() => navigation.navigate('EarnBalancePanel')}
              size="xs"
              tone="neutral"
            />
          </Layout>
          {hasAutoEarn && <AutoEarnIndicatorButton />}
        </Layout>
        <BalancesVisibilityToggle accessibilityHint={t('EARN.HOME.TOGGLE_HINT')}>
          <Layout justify="center" style={{ minHeight }}>
            {isHidden ? (
              <HiddenHeroPrice skeleton={earning.isLoading} />
            ) : earning.isKnown || earning.isLoading ? (
              <HeroFigure
                format={format}
                skeleton={earning.isLoading}
                type="heading1"
                value={earning.total}
              />
            ) : (
              <Text type="heading1">{NoValue}</Text>
            )}
          </Layout>
        </BalancesVisibilityToggle>
        <Touchable
          hitSlop={12}
          onPress={() =>
            navigation.navigate('EarnLast30DaysRewardsPanel', {
              formattedLast30DaysRewards: recent,
            })
          }
        >
          <Text skeleton={summary.isLoading} skeletonWidth={160} type="body2">
            <Text tone={recentSum > 0 ? 'positive' : 'neutral'}>
              {recentSum > 0 ? `+${recent}` : recent}
            </Text>
            <Text tone="neutral">{` ${t('EARN.HOME.LAST_30_DAYS')}`}</Text>
          </Text>
        </Touchable>
      </Layout>
      <Layout gap={3} horizontal>
        <Figure
          isLoading={summary.isLoading}
          label={t('AUTOEARN.REWARDS.LIFTIME_EARNINGS_LABEL')}
          onPress={() =>
            navigation.navigate('EarnLifetimeRewardsPanel', {
              totalRewardedFormatted: lifetime,
              last30dRewardsFormatted: recent,
            })
          }
          value={lifetime}
        />
        {nextPayout && (
          <Figure
            label={t('EARN.HOME.NEXT_PAYOUT')}
            onPress={() => navigation.navigate('EarnPayoutInfoPanel')}
            value={nextPayout}
          />
        )}
      </Layout>
    </Layout>
  );
}

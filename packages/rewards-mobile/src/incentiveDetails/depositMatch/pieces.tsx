/*
 * Draws the top of a match offer: how long it still runs, a heading, and a line on what it takes
 * to be paid. The heading turns on the plan status, showing either an amount of money or the
 * highest rate on offer. The payout comes in as finished text, while the rate and the minimum
 * deposit are formatted here. The members' look is handed in as a component, so these pieces don't
 * depend on how it is drawn.
 */
import { InfoCircle } from '@frontend/design-system-icons';
import { Layout, Text, type TextProps } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, usePercentFormatter } from '@frontend/formatting-core';
import {
  BASE_PLAN_ASSET,
  getMaxRewardPercentage,
  type IncentivePlanStatus,
  useExpirationText,
} from '@frontend/rewards-core';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlassBlurContainer } from '../../components';
import { DEPOSIT_MATCH_MINIMUM_DEPOSIT_AMOUNT } from './constants';
import { Trans, useTranslation } from './texts';

/** The app's look for what members get. */
export type GradientTextComponent = ComponentType<TextProps>;

const EXPIRY_DAYS_THRESHOLD = 15;

/** "12 days left", in the corner of what it stands in. */
export function ExpirationContainer({ expiresAt }: { expiresAt: string | undefined }) {
  const text = useExpirationText({ expiresAt, daysThreshold: EXPIRY_DAYS_THRESHOLD });
  // With no text to show, the blurred container is left out as well, so no empty box stays in the
  // corner.
  if (!text) return null;
  return (
    <View style={styles.expiration}>
      <GlassBlurContainer>
        <Text spacingHorizontal={4} spacingVertical={2} type="caption1">
          {text}
        </Text>
      </GlassBlurContainer>
    </View>
  );
}

interface TitleProps {
  isVorlanPlusEnabled: boolean;
  incentiveStatus: IncentivePlanStatus;
  /**
   * Formatted already, currency included. It is read for a completed or pending payout and ignored
   * for other statuses.
   */
  rewardPayoutAmount: string;
  GradientText: GradientTextComponent;
}

export function Title({
  isVorlanPlusEnabled,
  incentiveStatus,
  rewardPayoutAmount,
  GradientText,
}: TitleProps) {
  const { t } = useTranslation();
  const formatPercent = usePercentFormatter({ decimals: 'narrow' });
  // Both statuses have an amount to show, so they skip the rate. A match in status rewardActive
  // gets here too, since toPlanStatus turns it into completed.
  if (incentiveStatus === 'completed' || incentiveStatus === 'pendingPayout') {
    // The name completes a text key below, so titlePaid and titleEstimated are in use although a
    // search for the full key finds no caller.
    const name = incentiveStatus === 'completed' ? 'titlePaid' : 'titleEstimated';
    return (
      <Layout align="center" gap={1}>
        <Text textAlign="center" tone="neutral">
          {t(`rewardsHub.depositMatchIncentiveDetails.topSection.${name}`)}
        </Text>
        <Text
          adjustsFontSizeToFit
          numberOfLines={1}
          textAlign="center"
          tone="positive"
          type="heading1"
        >
          {rewardPayoutAmount}
        </Text>
      </Layout>
    );
  }
  // This is the ceiling of the offer, not the customer's own rate. The flag picks between the two
  // ceilings, with and without membership.
  const percent = formatPercent(getMaxRewardPercentage(isVorlanPlusEnabled));
  // Trans fills the numbered tags of the text by position: <0> takes the first component, <1> the
  // rate and <2> the last. Reordering the array without the text would put the highlight on the
  // wrong words.
  return (
    <Text accessibilityRole="header" textAlign="center" type="heading3">
      <Trans
        components={[
          <Text key="before" tone="primary" type="heading3" />,
          isVorlanPlusEnabled ? (
            <GradientText key="rate" type="heading3" />
          ) : (
            <Text key="rate" tone="positive" type="heading3" />
          ),
          <Text key="after" tone="primary" type="heading3" />,
        ]}
        i18nKey="rewardsHub.depositMatchIncentiveDetails.topSection.title"
        values={{ percent }}
      />
    </Text>
  );
}

interface BottomDisclaimerProps {
  userRunningDepositAmountNumber: number;
  isUserRewarded: boolean;
  /** In US dollars. */
  minimumDepositAmount?: number;
}

/** What it takes to be paid, until the first deposit; for whoever was paid, what comes next. */
export function BottomDisclaimer({
  userRunningDepositAmountNumber,
  isUserRewarded,
  minimumDepositAmount = DEPOSIT_MATCH_MINIMUM_DEPOSIT_AMOUNT,
}: BottomDisclaimerProps) {
  const { t } = useTranslation();
  // The minimum is an amount in the plan's own asset and isn't converted, so it must not be
  // formatted in the customer's currency.
  const formatUsd = useAssetFormatter(BASE_PLAN_ASSET, { decimals: 'exact' });
  // With nothing paid, 0 deposited shows the minimum and 50 shows nothing. Once paid, the line
  // shows whatever the deposits are. Zero stays zero at any exchange rate, so the test works on a
  // converted amount too.
  if (!isUserRewarded && userRunningDepositAmountNumber !== 0) return null;
  return (
    <Layout align="center" gap={2} horizontal justify="center">
      <InfoCircle size="xs" tone="neutral" />
      <Text flexShrink={1} tone="neutral" type="body3">
        {isUserRewarded
          ? t('rewardsHub.depositMatchIncentiveDetails.topSection.rewardedDisclaimer')
          : t('rewardsHub.depositMatchIncentiveDetails.topSection.disclaimer', {
              amount: formatUsd(minimumDepositAmount),
            })}
      </Text>
    </Layout>
  );
}

const styles = StyleSheet.create({
  expiration: { position: 'absolute', top: 12, left: 12, zIndex: 1 },
});

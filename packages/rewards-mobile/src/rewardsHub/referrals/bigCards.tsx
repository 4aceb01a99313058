import { isConsumer, useIsDarkTheme } from '@frontend/design-system-core';
import { GradientView, Text } from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { getGradientPoints } from '../../utils/getGradientPoints';
import { HERO_HEIGHT, RewardsHubCardBig } from '../cardBig';
import { useRewardsHubContext } from '../RewardsHubContext';
import { nameButton, useRefereePlanData, useReferrerPlanFoundData } from './cardData';
import { useTranslation } from './texts';

const { RewardsHubCardBigComponent } = RewardsHubCardBig;

export const commonReferralsLinearGradientProps = {
  colors: ['rgba(25, 194, 124, 1)', 'rgba(42, 85, 177, 1)', 'rgba(23, 19, 58, 1)'],
  locations: [0.11, 0.4, 0.75],
  ...getGradientPoints(135),
};

/** Deep colours, for a card that stands in the dark theme. */
export const ReferralsCardBigGradient = memo(function ReferralsCardBigGradient() {
  const isDark = useIsDarkTheme();
  if (!isConsumer || !isDark) return null;
  return <GradientView {...commonReferralsLinearGradientProps} style={StyleSheet.absoluteFill} />;
});

const amount = <Text tone="positive" type="heading3" />;
const MARKED = { Positive: amount, Color: amount };
const MARKED_BODY = { Positive: <Text type="label2" />, Color: <Text type="label2" /> };

const common = {
  background: <ReferralsCardBigGradient />,
  bodyComponents: MARKED_BODY,
  height: HERO_HEIGHT,
  titleComponents: MARKED,
};

export function RefereeCardBig() {
  const { t } = useTranslation();
  const { bigCardReferralsIllustration } = useRewardsHubContext();
  const { title, body, handleNavigateToRefereeScreen } = useRefereePlanData();
  return (
    <RewardsHubCardBigComponent
      {...common}
      body={body}
      buttonsProps={[
        {
          onPress: handleNavigateToRefereeScreen,
          size: 'lg',
          accessibilityLabel: nameButton(t('rewardsHub.referrals.buttons.seeDetails'), title),
          text: t('rewardsHub.referrals.buttons.seeDetails'),
          tone: 'neutral',
        },
      ]}
      illustration={bigCardReferralsIllustration}
      title={title}
    />
  );
}

export function ReferrerCardBig() {
  const { t } = useTranslation();
  const { bigCardReferralsIllustration } = useRewardsHubContext();
  const { title, body, handleInvite, handleNavigateToReferrerScreen } =
    useReferrerPlanFoundData('lg');
  return (
    <RewardsHubCardBigComponent
      {...common}
      body={body}
      buttonsProps={[
        {
          onPress: handleInvite,
          size: 'lg',
          accessibilityLabel: nameButton(t('rewardsHub.referrals.buttons.invite'), title),
          text: t('rewardsHub.referrals.buttons.invite'),
          tone: 'neutral',
        },
        {
          emphasis: 'low',
          enforceTheme: 'dark',
          onPress: handleNavigateToReferrerScreen,
          size: 'lg',
          accessibilityLabel: nameButton(t('rewardsHub.referrals.buttons.seeDetails'), title),
          text: t('rewardsHub.referrals.buttons.seeDetails'),
        },
      ]}
      illustration={bigCardReferralsIllustration}
      title={title}
    />
  );
}

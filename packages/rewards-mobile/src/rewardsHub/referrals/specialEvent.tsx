/*
 * Shows the special event plan as a medium or big referral card, with a text that tells when the
 * event ends. The exported card reads the plan and renders nothing without one, so the hooks below
 * it can rely on a plan. Both sizes share one hook for texts, actions and end text, and differ in
 * frame, background and where the end text goes. The end text is a date at first and a running
 * clock on the last day, driven by the countdown hook.
 */
import {
  isConsumer,
  useColorTheme,
  useIsDarkTheme,
  vdsVariables,
} from '@frontend/design-system-core';
import { Referrals } from '@frontend/design-system-mobile-illustrations';
import { Badge, GradientView, Layout } from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { formatClock } from '@frontend/formatting-core/duration';
import { useHasPassed, useVisibleEffect } from '@frontend/hooks';
import type { ReferrerPlan } from '@frontend/rewards-core';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useRewardsNavigation } from '../../navigation';
import { useReferralPlansData } from '../../referrals/data';
import { getSecondsLeft } from '../../referrals/referee/countdown/timeLeft';
import { useInviteFriends } from '../../referrals/sharing';
import { getGradientPoints } from '../../utils/getGradientPoints';
import { RewardsHubCardBig } from '../cardBig';
import { useReferrerPlanTexts } from './cardData';
import { ReferralCardBig, ReferralCardMedium } from './frames';
import { useTranslation } from './texts';
import { useCountdownTimer } from './useCountdownTimer';

/**
 * The last colour is partly transparent, so whatever is drawn beneath shows through at that end.
 */
export const commonReferralsLinearGradientProps = {
  colors: [
    'rgba(92, 81, 168, 1)',
    'rgba(81, 50, 167, 1)',
    'rgba(25, 11, 53, 1)',
    'rgba(0, 0, 0, 0.8)',
  ],
  locations: [0.11, 0.25, 0.65, 0.9],
  ...getGradientPoints(165),
};

export const darkThemeSpecialEventLinearGradientProps = {
  colors: ['rgba(255,255,255,0.10)', 'rgba(255,255,255,0)'],
  locations: [0.13, 0.66],
  ...getGradientPoints(347),
};

const anchored = { ...StyleSheet.absoluteFill, bottom: 0 };

/** The page’s own colour, which a dark theme lights up from below. */
export const ReferralsCardBigGradient = memo(function ReferralsCardBigGradient() {
  // The hooks run before the early return, so their order stays the same in every render.
  const theme = useColorTheme();
  const isDark = useIsDarkTheme();
  if (!isConsumer) return null;
  const backgroundColor = vdsVariables.BG[theme].color['main-bg'];
  return (
    <Layout style={{ ...StyleSheet.absoluteFill, backgroundColor }}>
      {isDark && <GradientView {...darkThemeSpecialEventLinearGradientProps} style={anchored} />}
    </Layout>
  );
});

/**
 * In seconds: 24 × 60 × 60. The comparison below is strict, so with exactly 86,400 seconds left
 * the date is still shown.
 */
const LAST_DAY_S = 86_400;

/** On the last day, the time runs down before the customer’s eyes. */
function useEndText(end: string | undefined): string | undefined {
  const { t } = useTranslation();
  const formatDate = useDateTimeFormatter('medium', 'date');
  const { secondsRemaining, startTimer, stopTimer } = useCountdownTimer();
  const isOver = useHasPassed(end ? Date.parse(end) : undefined);
  // With a day or more left the timer is not started and its value stays 0, which selects the date
  // below. Without an end, `left` is 0, and starting with 0 merely stops the timer. The cleanup
  // stops the frame loop, which would otherwise run on after a change of `end`.
  useVisibleEffect(() => {
    const left = end ? getSecondsLeft(end) : 0;
    if (left < LAST_DAY_S) startTimer(left);
    return stopTimer;
  }, [end]);
  // This has to come before the test for 0: the timer also stands at 0 once it has run out, and an
  // event that is over would then show its end date.
  if (!end || isOver) return undefined;
  if (secondsRemaining === 0) {
    return t('rewardsHub.referrals.specialEvent.endsOn', { date: formatDate(new Date(end)) });
  }
  // Splits the seconds for the clock: 3725 gives 1 hour, then 125 left over for 2 minutes, and 5
  // seconds.
  const time = formatClock({
    hours: Math.floor(secondsRemaining / 3600),
    minutes: Math.floor((secondsRemaining % 3600) / 60),
    seconds: secondsRemaining % 60,
  });
  return t('rewardsHub.referrals.specialEvent.endsIn', { time });
}

function useSpecialEvent(plan: ReferrerPlan) {
  const { referrals } = useRewardsNavigation();
  const invite = useInviteFriends({
    trackingShareSource: 'rewardsHubSpecialEvent',
    referrerPlan: plan,
  });
  // Spread into either frame as it is. The navigation call is optional, so pressing for details
  // does nothing where that route is not provided.
  const card = {
    ...useReferrerPlanTexts(plan),
    actions: [
      { id: 'invite', onPress: () => void invite() },
      { id: 'seeDetails', onPress: () => referrals.navigateToSpecialEvent?.() },
    ],
  } as const;
  return { card, endText: useEndText(plan.specialPromotionExpirationDate) };
}

function SpecialEventCardMedium({ plan }: { plan: ReferrerPlan }) {
  const { card, endText } = useSpecialEvent(plan);
  return (
    <ReferralCardMedium {...card} bodyTone="primary" illustration={Referrals} titleTone="positive">
      {endText && <Badge alignSelf="start" emphasis="low" text={endText} tone="warning" />}
    </ReferralCardMedium>
  );
}

function SpecialEventCardBig({ plan }: { plan: ReferrerPlan }) {
  const { card, endText } = useSpecialEvent(plan);
  return (
    <ReferralCardBig
      {...card}
      background={
        <>
          <ReferralsCardBigGradient />
          {isConsumer && (
            <GradientView {...commonReferralsLinearGradientProps} style={StyleSheet.absoluteFill} />
          )}
        </>
      }
      pill={endText && <RewardsHubCardBig.Pill text={endText} />}
    />
  );
}

/** A second plan to invite friends under, for a while. */
export function RewardsHubSpecialEventCard({ size }: { size: 'md' | 'lg' }) {
  // The check sits here, apart from the cards, because hooks may not follow an early return.
  const plan = useReferralPlansData().referrerPlans?.specialEventPlan;
  if (!plan) return null;
  return size === 'lg' ? (
    <SpecialEventCardBig plan={plan} />
  ) : (
    <SpecialEventCardMedium plan={plan} />
  );
}

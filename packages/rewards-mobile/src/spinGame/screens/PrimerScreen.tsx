/*
 * Introduces the spin game and decides what a customer sees on entering it. PrimerScreen loads the
 * history and picks by status: play, trade first, the calendar, or a screen for those who are not
 * eligible. SpinGameInfoScreen shows the same introduction without that choice and hands control
 * back to its caller. Both fill Primer, which only draws what it is given and owns no navigation.
 */
import { useIsDense } from '@frontend/design-system-core';
import { Gift, Rocket, Wallet } from '@frontend/design-system-icons';
import { Button, CircleIcon, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useVisibleEffect } from '@frontend/hooks';
import {
  JACKPOT_AMOUNT,
  SPIN_GAME_DAYS,
  useRewardAmountFormatted,
  useSpinGameEligibilityTracking,
  useSpinGameHistory,
} from '@frontend/rewards-core';
import { ScrollView, StyleSheet } from 'react-native';
import { Rise } from '../../components';
import { useTrackDisplayed } from '../../incentiveDetails/tracking';
import { useRewardsNavigation } from '../../navigation';
import { SkyScreen } from '../SkyScreen';
import { useTranslation } from '../texts';
import { PrizeFan } from './PrizeFan';
import { PrimerScreenError, PrimerScreenLoading, PrimerScreenNotEligible } from './primerStates';
import { SpinGameCalendarScreen } from './SpinGameCalendarScreen';

/**
 * The ids complete the text keys, as in spinGame.primerScreen.step.pull, so a new step needs its
 * text too.
 */
const STEPS = [
  { id: 'pull', icon: Rocket },
  { id: 'win', icon: Gift },
  { id: 'paid', icon: Wallet },
] as const;

interface PrimerProps {
  /**
   * The currency in which the jackpot is stated; 'USD' if left out.
   */
  baseAsset?: string;
  /** Without a trade there is no spin yet. */
  hasSpin: boolean;
  /**
   * The one button in the footer; the caller decides where it leads.
   */
  action: { text: string; onPress: () => void };
  onClose: () => void;
}

/**
 * The default covers SpinGameInfoScreen, which passes no baseAsset, so its title states the amount
 * in USD.
 */
function Primer({ baseAsset = 'USD', hasSpin, action, onClose }: PrimerProps) {
  const { t } = useTranslation();
  const amount = useRewardAmountFormatted(baseAsset, JACKPOT_AMOUNT);
  return (
    <SkyScreen
      footer={<Button onPress={action.onPress} size="xl" text={action.text} />}
      onClose={onClose}
    >
      <ScrollView contentContainerStyle={[styles.content, { gap: useIsDense() ? 16 : 28 }]}>
        <Rise order={0}>
          <PrizeFan />
        </Rise>
        <Rise order={1}>
          <Layout gap={3}>
            <Text accessibilityRole="header" textAlign="center" type="editorial2">
              {t('spinGame.primerScreen.title', { amount })}
            </Text>
            <Text textAlign="center" tone="neutral">
              {t(`spinGame.primerScreen.body${hasSpin ? '' : '.notTraded'}`)}
            </Text>
          </Layout>
        </Rise>
        <Rise order={2}>
          <Layout gap={5}>
            {STEPS.map(({ id, icon }) => (
              <Layout align="center" gap={4} horizontal key={id}>
                <CircleIcon emphasis="low" icon={icon} size="md" tone="brand" />
                <Text flex={1} type="body2">
                  {t(`spinGame.primerScreen.step.${id}`, { days: SPIN_GAME_DAYS })}
                </Text>
              </Layout>
            ))}
          </Layout>
        </Rise>
      </ScrollView>
    </SkyScreen>
  );
}

/** Tells a new customer of the game, who then goes on with whatever led here. */
export function SpinGameInfoScreen({ onContinue }: { onContinue: () => void }) {
  const { t } = useTranslation();
  // Only chooses between the two body texts here; the button goes on in either case.
  const { isSpinAvailable } = useSpinGameHistory();
  const action = { text: t('spinGame.primerScreen.continue'), onPress: onContinue };
  // Closing and continuing do the same, so closing the introduction does not hold up what comes
  // next.
  return <Primer action={action} hasSpin={isSpinAvailable} onClose={onContinue} />;
}

interface PrimerScreenProps {
  /** What led here, for analytics. */
  source?: string;
}

/** The way into the game. Who has played today gets their calendar instead. */
export function PrimerScreen({ source = 'link' }: PrimerScreenProps) {
  // All hooks of this component stand above the first return, since their order must be the same
  // in each render.
  const { t } = useTranslation();
  const { goBack, incentives, spinToWin } = useRewardsNavigation();
  const { data, isLoading, refetch } = useSpinGameHistory();
  // The trade that it leads to brings the first spin.
  useVisibleEffect(() => void refetch({ cancelRefetch: false }), []);
  // The status is undefined until the history has arrived.
  useSpinGameEligibilityTracking(data?.status);
  useTrackDisplayed({ type: 'Banner', title: 'Spin Game Primer', displayedIn: source });
  // Loading is ruled out first, so missing data on the next line means that the request brought
  // nothing.
  if (isLoading) return <PrimerScreenLoading onClose={goBack} />;
  if (!data) return <PrimerScreenError onClose={goBack} />;
  const primer = { baseAsset: data.baseAsset, onClose: goBack };
  const play = {
    text: t('spinGame.primerScreen.play'),
    // Wrapped in a function so that the press event does not reach the navigation call as a
    // parameter.
    onPress: () => spinToWin.navigateToSpinGameScreen(),
  };
  const trade = {
    text: t('spinGame.primerScreen.trade'),
    onPress: () => incentives.navigateToTrade(),
  };
  // Both playable statuses share one screen. A status not named here, including one added later,
  // falls to the screen for those who are not eligible.
  switch (data.status) {
    case 'can_play_first_time':
    case 'can_play':
      return <Primer {...primer} action={play} hasSpin />;
    case 'not_traded':
      return <Primer {...primer} action={trade} hasSpin={false} />;
    case 'already_played':
      // Drawn in place of the introduction rather than navigated to, so going back from the
      // calendar leaves this route.
      return <SpinGameCalendarScreen />;
    default:
      return <PrimerScreenNotEligible onClose={goBack} />;
  }
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    paddingVertical: 16,
  },
});

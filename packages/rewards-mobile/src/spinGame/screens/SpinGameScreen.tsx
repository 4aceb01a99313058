/*
 * Runs one spin from the pull of the rocket to the tip card. A pull calls launch, which starts the
 * spin through useSpinToWinData; the rocket gives way to the wheel once there is one, and the tip
 * follows after the wheel has stopped and rested. Before the launch the history decides whether an
 * error, the calendar or the rocket is shown; afterwards the state of the spin decides.
 */
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useSpinGameHistory } from '@frontend/rewards-core';
import { useEffect, useState } from 'react';
import { useRewardsNavigation } from '../../navigation';
import { useReferrerData } from '../../referrals/data';
import { Wheel } from '../lottery/Wheel';
import { getSpinToWinPrizeType } from '../prize';
import { RocketSwiper } from '../RocketSwiper';
import { SkyScreen } from '../SkyScreen';
import type { SpinGameCustomer } from '../TipCard';
import { useTranslation } from '../texts';
import type { OnSpinSuccess } from '../useSpinToWin';
import { useSpinToWinData } from '../useSpinToWinData';
import { useSponsorshipCoinsAirdropData } from '../useSponsorshipCoinsAirdropData';
import { SpinGameCalendarScreen } from './SpinGameCalendarScreen';
import { SpinGameError } from './SpinGameError';
import { TipScreen } from './TipScreen';

/** The wheel rests for a moment before the result takes its place. */
const REST_MS = 1100;

/**
 * Turns true once, REST_MS after the wheel stops, and does not turn back.
 */
function useHasRested(hasStopped: boolean): boolean {
  const [hasRested, setHasRested] = useState(false);
  useEffect(() => {
    if (!hasStopped) return;
    // The 1100 ms leave room for the 700 ms pulse around the frame.
    const timer = setTimeout(() => setHasRested(true), REST_MS);
    // Keeps the timer from firing after the screen is gone.
    return () => clearTimeout(timer);
  }, [hasStopped]);
  return hasRested;
}

interface SpinGameScreenProps extends SpinGameCustomer {
  onSpinToWinSuccess: OnSpinSuccess;
}

/** Pull, fly, turn, and see what was won. */
export function SpinGameScreen({ onSpinToWinSuccess, ...customer }: SpinGameScreenProps) {
  const { t } = useTranslation();
  const { goBack } = useRewardsNavigation();
  const history = useSpinGameHistory();
  // The history is read again as soon as the backend has drawn.
  const [day, setDay] = useState(0);
  const game = useSpinToWinData(onSpinToWinSuccess);
  const { hasLaunched, state, wheel, isFinished } = game;
  const assetWon =
    state.status === 'succeeded' ? state.result.prize?.payed_reward.asset : undefined;
  // An empty list until the spin has succeeded with a prize.
  const airdrops = useSponsorshipCoinsAirdropData(assetWon ? [assetWon] : []);
  const referrerPlan = useReferrerData().data?.defaultPlan;
  const hasRested = useHasRested(isFinished);

  function launch() {
    const today = history.data?.today ?? 1;
    // Kept from the moment of launch, so the tip gets the day of this spin even if the history
    // changes meanwhile.
    setDay(today);
    void game.launch(today);
  }

  const hasNoHistory = !history.isLoading && !history.data;
  // After the launch the history no longer counts, so a failed reload cannot hide a spin that is
  // under way.
  if (hasLaunched ? state.status === 'failed' || state.status === 'unknown' : hasNoHistory) {
    return <SpinGameError />;
  }
  // The spin just made may use up the last one available; judged by the history, the calendar
  // would then cut off the flight. A spin that succeeded without a place on the wheel, such as
  // 'already_played', leads to the calendar as well.
  const hasNothingToShow = hasLaunched
    ? state.status === 'succeeded' && !getSpinToWinPrizeType(state.result)
    : history.data && !history.isSpinAvailable;
  if (hasNothingToShow) return <SpinGameCalendarScreen />;
  if (hasRested && state.status === 'succeeded') {
    return (
      <TipScreen
        {...customer}
        airdrop={airdrops.data?.[0]}
        baseAsset={history.data?.baseAsset ?? 'USD'}
        referrerPlan={referrerPlan}
        spin={state.result}
        spinDay={day}
      />
    );
  }
  // Flying lasts from the launch until the wheel appears.
  return (
    <SkyScreen hasStars isFlying={hasLaunched && !wheel} onClose={goBack} testID="SpinGameScreen">
      {wheel ? (
        <Wheel
          canvasHeight={game.canvasHeight}
          canvasWidth={game.canvasWidth}
          fullRotationProgress={game.fullRotationProgress}
          hasStopped={isFinished}
          spinToWinPrizes={game.spinToWinPrizes}
        />
      ) : (
        <RocketSwiper onRocketAnimationStarted={launch} spinHistoryLoading={history.isLoading} />
      )}
      <Layout aria-live="polite" spacingVertical={5}>
        <Text textAlign="center" tone="neutral">
          {hasLaunched &&
            t(`spinGame.game.${state.status === 'confirming' ? 'confirming' : 'underWay'}`)}
        </Text>
      </Layout>
    </SkyScreen>
  );
}

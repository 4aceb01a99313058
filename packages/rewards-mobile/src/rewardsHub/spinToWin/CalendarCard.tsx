/*
 * Shows the calendar of the spin game in a big hub card: a title with the day, a line on winnings,
 * the grid of days and a way to the next step. That last part is a button, a countdown or a
 * closing text, depending on the game’s status. While a countdown stands at zero the game history
 * is fetched again, and fresh data then replaces the countdown with the play button.
 * `CalendarCard` takes the data from the hub’s context; the component below it gets the data as a
 * prop.
 */
import { Button, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { formatClock } from '@frontend/formatting-core/duration';
import { useCountdown, useVisibleInterval } from '@frontend/hooks';
import {
  buildCalendarSummary,
  isSpinGameOver,
  JACKPOT_AMOUNT,
  SPIN_GAME_DAYS,
  type SpinGameData,
  useRewardAmountFormatted,
  useSpinGameHistory,
} from '@frontend/rewards-core';
import { useMemo } from 'react';
import { useRewardsNavigation } from '../../navigation';
import { HeroBackdrop, RewardsHubCardBig } from '../cardBig';
import { useRewardsHubContext } from '../RewardsHubContext';
import { RewardsHubCalendar } from './RewardsHubCalendar';
import { useTranslation } from './texts';

interface CalendarProps {
  spinGameData: SpinGameData;
}

const REREAD_MS = 3000;

/**
 * Used by both the button and the description, so the two agree on when there is a spin to take.
 */
const isSpinWaiting = ({ status }: SpinGameData): boolean =>
  status === 'can_play' || status === 'can_play_first_time';

/** Reads the game at the end until there is a spin: the phone’s clock may be ahead of the backend’s. */
function NextSpin({ at }: { at: number }) {
  const { t } = useTranslation();
  const { refetch } = useSpinGameHistory();
  const left = useCountdown(at);
  // A delay of null keeps the interval off until the countdown reaches zero. It ends by itself:
  // once a spin is waiting, the parent renders the button and unmounts this component, and a later
  // `nextSpinAt` makes the time left positive again.
  useVisibleInterval(() => void refetch(), left.totalSeconds === 0 ? REREAD_MS : null);
  return (
    <Text textAlign="center" tone="neutral" type="label2">
      {t('rewardsHub.spinGame.calendar.next', { time: formatClock(left) })}
    </Text>
  );
}

/** The way to today’s spin, or the time until the next one. */
export function RewardsHubSpinCalendarButton({ spinGameData }: CalendarProps) {
  const { t } = useTranslation();
  const { navigateToSpinGamePrimerScreen, navigateToSpinGameScreen } =
    useRewardsNavigation().spinToWin;
  const { nextSpinAt, status } = spinGameData;
  if (isSpinWaiting(spinGameData)) {
    return (
      <Button
        onPress={navigateToSpinGameScreen}
        size="lg"
        text={t('rewardsHub.spinGame.calendar.play')}
      />
    );
  }
  // A link leads here before the first trade, too.
  if (status === 'not_traded') {
    return (
      <Button
        onPress={() => navigateToSpinGamePrimerScreen({ source: 'rewardsHub' })}
        size="lg"
        text={t('rewardsHub.spinGame.notTraded.button')}
      />
    );
  }
  // Tested before `nextSpinAt`, so a suspended game shows no countdown even if it still has a time
  // for the next spin.
  if (status === 'suspended') return null;
  if (nextSpinAt) return <NextSpin at={nextSpinAt} />;
  return (
    <Text textAlign="center" tone="neutral" type="label2">
      {t('rewardsHub.spinGame.calendar.over')}
    </Text>
  );
}

export function CalendarCardComponent({ spinGameData }: CalendarProps) {
  const { t } = useTranslation();
  const { baseAsset, isIncomplete, nextSpinAt, spins, status, today } = spinGameData;
  // Built again only when the day or the spins change, not with every render.
  const { calendarData, totalWin } = useMemo(
    () => buildCalendarSummary(SPIN_GAME_DAYS, today, spins),
    [today, spins],
  );
  const amount = useRewardAmountFormatted(baseAsset, totalWin, { isOwn: true });
  const jackpot = useRewardAmountFormatted(baseAsset, JACKPOT_AMOUNT);
  // Someone who has not traded yet may have no time for a next spin, but still has spins to come.
  const isNextAhead = nextSpinAt !== undefined || status === 'not_traded';
  const toCome = isNextAhead ? t('rewardsHub.spinGame.calendar.won.none') : undefined;
  // A waiting spin advertises the jackpot. Otherwise the line says that nothing has been won yet,
  // or is left out when no spin is ahead, as after a finished game without a win.
  const toWin = isSpinWaiting(spinGameData)
    ? t('rewardsHub.spinGame.ftue.title', { amount: jackpot })
    : toCome;
  // An incomplete history could give too low a sum, so the total is held back and the line falls
  // back to `toWin`.
  const hasWon = totalWin > 0 && !isIncomplete;
  const title = isSpinGameOver(spinGameData) ? 'title.over' : 'title';
  return (
    <RewardsHubCardBig>
      <RewardsHubCardBig.Background>
        <HeroBackdrop hasStars={false} />
      </RewardsHubCardBig.Background>
      <RewardsHubCardBig.Container>
        <Layout gap={5}>
          <RewardsHubCardBig.Texts
            description={hasWon ? t('rewardsHub.spinGame.calendar.won', { amount }) : toWin}
            title={t(`rewardsHub.spinGame.calendar.${title}`, { day: today, days: SPIN_GAME_DAYS })}
          />
          <RewardsHubCalendar calendarData={calendarData} status={status} today={today} />
          <RewardsHubSpinCalendarButton spinGameData={spinGameData} />
        </Layout>
      </RewardsHubCardBig.Container>
    </RewardsHubCardBig>
  );
}

/** In the hub. */
export function CalendarCard() {
  // Renders nothing until the game’s data is there.
  const { data } = useRewardsHubContext().spinGame;
  return data ? <CalendarCardComponent spinGameData={data} /> : null;
}

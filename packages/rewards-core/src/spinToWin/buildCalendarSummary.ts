import type { SpinRecord } from '@frontend/zweb-internal-handlers';
import type { SpinGameData } from './useSpinGameHistory';

/** Of one game, and what the calendar has room for. */
export const SPIN_GAME_DAYS = 30;

export interface SpinCalendarDay {
  /** From 1 on. */
  day: number;
  /** Missing for a day without a spin. */
  details: SpinRecord | undefined;
}

export interface SpinCalendarSummary {
  calendarData: readonly SpinCalendarDay[];
  /** The latest day that was won. */
  lastWin?: SpinCalendarDay;
  lastPlayed?: SpinCalendarDay;
  /** Missing until today’s spin. */
  todaysSpin?: SpinCalendarDay;
  totalPlayedDays: number;
  /** In the game’s base asset. */
  totalWin: number;
}

export function buildCalendarSummary(
  numberOfDays: number,
  today: number,
  spins: Readonly<Record<number, SpinRecord>>,
): SpinCalendarSummary {
  const calendarData = Array.from({ length: numberOfDays }, (_, index) => ({
    day: index + 1,
    details: spins[index + 1],
  }));
  const played = calendarData.filter(({ details }) => details);
  const won = played.filter(({ details }) => details?.spin_result === 'winner');
  return {
    calendarData,
    lastWin: won.at(-1),
    lastPlayed: played.at(-1),
    todaysSpin: played.find(({ day }) => day === today),
    totalPlayedDays: Object.keys(spins).length,
    totalWin: won.reduce(
      (sum, { details }) => sum + Number(details?.prize?.denominated_reward.amount ?? 0),
      0,
    ),
  };
}

export const isSpinGameOver = ({ today }: Pick<SpinGameData, 'today'>): boolean =>
  today > SPIN_GAME_DAYS;

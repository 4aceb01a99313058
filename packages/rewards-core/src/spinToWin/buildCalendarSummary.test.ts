/** @jest-environment node */
import type { SpinRecord } from '@frontend/zweb-internal-handlers';
import { buildCalendarSummary } from './buildCalendarSummary';

const LOST: SpinRecord = { spin_result: 'loser' };
const won = (amount: string): SpinRecord => ({
  spin_result: 'winner',
  prize: { denominated_reward: { amount }, payed_reward: { asset: 'BTC' } },
});

// Each row gives a name, today, the spins by day, and the expected days of the last win, the last
// play and today’s spin, then the days played and the amount won. In the last row, day 40 lies
// outside the 30 days of the calendar, so its win of 9 counts for nothing there, yet it still
// makes two days played.
test.each([
  ['all days played', 3, { 1: LOST, 2: won('1.5'), 3: won('2500') }, [3, 3, 3, 3, 2501.5]],
  ['today still to play', 3, { 1: LOST, 2: won('1.5') }, [2, 2, undefined, 2, 1.5]],
  ['a day missed', 5, { 1: won('1'), 4: LOST }, [1, 4, undefined, 2, 1]],
  ['no spin yet', 0, {}, [undefined, undefined, undefined, 0, 0]],
  ['the calendar over', 40, { 1: LOST, 40: won('9') }, [undefined, 1, undefined, 2, 0]],
])('the summary with %s', (_, today, spins, expected) => {
  const { calendarData, lastWin, lastPlayed, todaysSpin, totalPlayedDays, totalWin } =
    buildCalendarSummary(30, today, spins);
  expect(calendarData.map(({ day }) => day)).toEqual([...Array(30).keys()].map((day) => day + 1));
  expect([lastWin?.day, lastPlayed?.day, todaysSpin?.day, totalPlayedDays, totalWin]).toEqual(
    expected,
  );
});

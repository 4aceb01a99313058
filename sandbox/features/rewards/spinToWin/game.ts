/*
 * Answers the two calls of the daily spin game, its history and the spin itself. Both rest on
 * `standingOf`, which derives the status and the numbered days from the stored spins. A spin is
 * drawn and kept only if that status allows it, and keeping it is what turns the next request into
 * `already_played`.
 */
import {
  getSpinHistory,
  type SpinGameStatus,
  type SpinRecord,
  spinToWin,
} from '@frontend/zweb-internal-handlers';
import { answer } from '../../../core/answer';
import { entriesOf } from '../../portfolio/ledger';
import { DAY_MS, type Trader } from '../../trade/payment';
import { isIn } from '../situations';
import { BASE_ASSET, dayOf, draw, keepSpin, spinsOf } from './spins';

/** From the first spin on. */
const GAME_DAYS = 30;

const ALREADY_PLAYED: SpinRecord = { spin_result: 'already_played' };
const NOT_ELIGIBLE: SpinRecord = { spin_result: 'not_eligible' };

const hasTraded = ({ world, customer }: Trader): boolean =>
  entriesOf(world, customer).some(
    ({ status, spend, receive }) => status === 'successful' && spend && receive,
  );

function standingOf(trader: Trader) {
  const spins = spinsOf(trader);
  const start = spins[0] && dayOf(spins[0].time);
  const now = dayOf(trader.world.now());
  // Numbers days from the first spin, which is day 1. With a first spin on day 100, day 102 is 3.
  // Before any spin, today is itself day 1.
  const toDay = (day: number) => day - (start ?? now) + 1;
  const last = spins.at(-1);
  const hasSpunToday = last !== undefined && dayOf(last.time) === now;
  const isOver = toDay(now) > GAME_DAYS;

  // A suspension outweighs the rest, and a customer without a completed trade can't play even with
  // old spins.
  function getStatus(): SpinGameStatus {
    if (isIn(trader, 'rewardsSuspended')) return 'suspended';
    if (!hasTraded(trader)) return 'not_traded';
    if (!last) return 'can_play_first_time';
    return hasSpunToday || isOver ? 'already_played' : 'can_play';
  }

  return {
    status: getStatus(),
    today: toDay(now),
    spins: Object.fromEntries(spins.map(({ time, record }) => [toDay(dayOf(time)), record])),
    ...(hasSpunToday &&
      toDay(now) < GAME_DAYS && { next_spin_at: new Date((now + 1) * DAY_MS).toISOString() }),
  };
}

export const spinAnswers = [
  answer(getSpinHistory, (call) => ({ base_asset: BASE_ASSET, ...standingOf(call) })),
  answer(spinToWin, (call) => {
    // Checked here as well as in the history, since a client may ask for a spin at any time.
    const { status } = standingOf(call);
    if (status === 'already_played') return { spin: ALREADY_PLAYED };
    if (status === 'not_traded' || status === 'suspended') return { spin: NOT_ELIGIBLE };
    const spin = draw(call);
    keepSpin(call, spin);
    return { spin };
  }),
];

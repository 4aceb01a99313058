/*
 * Checks the rules of the spin game that need no screen: reading a prize from a spin, judging the
 * answer to a spin, the geometry of the wheel and the swiper, the choice of tips and the looks of
 * calendar days. Most cases are tables of input and expected value. The tip test differs, as its
 * calls share a list of seen cards and depend on their order.
 */
import type { SpinRecord } from '@frontend/zweb-internal-handlers';
import { getCalendarIcon } from '../rewardsHub/spinToWin';
import { countItemSteps, placeItem } from './lottery/wheelMotion';
import { composeWheel, getSpinToWinPrizeType } from './prize';
import { getTrailHeight, getTravel } from './RocketSwiper/swiperMotion';
import { chooseTipCard, getTipCardName, type TipFacts } from './TipCard';
import { judgeSpin } from './useSpinToWinData';

/**
 * A complete winning record. Tests spread it and replace spin_result to get a record whose result
 * and prize disagree.
 */
const won = (amount: string, asset = 'ETH'): SpinRecord => ({
  spin_result: 'winner',
  prize: { denominated_reward: { amount }, payed_reward: { asset } },
});

// The result is read before the prize: a loser stays LOSE even with a prize attached. The jackpot
// goes by the whole part of the amount, so 2500.75 counts while 2499.99 and 25000 give the coin.
test.each<[SpinRecord | undefined, string | undefined]>([
  [undefined, undefined],
  [{ ...won('1'), spin_result: 'already_played' }, undefined],
  [{ spin_result: 'not_eligible' }, undefined],
  [{ ...won('1'), spin_result: 'loser' }, 'LOSE'],
  [{ spin_result: 'winner' }, undefined],
  [won('2500'), 'JACKPOT'],
  [won('2500.75'), 'JACKPOT'],
  [won('2499.99'), 'ETH'],
  [won('25000'), 'ETH'],
])('for %j the wheel stops at %s', (spin, prize) => {
  expect(getSpinToWinPrizeType(spin)).toBe(prize);
});

test.each([
  [won('1'), 'succeeded'],
  [{ spin_result: 'loser' }, 'succeeded'],
  [{ spin_result: 'not_eligible' }, 'failed'],
  [{ spin_result: 'already_played' }, 'pending'],
  [{ spin_result: 'winner', prize: {} }, 'pending'],
  [{ spin_result: 'winner', prize: { denominated_reward: { amount: '1' } } }, 'pending'],
  [{ spin_result: 'winner', prize: { payed_reward: { asset: 'ETH' } } }, 'pending'],
])('the answer %j to a spin is taken for %s', (answer, status) => {
  // The cast lets in incomplete prizes, which the type forbids. A winner without an amount or an
  // asset is pending, not failed, because the spin still counts.
  expect(judgeSpin(answer as SpinRecord).status).toBe(status);
});

test('a coin that is not on the wheel joins it', () => {
  expect(composeWheel('BTC')).toHaveLength(8);
  // The new coin goes last, so the others keep their index and with it their place on the wheel.
  expect(composeWheel('ADA')).toEqual([...composeWheel('BTC'), 'ADA']);
});

test('an item is in the centre at its share of a turn, and the others are around it', () => {
  const canvas = { width: 400, height: 600, totalItems: 4 };
  const centreOf = (index: number, turns: number) => {
    // Adding 68 turns the placed position into a centre, so the item at rest is expected at 200,
    // 300, the middle of a 400 by 600 canvas.
    const { x, y, offCentre } = placeItem(index, { ...canvas, turns });
    return [x + 68, y + 68, offCentre].map((value) => Math.round(value));
  };
  expect(centreOf(0, 0)).toEqual([200, 300, 0]);
  expect(centreOf(1, 0)).toEqual([400, 696, 4]);
  // The last of four items sits one step before the first, mirroring item 1: both are 396 from the
  // middle, one above and one below.
  expect(centreOf(3, 0)).toEqual([400, -96, 4]);
  // Three whole turns and a quarter: item 1 of 4 has a share of 0.25, the same sum that turnTo
  // uses for its end.
  expect(centreOf(1, 3.25)).toEqual([200, 300, 0]);
  const steps = [1, 2, 3, 4, 5, 6].map((sixth) => countItemSteps(sixth / 6, 6));
  expect(steps).toEqual([1, 2, 3, 4, 5, 6]);
});

test('the handle follows the finger within its track', () => {
  // The first 31 give no travel, then it runs one to one: 80 gives 49 and 171 gives 140, where it
  // stops.
  expect([0, 31, 80, 171, 400].map((touchY) => getTravel(touchY, 5))).toEqual([0, 0, 49, 140, 140]);
  expect([0, 0.00001, 1, 2].map((progress) => Math.round(getTrailHeight(progress)))).toEqual([
    52, 52, 192, 192,
  ]);
});

test('each tip is for whom it helps, and comes once', () => {
  const nobody = { isBixoPayEnabled: false, has2FA: true } as TipFacts;
  const airdrop = { airdropAsset: 'USDG', description: '', taskAsset: 'SOL' };
  const seen: unknown[] = [];
  // Each call adds its card to seen, so the same facts can give another card next time. Reordering
  // the calls changes the expected names.
  const play = (facts: Partial<TipFacts>) => {
    const name = getTipCardName(chooseTipCard({ ...nobody, ...facts }, seen));
    seen.push(name);
    return name;
  };
  const winner = { assetWon: 'USDG', airdrop };
  expect([play(winner), play(winner), play({ has2FA: false }), play({}), play({})]).toEqual([
    'sponsorshipCoin - USDG',
    'recurringBuy',
    'twoFa',
    'article - strategies',
    'customOrder',
  ]);
  const dust = { hasDustBalances: true };
  // A cooldown holds back the dust card, which comes on the next call without one. Once nothing
  // else is left, endGame repeats although it has been seen.
  expect([play({ ...dust, cooldownExpirationTime: 1 }), play(dust), play({}), play({})]).toEqual([
    'article - security',
    'dustsweeper',
    'endGame',
    'endGame',
  ]);
});

test.each([
  ['can_play', undefined, ['low positive', 'low neutral', 'high positive', '', '']],
  ['already_played', won('1'), ['low positive', 'low neutral', 'low positive', 'high neutral', '']],
] as const)('on day 3 of the calendar, %s', (status, today, expected) => {
  const spins = [won('1'), undefined, today, undefined, undefined];
  // Days count from 1. Day 2 is a past day without a spin, and day 4 gets a look only once day 3
  // has been played.
  const looks = spins.map((details, index) =>
    getCalendarIcon({ day: index + 1, details }, { today: 3, status }),
  );
  expect(looks.map((look) => (look ? `${look.emphasis} ${look.tone}` : ''))).toEqual(expected);
});

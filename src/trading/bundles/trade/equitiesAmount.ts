import { z } from 'zod';
import { MAX_USD_TRADE_AMOUNT } from './constants';

const SMALLEST = 1;

const Amount = z.object({
  amount: z.string(),
  tradeType: z.enum(['buy', 'sell']),
  usdBalance: z.string().optional(),
  bundleBalance: z.string().nullish(),
});

export type EquitiesBundleAmount = z.infer<typeof Amount>;

type Check = [code: string, passes: (entry: EquitiesBundleAmount, amount: number) => boolean];

// Written so that what is no number fails each check that it can't pass.
const CHECKS = [
  ['AMOUNT_REQUIRED', ({ amount }) => amount !== ''],
  ['INVALID_AMOUNT', (_entry, amount) => amount > 0],
  ['AMOUNT_BELOW_MINIMUM', (_entry, amount) => amount >= SMALLEST],
  [
    'BUY_AMOUNT_EXCEEDS_MAX_USD_TRADE_AMOUNT',
    ({ tradeType }, amount) => tradeType !== 'buy' || amount <= MAX_USD_TRADE_AMOUNT,
  ],
  [
    'SELL_AMOUNT_EXCEEDS_BUNDLE_BALANCE',
    ({ tradeType, bundleBalance }, amount) =>
      tradeType !== 'sell' || !bundleBalance || amount <= Number(bundleBalance),
  ],
] as const satisfies Check[];

export type EquitiesAmountCode = (typeof CHECKS)[number][0];

const Checked = Amount.superRefine((entry, context) => {
  for (const [message, passes] of CHECKS) {
    if (!passes(entry, Number(entry.amount)))
      context.addIssue({ code: 'custom', path: ['amount'], message });
  }
});

/** Each failing check gives its code as the message of an issue, in this order. */
export const validateEquitiesBundleAmount = (entry: EquitiesBundleAmount) =>
  Checked.safeParse(entry);

import type { PropPlan } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';

const PROFIT_TARGET = 0.08;
const MAX_LOSS = 0.06;
const MAX_DAILY_LOSS = 0.03;
export const MAX_LEVERAGE = 5;

/** The customer's part of a funded account's profit. */
export const PROFIT_SHARE = 0.8;

/** In per cent of an order's value. */
export const TAKER_FEE = '0.04';

const plan = (plan_id: string, name: string, price: string, balance: number): PropPlan => {
  const share = (part: number) => new Decimal(balance).mul(part).toFixed(2);
  return {
    plan_id,
    name,
    price,
    balance: share(1),
    profit_target: share(PROFIT_TARGET),
    max_loss: share(MAX_LOSS),
    max_daily_loss: share(MAX_DAILY_LOSS),
    max_leverage: MAX_LEVERAGE,
  };
};

/** All money is in US dollars. */
export const PLANS = [
  plan('starter', 'Starter', '49.00', 5000),
  plan('standard', 'Standard', '99.00', 10_000),
  plan('advanced', 'Advanced', '249.00', 50_000),
];

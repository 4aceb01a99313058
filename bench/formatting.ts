import { createAssetFormatter } from '@frontend/formatting-core/core';

const AMOUNTS = 10_000;
const ROUNDS = 30;

/** Balances and prices of every size, as the backend sends them; the same ones on every run. */
function createAmounts(): string[] {
  let seed = 7;
  const next = () => {
    seed = (seed * 16_807) % 2_147_483_647;
    return seed / 2_147_483_647;
  };
  return Array.from({ length: AMOUNTS }, () => {
    const amount = (next() * 10 ** Math.floor(next() * 8)).toFixed(8);
    return next() < 0.3 ? `-${amount}` : amount;
  });
}

function measure<Value>(values: Value[], format: (value: Value) => string): number {
  const start = performance.now();
  for (const value of values) format(value);
  return performance.now() - start;
}

/** Formatted amounts against the platform's own formatter, which is made once and gets numbers. */
export async function benchFormatting() {
  const amounts = createAmounts();
  const numbers = amounts.map(Number);
  const formatter = createAssetFormatter('USD', undefined, 'en-US');
  const platform = new Intl.NumberFormat('en-US', { style: 'currency', currency: 'USD' });

  let ours = Number.POSITIVE_INFINITY;
  let theirs = Number.POSITIVE_INFINITY;
  for (let round = 0; round < ROUNDS; round += 1) {
    ours = Math.min(ours, measure(amounts, formatter));
    theirs = Math.min(theirs, measure(numbers, platform.format));
  }
  return { name: '10,000 formatted amounts', ratio: ours / theirs, aim: 1.5 };
}

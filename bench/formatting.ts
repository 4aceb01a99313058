import { createAssetFormatter } from '@frontend/formatting-core/core';
import { compare, type Ratio } from './measure';

const AMOUNTS = 10_000;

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

/** The platform's own formatter is made once too, and gets numbers in place of decimal text. */
export async function measureFormatting(): Promise<Ratio> {
  const amounts = createAmounts();
  const numbers = amounts.map(Number);
  const formatter = createAssetFormatter('USD', undefined, 'en-US');
  const platform = new Intl.NumberFormat('en-US', { style: 'currency', currency: 'USD' });

  const ratio = await compare(
    () => amounts.map((amount) => formatter(amount)),
    () => numbers.map((number) => platform.format(number)),
  );
  return { name: "10,000 formatted amounts against the platform's formatter", ratio, aim: 1.5 };
}

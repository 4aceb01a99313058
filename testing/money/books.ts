/*
 * Reads figures off a screen and out of the backend, so that a test can compare what is said with
 * what is booked. `figureBeside` takes the first number from the text that `textBeside` finds in a
 * label's row, while `readEntries` and `readBalances` ask the backend through `askAsTest`.
 */
import {
  getPortfolioDetail,
  getPortfolioTransactionsV2,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { askAsTest } from '../browserFetch';

// What screens say, and what is booked.

/** What stands in one row with a label. */
export function textBeside(root: HTMLElement, label: string | RegExp): string | undefined {
  const fits = (text: string) => (typeof label === 'string' ? text === label : label.test(text));
  const found = [...root.querySelectorAll<HTMLElement>('*')].findLast(
    (element) => element.children.length === 0 && fits(element.textContent ?? ''),
  );
  const own = found?.textContent ?? '';
  // A button's text tells its own figure.
  if (/[$€¥]\d/.test(own)) return own;
  // Climbs past parents that hold nothing but the label: from `Fee` up to a row `Fee$1.50`, which
  // leaves `$1.50`.
  let row = found?.parentElement;
  while (row && row.textContent === own) row = row.parentElement;
  return row?.textContent?.replace(own, '').replaceAll('\u00a0', ' ');
}

export const toFigure = (text: string | undefined) =>
  /\d+(\.\d+)?/.exec(text?.replaceAll(',', '') ?? '')?.[0];

/**
 * Brings figures to one form: `$1,250.50` becomes `1250.5`.
 */
export function figureBeside(root: HTMLElement, label: string | RegExp | undefined) {
  const figure = label && toFigure(textBeside(root, label));
  return figure ? new Decimal(figure).toFixed() : undefined;
}

export const readEntries = async () =>
  selectResult(await askAsTest(() => getPortfolioTransactionsV2({ query: {} }))).transactions;

export async function readBalances(): Promise<Record<string, string>> {
  const { assets } = selectResult(
    await askAsTest(() => getPortfolioDetail({ query: {} as never })),
  );
  return Object.fromEntries(assets.map(({ asset, cash_balance }) => [asset, cash_balance ?? '0']));
}

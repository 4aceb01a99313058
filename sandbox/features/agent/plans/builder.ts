/*
 * Leads the customer from a message to a set of portfolio orders. What the message already tells
 * about risk and sum isn't asked again, so the questions may be skipped altogether. A preset split
 * then goes into a builder that shows dollars, while the orders spend the customer's own currency.
 * An approved builder isn't an order yet: offerTrade prices the orders and asks for approval once
 * more.
 */
import { Decimal } from 'decimal.js';
import { asList, asRecord } from '../../../core/input';
import type { Asset } from '../../../seeds/assets';
import { requireAsset } from '../../market/prices';
import { roundDown } from '../../trade/pricing';
import type { Turn } from '../Turn';
import { toMoney } from './labels';
import { readSum, worthOf } from './readWish';
import { offerTrade } from './trade';

type Split = [asset: string, percentage: number][];

/**
 * Each split adds up to 100. Its key is also an option id of the risk question and the word that
 * buildPortfolio looks for in the message, so the three must change together.
 */
const SPLITS: Record<string, Split | undefined> = {
  careful: [
    ['USDC', 50],
    ['BTC', 30],
    ['ETH', 20],
  ],
  balanced: [
    ['BTC', 50],
    ['ETH', 30],
    ['SOL', 20],
  ],
  bold: [
    ['BTC', 30],
    ['ETH', 25],
    ['SOL', 25],
    ['LINK', 20],
  ],
};

const getQuestions = (currency: Asset) => [
  {
    id: 'risk',
    question: 'How much up and down can you live with?',
    options: [
      { id: 'careful', label: 'As little as possible' },
      { id: 'balanced', label: 'Some' },
      { id: 'bold', label: 'A lot, for a better chance' },
    ],
    allowCustom: false,
  },
  {
    id: 'amount',
    question: 'How much would you like to invest?',
    options: ['100', '250', '500'].map((id) => ({
      id,
      label: toMoney(currency, new Decimal(id)),
    })),
    allowCustom: true,
  },
];

/** What the customer made of the proposal, as shares of the whole. */
const readSplit = (allocations: unknown): Split =>
  asList(allocations)
    .map(asRecord)
    .map(({ asset, percentage }): Split[number] => [String(asset), Number(percentage)])
    .filter(([, percentage]) => percentage > 0);

export async function buildPortfolio(turn: Turn, text: string): Promise<void> {
  const currency = requireAsset(turn.call.customer.currency);
  // The amount keeps the whole message, which readSum reads again below: "invest 1k" becomes 1000
  // there.
  const told: Record<string, unknown> = {
    risk: Object.keys(SPLITS).find((kind) => text.toLowerCase().includes(kind)),
    amount: readSum(text, currency) && text,
  };
  const questions = getQuestions(currency).filter(({ id }) => !told[id]);
  if (questions.length > 0) {
    await turn.say('First tell me a little more, and I’ll propose a portfolio.');
    Object.assign(told, await turn.askQuestions({ questions }));
  }
  // An answer that names no split falls back to the balanced one, and one without a sum to 100 in
  // the customer's currency.
  const split = SPLITS[String(told.risk)] ?? (SPLITS.balanced as Split);
  const sum = readSum(String(told.amount), currency) ?? {
    asset: currency,
    amount: new Decimal(100),
  };
  const amount = worthOf(turn.call, sum, currency);
  const dollar = requireAsset('USD');
  const shownAs =
    currency === dollar
      ? ''
      : ` for ${toMoney(currency, amount)}, which the chart shows in dollars`;
  await turn.say(`Here’s a start${shownAs}. Drag the shares until they suit you.`);
  const { outcome, allocations } = await turn.ask('render_portfolio_builder', {
    title: 'Your new portfolio',
    subtitle: 'Change the shares as you like',
    totalAmount: worthOf(turn.call, { asset: currency, amount }, dollar).toNumber(),
    allocations: split.map(([asset, percentage]) => {
      const { name, color, assetClass } = requireAsset(asset);
      return { id: asset, asset, name, percentage, color, assetClass };
    }),
  });
  if (outcome !== 'approved') {
    await turn.say('All right. Tell me when you’d like to try another split.');
    return;
  }
  // Shares that are zero, negative or no number drop out here. If nothing is left, the proposed
  // split is ordered instead.
  const chosen = readSplit(allocations);
  // Rounding down keeps shares that make up 100 from spending more than the sum: 250 USD,
  // balanced, gives 125, 75 and 50.
  await offerTrade(
    turn,
    (chosen.length > 0 ? chosen : split).map(([asset, percentage]) => ({
      spend: currency,
      receive: requireAsset(asset),
      amountSide: 'spend',
      amount: roundDown(amount.mul(percentage).div(100), currency),
    })),
  );
}

/*
 * Holds the short plans: introduction, prices, bank link, trade screen and ways to pay. They place
 * no orders themselves; the trade screen is opened with the pair and amount filled in, and the
 * rest inform or ask. Several depend on the app's answer, which may be missing or unsuccessful,
 * and then say in the chat what the customer can do instead.
 */
import { Decimal } from 'decimal.js';
import { rateOf, requireAsset } from '../../market/prices';
import type { Turn } from '../Turn';
import { toLabel, toMoney } from './labels';
import { readAssets, readSum } from './readWish';

const WHAT_I_DO = `I can help you with your account:

- **Trade**: “Buy $50 of bitcoin”
- **Portfolio**: “How is my portfolio doing?”
- **Earn**: “Where can I earn?”

I never place an order without your approval.`;

export async function introduce(turn: Turn): Promise<void> {
  await turn.say(WHAT_I_DO);
  // These repeat the examples in the text, and their words lead to trade, showPortfolio and
  // recommendEarning through PLANS.
  turn.suggest(
    { label: 'Buy $50 of bitcoin' },
    { label: 'How is my portfolio doing?' },
    { label: 'Where can I earn?' },
  );
}

export async function tellPrices(turn: Turn, text: string): Promise<void> {
  const { world, customer } = turn.call;
  const currency = requireAsset(customer.currency);
  const named = readAssets(text);
  // Without a named asset, three well-known ones are quoted.
  const assets = named.length > 0 ? named : ['BTC', 'ETH', 'SOL'].map(requireAsset);
  const DAY_MS = 86_400_000;
  const rows = assets.map((asset) => {
    const price = rateOf(world, asset, currency);
    // The same rate, taken one day earlier on the world's own clock.
    const before = rateOf(world, asset, currency, world.now() - DAY_MS);
    // A price of 105 after 100 gives 5, shown as "+5.0%". A fall brings its own minus, so the row
    // adds just the plus.
    const change = price.div(before).minus(1).mul(100);
    return `| ${asset.name} | ${toMoney(currency, price)} | ${change.gte(0) ? '+' : ''}${change.toFixed(1)}% |`;
  });
  // The rows form one Markdown table, so they go out as a single message.
  await turn.say(['| Asset | Price | Past day |', '| --- | --- | --- |', ...rows].join('\n'));
  turn.suggest({ label: `Buy ${assets[0]?.name}` });
}

export async function linkBank(turn: Turn): Promise<void> {
  const { outcome } = await turn.ask('link_plaid_ach', {
    reason: 'Pay for trades straight from your bank account.',
    returnContext: 'chat',
  });
  await turn.say(
    outcome === 'linked'
      ? 'Your bank account is linked. You can pay from it now.'
      : 'No bank account was linked. You can do it at any time.',
  );
}

export async function openTradeScreen(turn: Turn, text: string): Promise<void> {
  const { world, customer } = turn.call;
  const asset = readAssets(text)[0] ?? requireAsset('BTC');
  const currency = requireAsset(customer.currency);
  // Without a sum the sheet opens with 50 in the customer's currency.
  const sum = readSum(text, currency) ?? { asset: currency, amount: new Decimal(50) };
  // The sheet gets its amount in the traded asset, whatever the sum was given in: 50 USD at a
  // price of 100 is 0.5.
  const amount = sum.amount.mul(rateOf(world, sum.asset, asset)).toDecimalPlaces(asset.decimals);
  await turn.say('Opening the trade screen for you.');
  const result = await turn.show('open_confirm_trade_sheet', {
    pair: `${asset.asset}/${currency.asset}`,
    side: /\bsell\b/i.test(text) ? 'sell' : 'buy',
    amount: amount.toFixed(),
  });
  // A missing result counts as a failure too, and the customer is offered the same amount as a
  // request in the chat.
  if (result?.outcome !== 'completed') {
    await turn.say(`I couldn’t open it. Ask me to buy ${toLabel({ asset, amount })} instead.`);
  }
}

export async function tellPaymentMethod(turn: Turn, text: string): Promise<void> {
  const asset = readAssets(text)[0] ?? requireAsset('BTC');
  // The small fixed amount is there to ask with; what is wanted back are the payment method and
  // its limits.
  const result = await turn.show('request_trade_info', {
    side: /\bsell\b/i.test(text) ? 'sell' : 'buy',
    asset: asset.asset,
    amount: '5.00',
    amountAsset: 'spend',
    requestedFields: ['paymentMethod', 'paymentLimits'],
  });
  if (result?.outcome === 'failed') {
    await turn.say('I can’t see your ways to pay at the moment. Ask me again in a little while.');
    return;
  }
  const { paymentMethod, paymentLimits } = readDetail(result?.detail);
  // A maximum of zero means that nothing can be paid, as does a missing method. A missing maximum
  // passes, since it isn't zero, and the sentence below then leaves out the limit.
  if (!paymentMethod || !paymentLimits || Number(paymentLimits.maximum) === 0) {
    await turn.say('You have no way to pay for it yet. Make a deposit or add a card first.');
    return;
  }
  const { asset: limitAsset, maximum } = paymentLimits;
  await turn.say(
    `You’d pay with your ${paymentMethod.type === 'balance' ? `${paymentMethod.asset} balance` : paymentMethod.type}` +
      `${maximum ? `, up to ${toLabel({ asset: requireAsset(String(limitAsset)), amount: new Decimal(maximum) })}` : ''}.`,
  );
}

/**
 * The detail comes as JSON text. A missing or unreadable one gives an empty record, which
 * tellPaymentMethod answers as having no way to pay.
 */
function readDetail(detail: unknown): Record<string, Record<string, string> | undefined> {
  try {
    return JSON.parse(String(detail));
  } catch {
    return {};
  }
}

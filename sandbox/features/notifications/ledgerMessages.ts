/*
 * Turns a ledger entry that has ended into the message its customer gets. Three describers are
 * tried in turn: orders, recurring bundle purchases, then transfers and rewards. Each returns
 * undefined for an entry that isn't its own, which passes it on to the next; if none answers, the
 * customer is told nothing. Amounts all go through one formatter, and the messages link to the
 * transaction or the bundle.
 */
import type { TransactionTradeType } from '@frontend/zweb-internal-handlers';
import { isFiat } from '../../seeds/assets';
import { guessTradeType } from '../portfolio/details';
import type { Entry, Leg } from '../portfolio/entries';
import type { Message } from './store';

/**
 * The first prefix that fits the start of the type wins, so variants with a suffix are covered
 * too: "recurring_simple_order_failed" is a recurring order.
 */
const ORDERS = [
  { prefix: 'recurring_simple_order', scope: 'recurring-orders', name: 'recurring order' },
  { prefix: 'custom_simple_order', scope: 'custom-orders', name: 'price-target order' },
  { prefix: 'simple_order', scope: 'order-filled', name: 'order' },
  { prefix: 'trade', scope: 'order-filled', name: 'order' },
];

const REWARD_TITLES: Readonly<Record<string, string>> = {
  referrals: 'Your referral reward is here',
  incentives: 'Your reward is here',
};

/**
 * Fiat amounts keep all their decimals, others drop trailing zeros: 1250 becomes "1,250.00 USD"
 * but "1,250 USDC", and 0.0125 stays "0.0125 BTC".
 */
function write({ amount, asset }: Leg): string {
  const { decimals } = asset;
  const digits = {
    minimumFractionDigits: isFiat(asset) ? decimals : 0,
    maximumFractionDigits: decimals,
  };
  return `${amount.toNumber().toLocaleString('en-US', digits)} ${asset.asset}`;
}

const receiptOf = ({ id }: Entry) => ({ deeplink: `vorlan://transaction/${id}` });

function describeTrade(spend: Leg, receive: Leg, tradeType: TransactionTradeType): string {
  const [paid, got] = [write(spend), write(receive)];
  if (tradeType === 'convert') return `You converted ${paid} to ${got}.`;
  return tradeType === 'buy' ? `You bought ${got} for ${paid}.` : `You sold ${paid} for ${got}.`;
}

/**
 * Needs both legs, since the text names what was paid and what was bought.
 */
function describeOrder(entry: Entry): Message | undefined {
  const { type, status, spend, receive, core } = entry;
  const order = ORDERS.find(({ prefix }) => type.startsWith(prefix));
  if (!order || !spend || !receive) return undefined;
  const { scope, name } = order;
  // Any status but "successful" is worded as a failure below, so an entry must have ended before
  // it gets here.
  if (status === 'successful') {
    const body = describeTrade(
      spend,
      receive,
      core?.trade_type ?? guessTradeType(spend.asset, receive.asset),
    );
    return { scope, title: `Your ${name} is complete`, body, data: receiptOf(entry) };
  }
  // Whoever places an order by hand is told of its failure on the spot.
  if (scope === 'order-filled') return undefined;
  const body = `We couldn’t exchange ${write(spend)} for ${receive.asset.asset}. Nothing was charged.`;
  return { scope, title: `Your ${name} didn’t go through`, body, data: receiptOf(entry) };
}

/**
 * A bundle purchase has a type such as "bundle_trade", which no order prefix fits, so it is
 * recognised by its core details instead. Bundles bought by hand have another trade type and get
 * no message here.
 */
function describeRegularBundle({ core, status, spend }: Entry): Message | undefined {
  const { bundle, trade_type } = core ?? {};
  if (!bundle || trade_type !== 'recurring_buy' || !spend) return undefined;
  const scope = 'recurring-orders';
  const data = { deeplink: `vorlan://bundle/${bundle.id}` };
  if (status === 'successful') {
    const body = `You bought ${bundle.name} for ${write(spend)}.`;
    return { scope, title: 'Your recurring order is complete', body, data };
  }
  const body = `We couldn’t buy ${bundle.name} for ${write(spend)}. Nothing was charged.`;
  return { scope, title: 'Your recurring order didn’t go through', body, data };
}

function describeTransfer(entry: Entry): Message | undefined {
  const { type, rewardType, spend, receive } = entry;
  const data = receiptOf(entry);
  // Success is told for these exact types, while the failure messages go by the start of the type.
  if (['deposit', 'deposit_action'].includes(type) && receive) {
    const body = `${write(receive)} is ready to use.`;
    return {
      scope: 'funding-deposit-credited',
      title: 'Your deposit has arrived',
      body,
      data,
    };
  }
  if (['withdrawal', 'withdrawal_action'].includes(type) && spend) {
    const body = `${write(spend)} has left your account.`;
    return {
      scope: 'funding-withdrawal-debited',
      title: 'Your withdrawal is on its way',
      body,
      data,
    };
  }
  if (type === 'earn_reward' && receive) {
    return {
      scope: 'rewards',
      title: 'A reward was paid',
      body: `You earned ${write(receive)}.`,
      data,
    };
  }
  // Stays falsy for entries that aren't rewards and for reward types without a title, which skips
  // both branches below.
  const rewardTitle = type === 'reward' && rewardType && REWARD_TITLES[rewardType];
  if (rewardTitle && receive) {
    return {
      scope: 'rewards',
      title: rewardTitle,
      body: `You got ${write(receive)}.`,
      data,
    };
  }
  // A reward entry with a spend leg and no receive leg takes money away, so it gets a title of its
  // own rather than the one from the table.
  if (rewardTitle && spend) {
    return {
      scope: 'rewards',
      title: 'A reward was taken back',
      body: `${write(spend)} has left your balance.`,
      data,
    };
  }
  if (['earn_deallocation', 'hybrid_earn_withdrawal'].includes(type) && receive) {
    return {
      scope: 'rewards',
      title: 'Your withdrawal is complete',
      body: `${write(receive)} is free again.`,
      data,
    };
  }
  return undefined;
}

/** Money that was meant to come or go, and didn't. Whoever calls it off knows. */
function describeFailedTransfer(entry: Entry): Message | undefined {
  const { type, state, spend, receive } = entry;
  const data = receiptOf(entry);
  // This comes before the checks on type, so it silences cancelled deposits and withdrawals alike.
  if (state === 'cancelled') return undefined;
  if (type.startsWith('deposit') && receive) {
    return {
      scope: 'funding-deposit-credited',
      title: 'Your deposit didn’t go through',
      body: `${write(receive)} wasn’t added to your balance.`,
      data,
    };
  }
  if (type.startsWith('withdrawal') && spend) {
    return {
      scope: 'funding-withdrawal-debited',
      title: 'Your withdrawal didn’t go through',
      body: `${write(spend)} is back in your balance.`,
      data,
    };
  }
  return undefined;
}

/** What the customer is told of an entry that has come to its end; of many, nothing. */
export const describeEntry = (entry: Entry): Message | undefined =>
  describeOrder(entry) ??
  describeRegularBundle(entry) ??
  (entry.status === 'successful' ? describeTransfer(entry) : describeFailedTransfer(entry));

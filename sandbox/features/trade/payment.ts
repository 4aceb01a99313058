/*
 * Decides which ways to pay a customer has and whether one of them can bring up an amount.
 * `readPayment` reduces the request to a method and a stored account, and `checkPayment` takes
 * these through the method, the quota and the card issuer or bank, in that order.
 * `paymentMethodsOf` feeds both the offer to the customer and the check, so the two agree. Quotas
 * are summed from the ledger at each call, so there is no counter to keep in step.
 */
import type { InstantPayAccount, InstantPayMethod } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import type { CustomerCall } from '../../core/answer';
import { asRecord } from '../../core/input';
import { Refusal } from '../../core/refusal';
import { MAX_CARDS, toPayAccount, usableCardsOf } from '../creditCards/cards';
import { checkIssuer } from '../creditCards/issuer';
import { linkedBanksOf } from '../funding/linkedBanks';
import type { Leg } from '../portfolio/entries';
import { entriesOf } from '../portfolio/ledger';
import { isIn } from './situations';

export const DAY_MS = 86_400_000;

/** What each way to pay may buy in seven days, in the customer's currency. */
const QUOTAS: Record<string, number> = {
  creditCard: 5000,
  apple: 2000,
  google: 2000,
  achPlaid: 10_000,
  sepaDirectDebitAdyen: 10_000,
  fpsPlaid: 10_000,
  ivy: 10_000,
};

/**
 * Taken from the quotas, so a method added there is also accepted when input is read.
 */
export const FUNDING_TYPES = ['balance', ...Object.keys(QUOTAS)];

export type Trader = Pick<CustomerCall, 'world' | 'customer'>;

export interface Payment {
  method: string;
  /** One of the accounts that the customer has stored for the method. */
  accountId?: string;
}

export const isWallet = (method: string) => method === 'apple' || method === 'google';

export const refusePayment = (method: string) =>
  new Refusal('Invalid funding method', { field: method });

/** A wallet's token is only looked for: there is nobody here who could read it. */
export function readPayment(data: unknown): Payment {
  const { funding_type: type = 'balance', card_id, account_id, ...token } = asRecord(data);
  // A wallet without its token parts falls through and is refused below, since "applePay" and
  // "googlePay" are not funding types.
  if (type === 'applePay' && token.data && token.signature) return { method: 'apple' };
  if (type === 'googlePay' && token.payment_method_data) return { method: 'google' };
  const method = String(type);
  // The internal names "apple" and "google" are refused here: they would get round the look at the
  // token.
  if (!FUNDING_TYPES.includes(method) || isWallet(method)) throw refusePayment(method);
  // A card's id goes before an account's. Whether it belongs to the customer is settled later, in
  // `checkMethod`.
  return method === 'balance' ? { method } : { method, accountId: String(card_id ?? account_id) };
}

function quotaOf({ world, customer }: Trader, method: string) {
  // The window moves with the world's clock; a payment exactly seven days old no longer counts.
  const since = world.now() - 7 * DAY_MS;
  // Payments still in progress use up the quota too, while failed ones give it back.
  const paid = entriesOf(world, customer)
    .filter(
      ({ fundingType, status, time }) =>
        fundingType === method && status !== 'failed' && time > since,
    )
    .flatMap(({ spend }) => (spend ? [spend.amount] : []));
  // The leading 0 gives the sum a value when nothing was paid. A method without a quota gets a
  // maximum of 0.
  return { maximum: String(QUOTAS[method] ?? 0), spent: Decimal.sum(0, ...paid).toFixed() };
}

export function remainingQuota(trader: Trader, method: string): Decimal {
  const { maximum, spent } = quotaOf(trader, method);
  // Stops at zero: 5,200 spent of 5,000 leaves 0, not -200.
  return Decimal.max(0, Decimal.sub(maximum, spent));
}

/**
 * One entry for each account, with the bank's other fields repeated on it.
 */
export const banksOf = (trader: Trader): InstantPayAccount[] =>
  linkedBanksOf(trader).flatMap(({ accounts, ...bank }) =>
    accounts.map(({ account_id, account_number }) => ({ ...bank, account_id, account_number })),
  );

const BANK_METHODS: Record<string, string> = {
  US: 'achPlaid',
  DE: 'sepaDirectDebitAdyen',
  GB: 'fpsPlaid',
  NL: 'ivy',
};

/** The ways to pay for a trade other than from the balance. */
export function paymentMethodsOf(trader: Trader): InstantPayMethod[] {
  const { world, customer } = trader;
  const { country, currency: asset } = customer;
  const offer = (method: string, details: object = {}) => ({
    method,
    disabled: false,
    assets: [{ asset, quota: quotaOf(trader, method), ...details }],
  });
  const cards = usableCardsOf(world, customer).map(toPayAccount(world));
  // Undefined for a country that isn't listed, which then gets no bank method at all.
  const bankMethod = BANK_METHODS[country];
  return [
    {
      ...offer('creditCard', { accounts: cards }),
      add_cards: { enabled: cards.length < MAX_CARDS },
    },
    offer('apple'),
    { ...offer('google', { googlePayMID: 'sandbox' }), google_pay_recurring_mid: 'sandbox' },
    ...(bankMethod ? [{ ...offer(bankMethod), asset, accounts: banksOf(trader) }] : []),
  ];
}

/** Whether the customer has this way to pay in that currency; says nothing of the amount. */
export function checkMethod(
  trader: Trader,
  { method, accountId }: Payment,
  currency: string,
): void {
  if (method === 'balance') return;
  const known = paymentMethodsOf(trader).find((candidate) => candidate.method === method);
  const offer = known?.assets?.find(({ asset }) => asset === currency);
  // Cards are listed under the currency's offer, bank accounts on the method itself, so both
  // places are searched.
  const account = (offer?.accounts ?? known?.accounts)?.find(
    ({ account_id }) => account_id === accountId,
  );
  // A wallet has no stored accounts to match, so only the situation can refuse it. Other methods
  // need the account to be found.
  if (!offer || (isWallet(method) ? isIn(trader, 'walletRefused') : !account)) {
    throw refusePayment(method);
  }
  if (account?.status === 'needs_update') {
    throw new Refusal('Bank payment failed', { field: 'ITEM_LOGIN_REQUIRED' });
  }
}

/**
 * Finds nothing once the card is no longer usable, so callers must cope with undefined.
 */
export const cardOf = ({ world, customer }: Trader, { accountId }: Payment) =>
  usableCardsOf(world, customer).find(({ id }) => id === accountId);

/** Refuses unless a card or a bank can bring up the amount now. */
export function checkPayment(trader: Trader, payment: Payment, { asset, amount }: Leg): void {
  const { method } = payment;
  if (method === 'balance') {
    if (!isIn(trader, 'fundsGone')) return;
    throw new Refusal('Insufficient funds', { field: asset.asset });
  }
  checkMethod(trader, payment, asset.asset);
  // An amount equal to what is left of the quota still passes.
  if (amount.gt(remainingQuota(trader, method)) || isIn(trader, 'buyingLimitReached')) {
    throw new Refusal('Deposits exceeded');
  }
  // A wallet payment names no account, so the issuer is asked without a card.
  if (method === 'creditCard' || isWallet(method)) checkIssuer(trader, cardOf(trader, payment));
  else if (isIn(trader, 'bankRefuses')) {
    throw new Refusal('Bank payment failed', { field: 'INSUFFICIENT_FUNDS' });
  }
}

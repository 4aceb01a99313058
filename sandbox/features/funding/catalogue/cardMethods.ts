/*
 * Offers deposits by card and by wallet, in dollars and euros, with a provider for each that
 * decides how a payment ends. A wallet payment succeeds or is refused at once. A card whose issuer
 * challenges stays in progress until the customer answers on the issuer's page, the app cancels it
 * through update, or the time runs out.
 */
import { METHOD_NAMES } from '@frontend/funding-sdk/constants';
import type { CustomerCall } from '../../../core/answer';
import { later } from '../../../core/clock';
import { Refusal } from '../../../core/refusal';
import { isUnkind } from '../../../core/unkind';
import { usableCardsOf } from '../../creditCards/cards';
import { checkIssuer } from '../../creditCards/issuer';
import { askIssuer } from '../../creditCards/issuerPage';
import { requireAsset } from '../../market/prices';
import { entriesOf } from '../../portfolio/ledger';
import { readPayment, refusePayment } from '../../trade/payment';
import { isIn } from '../../trade/situations';
import { describeAccount, settleEntry, type TransferEnd } from '../traces';
import type { DepositOrder, FundingMethod, Provider } from './method';
import { livesIn, livesInEurope } from './regions';

/** After it, a payment that the issuer has been left with is no more. */
const CHECK_MS = 5 * 60_000;

/**
 * Starts the wait and returns the page's address for the customer to open. The answer and the
 * timer both end in the order's settle, where the first call counts.
 */
function waitForIssuer(call: CustomerCall, order: DepositOrder, lastDigits: string): string {
  const { method, amount, isPending, settle } = order;
  const refused = { status: 'failed', reason: 'payment_not_approved' } as const;
  // Returns a function, so that nothing is settled until the customer answers; the title is what
  // the page then gets back.
  const end = (outcome: TransferEnd, title: string) => () => {
    settle(outcome);
    return title;
  };
  // Not called off after an answer. If the customer approves after two minutes, this still runs at
  // five, and its settle no longer counts.
  later(call.world, CHECK_MS, () => settle(refused));
  return askIssuer(call, {
    question: `<h1>Confirm your payment</h1>
<p>Vorlan asks for <strong>${amount.toFixed(2)} ${method.asset.asset}</strong> from your card ending in ${lastDigits}.</p>`,
    isOpen: isPending,
    approve: end({ status: 'successful' }, 'Payment approved'),
    refuse: end(refused, 'Payment refused'),
  }).url;
}

const card: Provider = {
  deposit(call, order) {
    const { world, customer } = call;
    // Searches this customer's usable cards alone, so another customer's card_id is refused like
    // an unknown one.
    const paying = usableCardsOf(world, customer).find(({ id }) => id === order.payload.card_id);
    if (!paying) throw new Refusal('Invalid arguments', { field: 'card_id' });
    checkIssuer(call, paying);
    const account = describeAccount(undefined, paying.lastDigits);
    return paying.issuer === 'challenges'
      ? { status: 'in_progress', account, url: waitForIssuer(call, order, paying.lastDigits) }
      : { status: 'successful', account };
  },
  /** The customer has left the issuer's page. */
  update(call, { payment_id, status }) {
    const left = entriesOf(call.world, call.customer).find(
      (entry) => entry.funding?.requestId === payment_id,
    );
    // In an unkind world a payment that has already ended can't be cancelled any more. An unknown
    // payment_id passes silently.
    if (left && left.status !== 'in_progress' && isUnkind(call.world))
      throw new Refusal('Payment can’t be cancelled');
    if (left && status === 'cancelled')
      settleEntry(call, left.id, { status: 'failed', reason: 'payment_not_approved' });
  },
};

const wallet: Provider = {
  deposit(call, { payload }) {
    const { method } = readPayment(payload);
    if (isIn(call, 'walletRefused')) throw refusePayment(method);
    checkIssuer(call);
    return { status: 'successful' };
  },
};

const COMMON = { direction: 'deposit', minimum: '10', feePercentage: '2.5' } as const;

/**
 * Both methods share the asset and the region. The rolling limits run over 168 hours, which is
 * seven days, and leave room for two deposits at the maximum: 2 × 2500 by card, 2 × 1000 by
 * wallet.
 */
const paidByCard = (asset: string, isOfferedTo: FundingMethod['isOfferedTo']): FundingMethod[] => [
  {
    ...COMMON,
    asset: requireAsset(asset),
    name: METHOD_NAMES.CARD_PAY_DEPOSIT,
    maximum: '2500',
    rolling: { 168: '5000' },
    sortWeight: 28,
    isOfferedTo,
    provider: card,
  },
  {
    ...COMMON,
    asset: requireAsset(asset),
    name: METHOD_NAMES.WALLET_PAY_DEPOSIT,
    maximum: '1000',
    rolling: { 168: '2000' },
    sortWeight: 26,
    isOfferedTo,
    provider: wallet,
  },
];

export const CARD_METHODS = [
  ...paidByCard('USD', livesIn('US')),
  ...paidByCard('EUR', livesInEurope),
];

import { METHOD_NAMES } from '@frontend/funding-sdk/constants';
import type { CustomerCall } from '../../../core/answer';
import { later } from '../../../core/clock';
import { Refusal } from '../../../core/refusal';
import { usableCardsOf } from '../../creditCards/cards';
import { checkIssuer } from '../../creditCards/issuer';
import { askIssuer } from '../../creditCards/issuerPage';
import { requireAsset } from '../../market/prices';
import { endEntry, entriesOf } from '../../portfolio/ledger';
import { readPayment, refusePayment } from '../../trade/payment';
import { isIn } from '../../trade/situations';
import type { DepositOrder, FundingMethod, Provider } from './method';
import { livesIn, livesInEurope } from './regions';

/** After it, a payment that the issuer has been left with is no more. */
const CHECK_MS = 5 * 60_000;

function waitForIssuer(call: CustomerCall, order: DepositOrder, lastDigits: string): string {
  const { method, amount, isPending, settle } = order;
  const end = (status: 'successful' | 'failed', title: string) => () => {
    settle(status);
    return title;
  };
  later(call.world, CHECK_MS, () => settle('failed'));
  return askIssuer(call, {
    question: `<h1>Confirm your payment</h1>
<p>Vorlan asks for <strong>${amount.toFixed(2)} ${method.asset.asset}</strong> from your card ending in ${lastDigits}.</p>`,
    isOpen: isPending,
    approve: end('successful', 'Payment approved'),
    refuse: end('failed', 'Payment refused'),
  }).url;
}

const card: Provider = {
  deposit(call, order) {
    const { world, customer } = call;
    const paying = usableCardsOf(world, customer).find(({ id }) => id === order.payload.card_id);
    if (!paying) throw new Refusal('Invalid arguments', { field: 'card_id' });
    checkIssuer(call, paying);
    return paying.issuer === 'challenges'
      ? { status: 'in_progress', url: waitForIssuer(call, order, paying.lastDigits) }
      : { status: 'successful' };
  },
  /** The customer has left the issuer's page. */
  update({ world, customer }, { payment_id, status }) {
    const left = entriesOf(world, customer).find(
      (entry) => entry.funding?.requestId === payment_id && entry.status === 'in_progress',
    );
    if (left && status === 'cancelled') endEntry(world, customer, left.id, { status: 'failed' });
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

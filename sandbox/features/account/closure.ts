import {
  type ClosureBlocker,
  closeAccount,
  getAccountClosureEligibility,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { answer, type CustomerCall } from '../../core/answer';
import { asTexts } from '../../core/input';
import { sendMail } from '../../core/outbox';
import { Refusal } from '../../core/refusal';
import { closeSessionsOf } from '../../core/sessions';
import { accountIdsOf } from '../../seeds/customers';
import { hasOpenLoan } from '../loans/answers';
import { dollarPrice } from '../market/prices';
import { entriesOf, walletOf } from '../portfolio/ledger';
import { positionsOf } from '../portfolio/positions';
import { actionsOf, isListed } from '../trade/scheduled/actions';

/** In US dollars, of all balances together. Less can be neither sold nor withdrawn. */
const FORFEITED_BELOW = 1;

function blockersOf(call: CustomerCall): ClosureBlocker[] {
  const { world, customer } = call;
  const held = accountIdsOf(customer)
    .flatMap((id) => positionsOf(world, walletOf(customer, id)))
    .filter(({ balance }) => !balance.isZero());
  const worth = Decimal.sum(
    0,
    ...held.map(({ asset, balance }) => balance.abs().mul(dollarPrice(world, asset))),
  );
  const pending = entriesOf(world, customer).filter(({ status }) => status === 'in_progress');
  const blockers: ClosureBlocker[] = [
    { type: 'loan', count: hasOpenLoan(call) ? 1 : 0 },
    { type: 'orders', count: actionsOf(call).filter(isListed).length },
    { type: 'earn', count: held.filter(({ locked }) => locked.gt(0)).length },
    { type: 'balance', count: worth.lt(FORFEITED_BELOW) ? 0 : held.length },
    { type: 'pending', count: pending.length },
  ];
  return blockers.filter(({ count }) => count > 0);
}

export const closureAnswers = [
  answer(getAccountClosureEligibility, (call) => {
    const blockers = blockersOf(call);
    return { eligible: blockers.length === 0, blockers };
  }),
  answer(closeAccount, (call) => {
    const { world, customer, body } = call;
    if (asTexts(body.reasons).length === 0)
      throw new Refusal('Invalid arguments', { field: 'reasons' });
    if (blockersOf(call).length > 0) throw new Refusal('Account not closable');
    customer.isClosed = true;
    closeSessionsOf(world, customer.accountId);
    sendMail(world, {
      to: customer.email,
      subject: 'Your account is closed',
      text: 'We have closed your account, as you asked. If that wasn’t you, contact support.',
    });
    return {};
  }),
];

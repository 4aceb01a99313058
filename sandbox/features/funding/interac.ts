/*
 * Turns an Interac deposit request into a booked deposit that stays in progress until its payment
 * page is answered. A request id seen before gets its earlier deposit back, ahead of any check.
 * Otherwise the method, amount and slot code must pass before anything is booked.
 */
import { METHOD_NAMES } from '@frontend/funding-sdk/constants';
import { createInteracRequest } from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { later } from '../../core/clock';
import { requireSlotCode } from '../security/secondFactors';
import { requireMethod } from './catalogue';
import { bookDeposit, findEarlierDeposit, requireDepositAmount } from './depositOrders';
import { APPROVAL_MS, askProvider } from './paymentPage';
import { settleEntry } from './traces';

export const interacAnswers = [
  answer(createInteracRequest, (call) => {
    const { world, body } = call;
    const earlier = findEarlierDeposit(call, body.request_id);
    if (earlier) return earlier;
    const method = requireMethod(call, 'deposit', {
      asset: body.asset,
      method: METHOD_NAMES.INTERAC_E_TRANSFER,
    });
    const amount = requireDepositAmount(call, method, body.amount);
    requireSlotCode(call, 'funds', body);
    // Reads `deposit`, which is declared further down, so it must not run until `bookDeposit` has
    // returned.
    const settle = (isApproved: boolean) =>
      settleEntry(
        call,
        deposit.id,
        isApproved
          ? { status: 'successful' }
          : { status: 'failed', reason: 'payment_not_approved' },
      );
    const text = `Vorlan requests ${amount.toFixed(2)} CAD.`;
    // Comes before the booking because the deposit stores the page's url.
    const { url } = askProvider(call, { title: method.name, text, onAnswer: settle });
    const deposit = bookDeposit(call, method, amount, {
      status: 'in_progress',
      state: 'initial',
      requestId: body.request_id,
      paymentUrl: url,
    });
    // A page left unanswered for `APPROVAL_MS` ends as a payment that was not approved.
    later(world, APPROVAL_MS, () => settle(false));
    return deposit;
  }),
];

import { METHOD_NAMES } from '@frontend/funding-sdk/constants';
import { createInteracRequest } from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { later } from '../../core/clock';
import { endEntry, entriesOf } from '../portfolio/ledger';
import { requireSlotCode } from '../security/secondFactors';
import { requireMethod } from './catalogue';
import { bookDeposit, findEarlierDeposit, requireDepositAmount } from './depositOrders';
import { APPROVAL_MS, askProvider } from './paymentPage';

export const interacAnswers = [
  answer(createInteracRequest, (call) => {
    const { world, customer, body } = call;
    const earlier = findEarlierDeposit(call, body.request_id);
    if (earlier) return earlier;
    const method = requireMethod(call, 'deposit', {
      asset: body.asset,
      method: METHOD_NAMES.INTERAC_E_TRANSFER,
    });
    const amount = requireDepositAmount(call, method, body.amount);
    requireSlotCode(call, 'funds', body);
    function settle(isApproved: boolean) {
      if (entriesOf(world, customer).find(({ id }) => id === deposit.id)?.status === 'in_progress')
        endEntry(world, customer, deposit.id, { status: isApproved ? 'successful' : 'failed' });
    }
    const text = `Vorlan requests ${amount.toFixed(2)} CAD.`;
    const { url } = askProvider(call, { title: method.name, text, onAnswer: settle });
    const deposit = bookDeposit(call, method, amount, {
      status: 'in_progress',
      requestId: body.request_id,
      paymentUrl: url,
    });
    later(world, APPROVAL_MS, () => settle(false));
    return deposit;
  }),
];

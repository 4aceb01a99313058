import { chargeFee } from '@frontend/funding-sdk/fees';
import {
  calculateFundingFeesV1,
  getWithdrawalFee,
  type WithdrawalFee,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { answer } from '../../core/answer';
import { isTrue } from '../../core/input';
import { Refusal } from '../../core/refusal';
import { type World, worldState } from '../../core/world';
import { requireMethod, requireMethodById } from './catalogue';
import { type FundingMethod, methodIdOf } from './catalogue/method';
import { sha256 } from './catalogue/networks';

/** By network: how many times its usual fee a withdrawal costs. */
const surgesState = worldState(() => new Map<string, string>());

export const feeControls = {
  surgeNetworkFee(world: World, { network, times }: { network: string; times: string }) {
    surgesState(world).set(network, times);
  },
};

export const fixedFeeOf = (world: World, { fee = '0', network }: FundingMethod) =>
  new Decimal(fee).mul(surgesState(world).get(network?.name ?? '') ?? 1);

/** Holds for as long as the method's fee stays what it was. */
export const feeTokenOf = (world: World, method: FundingMethod) =>
  sha256(`${methodIdOf(method)} ${fixedFeeOf(world, method)}`).toString('hex', 0, 12);

export function requireAmount(text: unknown): Decimal {
  if (!/^\d+(\.\d+)?$/.test(String(text)))
    throw new Refusal('Invalid arguments', { field: 'amount' });
  return new Decimal(String(text));
}

export function feeOf(
  world: World,
  method: FundingMethod,
  amount: Decimal,
  amountType: 'total' | 'net',
): WithdrawalFee {
  const { fee, net, total } = chargeFee(amount, amountType === 'net' ? 'Net' : 'Total', {
    mode: method.direction,
    fixed: fixedFeeOf(world, method),
    percentage: method.feePercentage ?? 0,
    decimals: method.asset.decimals,
  });
  return { fee: fee.toFixed(), net: net.toFixed(), total: total.toFixed() };
}

export const feeAnswers = [
  answer(getWithdrawalFee, (call) => {
    const { world, query } = call;
    const method = requireMethod(call, 'withdraw', query);
    const amountType = query.amount_type === 'net' ? 'net' : 'total';
    return {
      ...feeOf(world, method, requireAmount(query.amount), amountType),
      ...(isTrue(query.fee_token) && { fee_token: feeTokenOf(world, method) }),
    };
  }),
  answer(calculateFundingFeesV1, (call) =>
    feeOf(
      call.world,
      requireMethodById(call, call.query.method_id),
      requireAmount(call.query.amount),
      'total',
    ),
  ),
];

/*
 * Works out what a method costs and answers fee enquiries for both generations of the API. The
 * fixed part is the method's own fee times the current surge of its network, and a percentage may
 * be added. A fee token remembers the method and fixed fee it was issued for, so that a later
 * withdrawal can tell whether the quoted fee still holds.
 */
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
import { newSecret } from '../../core/secrets';
import { type World, worldState } from '../../core/world';
import { requireMethod, requireMethodById } from './catalogue';
import { type FundingMethod, methodIdOf } from './catalogue/method';

/** By network: how many times its usual fee a withdrawal costs. */
const surgesState = worldState(() => new Map<string, string>());

export const feeControls = {
  surgeNetworkFee(world: World, { network, times }: { network: string; times: string }) {
    surgesState(world).set(network, times);
  },
};

/**
 * A fee of 2 under a surge of 3 becomes 6; a network without a surge multiplies by 1.
 */
export const fixedFeeOf = (world: World, { fee = '0', network }: FundingMethod) =>
  new Decimal(fee).mul(surgesState(world).get(network?.name ?? '') ?? 1);

/** The fee that each was given for, until a withdrawal has named it. */
const tokensState = worldState(() => new Map<unknown, string>());

/**
 * Tokens are compared by this text, so a surge that changes the fixed fee makes an earlier token
 * fail its test.
 */
const describeFee = (world: World, method: FundingMethod) =>
  `${methodIdOf(method)} ${fixedFeeOf(world, method)}`;

function issueFeeToken(world: World, method: FundingMethod): string {
  const token = newSecret(12);
  tokensState(world).set(token, describeFee(world, method));
  return token;
}

/** It is good for one request, even if that is refused. Gives a test of whether the fee still holds. */
export function spendFeeToken(world: World, token: unknown) {
  const fee = tokensState(world).get(token);
  if (!fee) throw new Refusal('Invalid fee token');
  // Deleted before the fee is compared, so a second use is refused whatever the test says.
  tokensState(world).delete(token);
  return (method: FundingMethod) => fee === describeFee(world, method);
}

/**
 * Takes plain digits with an optional fraction: `5` and `0.50` pass, while `-1`, `.5` and `1e5`
 * are refused. Zero passes, so minimums must be checked elsewhere.
 */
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
  // `toFixed` without an argument keeps every digit and avoids exponents, which `toString` may use
  // for very small or large amounts.
  return { fee: fee.toFixed(), net: net.toFixed(), total: total.toFixed() };
}

export const feeAnswers = [
  answer(getWithdrawalFee, (call) => {
    const { world, query } = call;
    const method = requireMethod(call, 'withdraw', query);
    // Anything but `net` counts as `total`, including a missing value.
    const amountType = query.amount_type === 'net' ? 'net' : 'total';
    return {
      ...feeOf(world, method, requireAmount(query.amount), amountType),
      ...(isTrue(query.fee_token) && { fee_token: issueFeeToken(world, method) }),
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

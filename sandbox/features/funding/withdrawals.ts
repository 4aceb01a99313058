/*
 * Answers a request to withdraw and later settles it. The checks run in a fixed order: a repeated
 * request id, the fee token, the customer's standing, the method, the figures, the destination and
 * last the one-time code. Figures come before the destination, because a payment request and the
 * wallet verification are judged by the net amount. Only then is the money spent, which makes the
 * entry; a timer on the world's clock ends it as successful or failed, unless it is on hold for an
 * approval.
 */
import { METHOD_NAMES, ZWEB_ERROR_TYPE } from '@frontend/funding-sdk/constants';
import { decodeLightningRequest, satsToBtc } from '@frontend/funding-sdk/lightning';
import { createWithdrawal, type WithdrawalRequest } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { answer } from '../../core/answer';
import { later } from '../../core/clock';
import { asRecord } from '../../core/input';
import { Refusal } from '../../core/refusal';
import { isIn as isAccountIn } from '../account/situations';
import type { Entry } from '../portfolio/entries';
import { checkWayOut, spend } from '../portfolio/wayOut';
import { requireSlotCode } from '../security/secondFactors';
import { requireUnlockedSettings } from '../security/settingsLock';
import { isVerified } from '../verification/standing';
import { requireMethod } from './catalogue';
import type { FundingMethod } from './catalogue/method';
import { NETWORKS } from './catalogue/networks';
import { feeOf, requireAmount, spendFeeToken } from './fees';
import { convertedLegs, requireFxRate } from './fxRates';
import { requireDetails } from './latamDeposits';
import { accountMaximumOf, maximumOf } from './limits';
import { requireBank, requireUsableAccount } from './linkedBanks';
import { requireMoneyGramQuote } from './moneyGram';
import { movementsOf } from './movements';
import { savedAddressesOf } from './savedAddresses';
import { type Caller, isIn } from './situations';
import { toFundingStatus } from './statuses';
import { describeAccount, settleEntry, traceOnChain, traceTo } from './traces';
import { needsVerification } from './travelRule';

/** For so long, a cash pickup can be cancelled. */
const COLLECTED_AFTER_MS = 30 * 60_000;

/** Far sooner than in life, so that a demonstration sees the end. */
const durationOf = ({ network, name }: FundingMethod) => {
  if (name === METHOD_NAMES.MONEYGRAM) return COLLECTED_AFTER_MS;
  if (network === NETWORKS.lightning || name === METHOD_NAMES.PLAID_US_WITHDRAWAL_RTP) return 2000;
  // 20 seconds on a network, and two minutes for other ways such as bank transfers.
  return network ? 20_000 : 120_000;
};

/**
 * Gives two views of the same withdrawal: the legs are what leaves the customer's balance, and the
 * leg is what the method pays out, in the method's own asset. They differ where the balance is
 * held in another currency and has to be converted.
 */
function readFigures(caller: Caller, method: FundingMethod, request: WithdrawalRequest) {
  if (method.name === METHOD_NAMES.MONEYGRAM) return requireMoneyGramQuote(caller, method, request);
  const { world } = caller;
  const total = requireAmount(request.amount);
  // With eight decimals, an amount of nine places is refused rather than rounded.
  if (total.decimalPlaces() > method.asset.decimals)
    throw new Refusal('Invalid arguments', { field: 'amount' });
  // The amount entered is the total, so the fee is taken out of it: 0.01002 with a fee of 0.00002
  // gives a net of 0.01.
  const quote = feeOf(world, method, total, 'total');
  const net = new Decimal(quote.net);
  // The minimum is of what the customer enters: on a network the fee comes on top of that.
  if (net.isZero() || (method.network ? net : total).lt(method.minimum))
    throw new Refusal('Amount too small', { field: 'amount' });

  const fee = new Decimal(quote.fee);
  const legs = method.heldIn
    ? convertedLegs(requireFxRate(caller, method, request.meta?.fx_quote_id), total, fee)
    : { type: 'withdrawal' as const, spend: { asset: method.asset, amount: total, fee } };
  return { legs, leg: { asset: method.asset, amount: total, fee } };
}

function requireFigures(caller: Caller, method: FundingMethod, request: WithdrawalRequest) {
  const figures = readFigures(caller, method, request);
  const { legs, leg } = figures;
  const { asset, amount } = legs.spend;
  // Comes before the limits, so an amount that is both uncovered and over a limit is refused for
  // lack of funds.
  checkWayOut(caller, [legs]);
  // The method's limit is compared in the method's asset, the account's in the asset that is
  // spent. Without a limit the comparison gives undefined and passes; an amount equal to the limit
  // passes too.
  if (
    maximumOf(caller, method)?.lt(leg.amount) ||
    accountMaximumOf(caller, 'withdraw', asset)?.lt(amount)
  )
    throw new Refusal('Withdrawal limit exceeded');
  return { ...figures, net: leg.amount.minus(leg.fee) };
}

/**
 * A payment request fixes its own amount, and can be paid once.
 */
function requirePayable(caller: Caller, request: string, net: Decimal) {
  const decoded = decodeLightningRequest(request);
  // The net must match exactly: a request for 1000 satoshis needs a net of 0.00001. One that can't
  // be decoded is refused in the same way.
  if (!decoded || !net.eq(satsToBtc(decoded.num_satoshis)))
    throw new Refusal('Invalid arguments', { field: 'amount' });
  // The expiry is in seconds and the clock in milliseconds. The moment of expiry itself is too
  // late.
  if (decoded.expiry * 1000 <= caller.world.now()) throw new Refusal('Request expired');
  // A failed payment doesn't count, so the same request can be tried again; one still in progress
  // does.
  const isPaid = movementsOf(caller, 'withdraw').some(
    ({ entry }) => entry.status !== 'failed' && entry.funding?.address === request,
  );
  if (isPaid) throw new Refusal('Request already paid');
}

/**
 * Where the money goes, as the entry will keep it.
 */
interface Destination {
  /** A bank account has none. */
  wallet?: string;
  extended?: Entry['extended'];
}

/**
 * Leaves the wallet out, so whoever looks for the entry's address finds this description instead.
 */
const toAccount = (address_description: string): Destination => ({
  extended: { address_description },
});

/**
 * The kinds are tried from the most special to the general one; whatever isn't caught before must
 * name a saved address. Each branch throws if its target can't be used.
 */
function requireDestination(
  caller: Caller,
  method: FundingMethod,
  request: WithdrawalRequest,
  net: Decimal,
): Destination {
  if (method.name === METHOD_NAMES.PLAID_US_WITHDRAWAL_RTP) {
    const account = requireUsableAccount(caller, request.meta ?? {});
    // An account may be usable and still not take instant payments.
    if (!account.rtp_capable) throw new Refusal('Invalid arguments', { field: 'account_id' });
    const bank = requireBank(caller, request.meta?.item_id).institution_name;
    return toAccount(describeAccount(bank, account.account_number));
  }
  if (method.details) {
    // The account is named anew each time, so the lock holds it as it does a new address.
    requireUnlockedSettings(caller);
    requireDetails(method, request.meta);
    // The account itself is what is asked for last.
    const field = Object.keys(method.details).at(-1) ?? '';
    return toAccount(String(asRecord(request.meta)[field]));
  }
  if (method.name === METHOD_NAMES.MONEYGRAM) return {};
  // The request gives the saved address's id. Asset and method must match as well, so an address
  // saved for one network can't be used on another.
  const saved = savedAddressesOf(caller).find(
    (each) =>
      each.id === request.address &&
      each.asset === method.asset.asset &&
      each.method === method.name,
  );
  if (!saved) throw new Refusal('Unknown withdrawal address', { field: 'address' });
  // Only an explicit false is refused; an address without the mark passes.
  if (saved.verified === false) throw new Refusal('Address not approved');
  const { address, iban, account, email } = saved.info;
  // Without a network or a chain address, the money goes to an account: an email describes it
  // best, then an IBAN, then an account number.
  if (!method.network || !address)
    return toAccount(email ?? describeAccount(saved.id, iban ?? account));
  // Payment requests skip the wallet verification, as the two checks exclude each other.
  if (method.network === NETWORKS.lightning) requirePayable(caller, address, net);
  else if (needsVerification(caller, address, method.asset, net))
    throw new Refusal(ZWEB_ERROR_TYPE.ADDRESS_VERIFICATION_NEEDED);
  return { wallet: address, extended: traceTo(method, saved.info) };
}

/**
 * The situation is read when the time is up, not when the withdrawal starts, so switching it in
 * between changes the end.
 */
const settleLater = (caller: Caller, method: FundingMethod, entry: Entry) =>
  later(caller.world, durationOf(method), () =>
    isIn(caller, 'failingWithdrawals')
      ? settleEntry(caller, entry.id, { status: 'failed', reason: 'returned' })
      : settleEntry(
          caller,
          entry.id,
          { status: 'successful' },
          traceOnChain(method, entry, `${entry.id} ${entry.time}`),
        ),
  );

export const withdrawalAnswers = [
  answer(createWithdrawal, (call) => {
    const { world, body } = call;
    const requestId = body.request_id;
    // Without a request id nothing matches, and each call is a new withdrawal.
    const earlier = movementsOf(call, 'withdraw').find(
      ({ entry }) => requestId && entry.funding?.requestId === requestId,
    );
    if (earlier) return toFundingStatus('withdraw', earlier);
    // Spent before any other check, so a request that is refused later has still used its token.
    // It can be judged only once the method is known, which is why a function is kept. Without a
    // token, any fee is accepted.
    const isFeeOf = body.fee_token ? spendFeeToken(world, body.fee_token) : () => true;

    if (!isVerified(call)) throw new Refusal('Verification required', { status: 403 });
    const method = requireMethod(call, 'withdraw', body);
    // Only withdrawals over a network are stopped.
    if (method.network && isAccountIn(call, 'scamVictim')) {
      throw new Refusal('Account restricted', { status: 403 });
    }
    if (!isFeeOf(method)) throw new Refusal('Fee changed');
    const { legs, leg, net } = requireFigures(call, method, body);
    const { wallet, extended } = requireDestination(call, method, body, net);
    // Last, since a code is good for one request.
    requireSlotCode(call, 'funds', body);

    // An entry on hold gets no timer and stays in progress.
    const needsApproval = isIn(call, 'organizationMember');
    // The money leaves here. The request id stored with the funding is what a repeated call is
    // recognised by.
    const [entry] = spend(call, {
      ...legs,
      status: 'in_progress',
      state: needsApproval ? 'on_hold' : undefined,
      funding: { method: method.name, address: wallet, requestId },
      extended,
    });
    if (!needsApproval) settleLater(call, method, entry);
    return toFundingStatus('withdraw', { entry, leg, method });
  }),
];

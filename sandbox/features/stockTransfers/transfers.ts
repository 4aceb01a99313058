/*
 * Takes requests to bring shares over from another broker, and tells how they stand. A new request
 * is checked, written to the ledger as one pending entry for each asset, and stored with the ids
 * of those entries. It ends by the clock or by the control, which both go through the same
 * function, so that status, ledger and notification change together. List, timer and answers share
 * one object, so a new status shows at the next reading.
 */
import {
  getStockTransfer,
  requestStockTransfer,
  type StockTransfer,
  type StockTransferRequest,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { answer, type CustomerCall } from '../../core/answer';
import { later } from '../../core/clock';
import { invalid, Refusal } from '../../core/refusal';
import { type World, worldState } from '../../core/world';
import { isEquity } from '../../seeds/assets';
import { type Customer, requireCustomer } from '../../seeds/customers';
import { hasStockAccount } from '../market/equities';
import { requireAsset } from '../market/prices';
import { addNotification } from '../notifications/store';
import { addEntry, endEntry, entriesOf } from '../portfolio/ledger';

const REVIEW_MS = 5 * 86_400_000;

/** What a customer has at the other broker, of which only a whole account tells. */
const WHOLE_ACCOUNT = [
  { symbol: 'HTWF', shares: '12' },
  { symbol: 'VTLS', shares: '6' },
];

/**
 * The added fields tie a request to its owner and to the ledger entries that must end with it.
 */
interface Transfer extends StockTransfer {
  accountId: string;
  entryIds: string[];
}

const transfersState = worldState((): Transfer[] => []);

/**
 * Asks the ledger, not the list of transfers, so one entry still in progress is enough to hold
 * back a new request.
 */
const isRunning = (world: World, customer: Customer) =>
  entriesOf(world, customer).some(
    ({ type, status }) => type === 'equity_acats' && status === 'in_progress',
  );

/**
 * Throws before anything is written, so a refused request leaves no entries behind. A request that
 * names no assets means the whole account.
 */
function checkRequest(body: StockTransferRequest) {
  if (!/^\d{4}$/.test(body.broker_number)) throw invalid('broker_number');
  if (!/^[A-Za-z\d-]{3,20}$/.test(body.account_number)) throw invalid('account_number');
  if (!/^[A-Za-z\d ]+$/.test(body.customer_full_name)) throw invalid('customer_full_name');
  return (body.assets ?? WHOLE_ACCOUNT).map(({ symbol, shares }) => {
    const asset = requireAsset(symbol);
    if (!isEquity(asset)) throw invalid('assets');
    // Whole shares from 1 to 999999999, without leading zeros: 12 passes, while 0, 012 and 1.5
    // don't.
    if (!/^[1-9]\d{0,8}$/.test(shares)) throw invalid('shares');
    return { asset, amount: new Decimal(shares) };
  });
}

const OUTCOMES = {
  settled: {
    entry: { status: 'successful', state: 'settled' },
    title: 'Your stocks have arrived',
    body: 'The transfer from your other broker is complete.',
  },
  rejected: {
    entry: { status: 'failed', state: 'failed' },
    title: 'Your stock transfer was rejected',
    body: 'Your other broker didn’t find that account. Please check the details and try again.',
  },
} as const;

type Outcome = keyof typeof OUTCOMES;

function end(world: World, customer: Customer, transfer: Transfer, outcome: Outcome): void {
  // The timer and the control can both reach the same transfer. Whichever comes second finds the
  // status changed and does nothing, so the customer is notified once.
  if (transfer.status !== 'in_progress') return;
  transfer.status = outcome;
  const { entry, title, body } = OUTCOMES[outcome];
  for (const id of transfer.entryIds) endEntry(world, customer, id, entry);
  const data = { deeplink: 'vorlan://portfolio' };
  addNotification(world, customer.email, { scope: 'funding-deposit-credited', title, body, data });
}

function request({ world, customer, body }: CustomerCall<StockTransferRequest>): StockTransfer {
  const arriving = checkRequest(body);
  // Comes after the checks, so a malformed request is told which field is wrong even while another
  // transfer is running.
  if (isRunning(world, customer)) throw new Refusal('Transfer in progress');
  const { broker_name, broker_number, account_number, customer_full_name } = body;
  // The ids are kept because ending the transfer must close these very entries.
  const entryIds = arriving.map(
    (receive) =>
      addEntry(world, customer, {
        type: 'equity_acats',
        status: 'in_progress',
        state: 'pending',
        receive,
        core: {
          broker_name,
          broker_number,
          account_number,
          customer_full_name,
          transfer_type: body.assets ? { partial: { asset_count: arriving.length } } : 'full',
        },
      }).id,
  );
  const transfer: Transfer = {
    request_id: body.request_id,
    status: 'in_progress',
    accountId: customer.accountId,
    entryIds,
  };
  transfersState(world).push(transfer);
  // Still falls due after an early end, when the status check in end makes it do nothing.
  later(world, REVIEW_MS, () => end(world, customer, transfer, 'settled'));
  return transfer;
}

/**
 * The account is compared too, so two customers can use the same request_id without seeing each
 * other's transfer.
 */
const findTransfer = ({ world, customer }: CustomerCall, id: string | undefined) =>
  transfersState(world).find(
    ({ accountId, request_id }) => accountId === customer.accountId && request_id === id,
  );

export const transferAnswers = [
  answer(requestStockTransfer, (call) => {
    if (!hasStockAccount(call)) throw new Refusal('No stock account', { status: 403 });
    if (!call.body.request_id) throw invalid('request_id');
    // A repeated request_id gets the stored transfer back in its present status, and its body
    // isn't looked at. This comes before the check for a running transfer, which would otherwise
    // refuse a mere repeat. Another attempt after a rejection needs a new id.
    return findTransfer(call, call.body.request_id) ?? request(call);
  }),
  answer(getStockTransfer, (call) => {
    const transfer = findTransfer(call, call.path.requestId);
    if (!transfer) throw new Refusal('Unknown transfer', { status: 404 });
    return transfer;
  }),
];

/** Ends the transfers that are under review, which otherwise takes five days. */
export function endStockTransfers(
  world: World,
  { email, outcome = 'settled' }: { email: string; outcome?: Outcome },
) {
  const customer = requireCustomer(world, email);
  for (const transfer of transfersState(world)) {
    // Transfers that have already ended are passed over by end, whatever the outcome asked for.
    if (transfer.accountId === customer.accountId) end(world, customer, transfer, outcome);
  }
}

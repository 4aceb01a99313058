import type {
  FuturesLogEntry,
  FuturesOpenTrigger,
  FuturesOrderStatus,
} from '@frontend/futures-handlers';
import { Decimal } from 'decimal.js';
import { Refusal } from '../../core/refusal';
import { type World, worldState } from '../../core/world';
import { requireAsset } from '../market/prices';
import { addEntry } from '../portfolio/ledger';
import { mostToSpend, spend } from '../portfolio/wayOut';
import { seedAccount } from './seeds';
import { isIn } from './situations';
import type { Trader } from './venue';

export interface Position {
  symbol: string;
  side: 'buy' | 'sell';
  /** In units of the base. */
  size: Decimal;
  entryPrice: Decimal;
  leverage: number;
  /** In US dollars, without the fee of opening it. */
  margin: Decimal;
  openedAt: number;
  /** When its funding was last settled; until then, another position stood in its place. */
  fundedAt: number;
  closedAt?: number;
}

interface WalletChange
  extends Omit<FuturesLogEntry, 'id' | 'date' | 'asset' | 'change' | 'newBalance'> {
  change: Decimal;
}

type LoggedChange = WalletChange & { time: number };

/** What a customer has at the futures venue: dollars, and positions that hold a part of them. */
export interface FuturesAccount {
  isOpen: boolean;
  signedDocuments: Set<string>;
  pnlCurrencies: Record<string, string>;
  /** Every change of its dollars, oldest first; they are nothing but its sum. */
  log: LoggedChange[];
  /** Also those that have ended, each with what it had by then. */
  positions: Position[];
  triggers: FuturesOpenTrigger[];
  orders: Map<string, FuturesOrderStatus>;
}

const accountsState = worldState(() => new Map<string, FuturesAccount>());

export const accountIdsWithFutures = (world: World) => [...accountsState(world).keys()];

export function accountOf({ world, customer }: Trader): FuturesAccount {
  const accounts = accountsState(world);
  const account = accounts.get(customer.accountId) ?? {
    isOpen: false,
    signedDocuments: new Set<string>(),
    pnlCurrencies: {},
    log: [],
    positions: [],
    triggers: [],
    orders: new Map(),
    ...seedAccount({ world, customer }),
  };
  accounts.set(customer.accountId, account);
  return account;
}

export const sum = (values: readonly Decimal[]) => Decimal.sum(0, ...values);

export const openPositionsOf = (account: FuturesAccount) =>
  account.positions.filter(({ closedAt }) => closedAt === undefined);

/** Whether the customer is no longer offered what they have traded. */
export const hasLeft = (trader: Trader, symbol: string) =>
  isIn(trader, 'futuresContractsLeft') &&
  accountOf(trader).positions.some((position) => position.symbol === symbol);

export const cashOf = ({ log }: FuturesAccount, time = Number.POSITIVE_INFINITY) =>
  sum(log.filter((entry) => entry.time <= time).map(({ change }) => change));

/** What no position holds. */
export const idleCashOf = (account: FuturesAccount) =>
  cashOf(account).minus(sum(openPositionsOf(account).map(({ margin }) => margin)));

export function changeCash(trader: Trader, change: WalletChange): void {
  accountOf(trader).log.push({ ...change, time: trader.world.now() });
}

const TRANSFER = 'cross-exchange transfer';
const TRANSFER_TYPE = 'futures_transfer';

/** Takes the margin of an order out of the customer's own dollars, and what is idle after that. */
export function fundMargin(trader: Trader, margin: Decimal): void {
  const asset = requireAsset('USD');
  const free = mostToSpend(trader, asset, TRANSFER_TYPE).toDecimalPlaces(2, Decimal.ROUND_DOWN);
  const missing = margin.minus(idleCashOf(accountOf(trader)));
  const amount = Decimal.max(missing, Decimal.min(margin, free));
  if (amount.isZero()) return;
  spend(trader, { type: TRANSFER_TYPE, status: 'successful', spend: { asset, amount } });
  changeCash(trader, { info: TRANSFER, change: amount });
}

export function returnCash(trader: Trader, amount: Decimal): void {
  if (!amount.gt(0)) throw new Refusal('Invalid amount');
  if (amount.gt(idleCashOf(accountOf(trader)))) throw new Refusal('Insufficient funds');
  changeCash(trader, { info: TRANSFER, change: amount.neg() });
  addEntry(trader.world, trader.customer, {
    type: TRANSFER_TYPE,
    status: 'successful',
    receive: { asset: requireAsset('USD'), amount },
  });
}

/** Newest first, each with the balance that it led to. */
export function readLog({ log }: FuturesAccount): FuturesLogEntry[] {
  let balance = new Decimal(0);
  return log
    .map(({ change, time, ...details }, index) => {
      balance = balance.plus(change);
      return {
        ...details,
        id: String(index + 1),
        date: new Date(time).toISOString(),
        asset: 'USD',
        change: change.toNumber(),
        newBalance: balance.toNumber(),
      };
    })
    .reverse();
}

import type {
  FundingMethodField,
  FundingMethodInformation,
  FundingMethodV0,
  FundingSortWeight,
} from '@frontend/zweb-internal-handlers';
import type { Decimal } from 'decimal.js';
import type { CustomerCall } from '../../../core/answer';
import type { Asset } from '../../../seeds/assets';
import type { Caller } from '../situations';
import type { TransferEnd } from '../traces';
import type { Network } from './networks';

export type Direction = 'deposit' | 'withdraw';

type Payload = Record<string, unknown>;

export interface DepositOrder {
  method: FundingMethod;
  amount: Decimal;
  payload: Payload;
  isPending: () => boolean;
  /** The customer has approved it, so that it is on its way. */
  begin: () => void;
  /** Ends a deposit that was left in progress. Only the first call counts. */
  settle: (end: TransferEnd) => void;
}

/** Who collects a deposit that the app asks for. Each step refuses by throwing. */
export interface Provider {
  initialize?: (call: CustomerCall, payload: Payload) => Record<string, string>;
  link?: (call: CustomerCall, payload: Payload) => Record<string, string>;
  unlink?: (call: CustomerCall, payload: Payload) => void;
  /** After the bounds and the second factor have been checked. */
  deposit: (
    call: CustomerCall,
    order: DepositOrder,
  ) => { status: 'successful' | 'in_progress'; url?: string; account?: string };
  update?: (call: CustomerCall, payload: Payload) => void;
}

/** One way of one asset into or out of an account. Amounts are in the asset. */
export interface FundingMethod {
  direction: Direction;
  asset: Asset;
  name: string;
  /** What the money is converted from or into on its way, the usual currency first. */
  heldIn?: readonly Asset[];
  network?: Network;
  minimum: string;
  maximum?: string;
  fee?: string;
  /** In percent, on top of `fee`. */
  feePercentage?: string;
  /** The method's own limits, by the period's length in hours. */
  rolling?: Record<number, string>;
  /** For so long the value of a deposit may not leave the account. */
  holdDays?: number;
  sortWeight?: FundingSortWeight;
  needsActivation?: boolean;
  /** What each request says of the customer and of the account, in place of a saved address. */
  details?: Record<string, (text?: string) => boolean>;
  provider?: Provider;
  /** What a withdrawal address consists of. */
  fields?: FundingMethodField[];
  /** Everybody, where it is missing. */
  isOfferedTo?: (caller: Caller) => boolean;
  /** Bank details or linked accounts. The addresses of a network are added by themselves. */
  information?: (
    caller: Caller & Partial<Pick<CustomerCall, 'request'>>,
  ) => FundingMethodInformation[];
  /** Whatever else the method's record says, in the older API. */
  record?: (caller: Caller) => Partial<FundingMethodV0>;
}

export const methodIdOf = ({ direction, asset, name }: FundingMethod) =>
  `${direction}-${asset.asset}-${name}`
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/-$/, '');

import { shape, type TypeOf } from '@frontend/zweb-internal-handlers';

const { boolean, completeList, list, number, oneOf, optional, ordered } = shape;
const { record, refined, series, table, text } = shape;

const instrument = record({
  /** Such as "PF_XBTUSD". */
  symbol: text,
  /** By the name that the app uses: "BTC". */
  base: text,
  type: oneOf<string>(),
  /** True where the customer may not trade it. */
  restricted: optional(boolean, 'none'),
  tickSize: optional(number),
  marginLevels: optional(
    list(
      record({
        /** The share of a position that is held as its margin: 1 divided by the leverage. */
        initialMargin: number,
        maintenanceMargin: optional(number),
        /** The largest position of that leverage, in US dollars. */
        numNonContractUnits: optional(number),
      }),
    ),
  ),
  feeScheduleUid: optional(text),
});
export type FuturesInstrument = TypeOf<typeof instrument>;
export const instruments = record({ instruments: list(instrument) });

export const tickers = record({
  tickers: list(
    record({
      symbol: text,
      last: number,
      markPrice: optional(number),
      /** In units of the base, over 24 hours. */
      volume: optional(number),
      openInterest: optional(number),
      /** In per cent, like the change over 24 hours. */
      fundingRate: optional(number),
      change: optional(number),
      /** True while the market takes no order that would trade at once. */
      postOnly: optional(boolean, 'none'),
    }),
  ),
});

const level = refined(ordered(completeList(number)), ({ length }) => length >= 2) as shape.Shape<
  [price: number, quantity: number]
>;
/** The best price of each side comes first. */
export const orderBook = record({
  asks: optional(ordered(list(level))),
  bids: optional(ordered(list(level))),
});
export type FuturesOrderBook = TypeOf<typeof orderBook>;

const flexAccount = record({
  /** All that the account is worth: its cash, and the profit or loss of its positions. */
  portfolioValue: number,
  availableMargin: optional(number),
  /** What the open positions hold. */
  initialMargin: optional(number),
  pnl: optional(number),
  unrealizedFunding: optional(number),
});
export type FuturesFlexAccount = TypeOf<typeof flexAccount>;

export const balances = record({
  accounts: optional(
    table(record({ balance: optional(number), availableMargin: optional(number) })),
  ),
  assets: optional(
    list(record({ asset: text, balance: optional(number), value: optional(number) })),
  ),
  /** Missing where there is none. */
  flexAccount: optional(flexAccount, 'none'),
});
export type FuturesBalancesAnswer = TypeOf<typeof balances>;

const openPosition = record({
  /** The symbol of its contract. */
  instrument: text,
  type: oneOf<'buy' | 'sell'>(),
  /** In units of the base. */
  size: number,
  entryPrice: number,
  markPrice: optional(number),
  liquidationPrice: optional(number),
  /** Missing where the position draws on the whole account. */
  maxFixedLeverage: optional(number, 'none'),
  /** In US dollars, like the two below: what it holds, its opening fee taken off. */
  margin: number,
  pnl: optional(number),
  unrealizedFunding: optional(number),
  openedAt: optional(text),
});
export type FuturesOpenPosition = TypeOf<typeof openPosition>;
/** Without a list, there are none. */
export const openPositions = record({ openPositions: optional(list(openPosition), 'none') });

const openTrigger = record({
  uid: optional(text),
  symbol: text,
  /** Of the mark price. */
  triggerSide: oneOf<'above' | 'below'>(),
  stopPrice: number,
  orderType: optional(oneOf<'stop' | 'take_profit'>()),
});
export type FuturesOpenTrigger = TypeOf<typeof openTrigger>;
export const openOrders = record({ openTriggers: list(openTrigger) });

const feeSchedule = record({
  uid: text,
  /**
   * Fees in per cent of the position, for customers who trade this much in US dollars. Without one
   * of them, a customer would be told another's fee.
   */
  tiers: completeList(
    record({ usdVolume: number, takerFee: optional(number), makerFee: optional(number) }),
  ),
});
export type FuturesFeeSchedule = TypeOf<typeof feeSchedule>;
export const feeSchedules = record({ feeSchedules: list(feeSchedule) });
export const feeScheduleVolumes = record({ volumesByFeeSchedule: table(number) });

export const candles = record({
  candles: series(
    record({
      /** In milliseconds since 1970. */
      time: number,
      open: number,
      high: number,
      low: number,
      close: number,
      volume: optional(number),
    }),
  ),
});
export type FuturesCandle = TypeOf<typeof candles>['candles'][number];

const orderStatus = record({
  status: oneOf<'filled' | 'placed' | 'cancelled' | 'rejected' | 'unknown'>(),
  cliOrdId: optional(text),
  orderId: optional(text),
  /** Of what has been filled, in US dollars; the fee is already off the position's margin. */
  price: optional(number),
  size: optional(number),
  fee: optional(number),
  pnl: optional(number),
  /** What the order has set free in the futures account. */
  released: optional(number),
});
export type FuturesOrderStatus = TypeOf<typeof orderStatus>;
export const sentOrder = record({ sendStatus: orderStatus });
export const orderStatuses = record({ orders: list(orderStatus) });

const logEntry = record({
  id: optional(text),
  date: text,
  /** "futures trade", "funding rate change", "cross-exchange transfer", "futures liquidation". */
  info: oneOf<string>(),
  /** Missing where the entry is about the account's money. */
  contract: optional(text, 'none'),
  asset: optional(text),
  change: number,
  newBalance: optional(number),
  /** Of a trade: the position before and after it in units of the base, below zero for a short one. */
  old_balance: optional(number, 'none'),
  new_balance: optional(number, 'none'),
  fee: optional(number, 'free'),
  realizedPnl: optional(number),
  realizedFunding: optional(number),
  tradePrice: optional(number),
});
export type FuturesLogEntry = TypeOf<typeof logEntry>;
export const accountLog = record({ logs: list(logEntry) });

export const accountDetails = record({
  isConsumer: boolean,
  isEligible: optional(boolean),
  hasAcceptedTerms: optional(boolean),
  /** The account is with the venue that raises the leverage of European customers. */
  isZTQ: optional(boolean),
  /** The customer may close positions and open none. */
  isRestricted: optional(boolean, 'none'),
  accountType: optional(text),
});
export type FuturesAccountDetails = TypeOf<typeof accountDetails>;

export const documents = record({
  documents: optional(list(record({ name: text, isSigned: boolean }))),
});

export const session = record({ token: text, expires: optional(text) });
export const activityStats = record({ tradeCount: number });
export const unifiedBalance = record({ enabled: optional(boolean) });

/** A market order, or a trigger that takes the place of the position's one of the same type. */
export interface FuturesOrder {
  cliOrdId?: string;
  symbol: string;
  side: 'buy' | 'sell';
  orderType: string;
  reduceOnly?: boolean;
  /** In units of the base; the whole position where it is missing. */
  size?: number;
  /** Of a trigger. Null takes the standing take-profit away. */
  stopPrice?: number | null;
  triggerSignal?: string;
}

export interface FuturesOrderGroupBody {
  parentOrder: {
    cliOrdId: string;
    side: 'buy' | 'sell';
    leverage: number;
    /** In US dollars, taken from the customer's own balance. */
    margin: number | string;
    symbol: string;
  };
  members: readonly {
    side: 'buy' | 'sell';
    stopPrice: number;
    symbol: string;
    orderType: string;
    triggerSignal?: string;
    reduceOnly?: boolean;
  }[];
}

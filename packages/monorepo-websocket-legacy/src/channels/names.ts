/**
 * Lists channel names per protocol, the protocols themselves and order directions. The channel
 * enums carry strings.
 */
export enum SpotV2Channel {
  book = 'book',
  instrument = 'instrument',
  ohlc = 'ohlc',
  status = 'status',
  ticker = 'ticker',
  trade = 'trade',
  vwap = 'vwap',
  profile = 'profile',
  balances = 'balances',
  executions = 'executions',
  portfolioSummary = 'portfolio_summary',
  portfolioDetail = 'portfolio_detail',
}

/**
 * Three kinds of name end in '_snapshot' or not: removeMessagesBeforeSnapshot tells a snapshot
 * feed by that ending, so it must stay.
 */
export enum FuturesV1Channel {
  bookUi = 'book_ui',
  bookUiFull = 'book_ui_full',
  candles = 'candles',
  ticker = 'ticker',
  trade = 'trade',
  tradeSnapshot = 'trade_snapshot',
  optionSummary = 'option_summary',
  optionMarketOverview = 'option_market_overview',
  balances = 'balances',
  derivativesBalances = 'derivatives_balances',
  balancesSnapshot = 'balances_snapshot',
  derivativesBalancesSnapshot = 'derivatives_balances_snapshot',
  fills = 'fills',
  fillsSnapshot = 'fills_snapshot',
  notificationsAuth = 'notifications_auth',
  openOrders = 'open_orders',
  openOrdersSnapshot = 'open_orders_snapshot',
  openPositions = 'open_positions',
}

/**
 * Numbered by position: buy is 0 and therefore falsy, sell is 1.
 */
export enum FuturesOrderDirection {
  buy,
  sell,
}

export enum FuturesHealthChannel {
  status = 'status',
}

export enum EventsV1Channel {
  data = 'data',
}

/** The protocols that sockets with several channels speak. */
export enum WSNamespace {
  /**
   * The first member is 0, so test for undefined, not for truth. Inserting or moving a member
   * changes the numbers after it.
   */
  SpotV2,
  FuturesV1,
  FuturesHealth,
  SpotPortfolio,
  EventsV1,
  DevExpertsV1,
}

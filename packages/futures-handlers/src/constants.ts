/** Names under which installed apps hold their futures state, so they stay as they are. */
export const FUTURES_PERSISTENCE_KEYS = {
  DOCUMENTS: 'futures-documents',
  HAS_ACCOUNT: 'futures-has-account',
  PROFILE: 'futures-profile',
  IS_CONSUMER_USER: 'balances-settings',
  TICKERS: 'futures-tickers',
  INSTRUMENTS: 'futures-instruments',
  FEATURE_FLAG_CACHE: 'futures-flag-cache',
  FUTURES_TRADING_ENABLED_CACHE: 'futures_trading_enabled_cache',
  HAS_TRADED_FUTURES: 'has_traded_futures',
} as const;

export const FuturesContractType = {
  FuturesInverse: 'futures_inverse',
  FuturesVanilla: 'futures_vanilla',
  /** The only type that the app trades. */
  FlexibleFutures: 'flexible_futures',
} as const;
export type FuturesContractType = (typeof FuturesContractType)[keyof typeof FuturesContractType];

export const InstrumentType = {
  Spot: 'spot',
  Futures: 'futures',
  FcmFutures: 'fcmFutures',
  OTC: 'otc',
  Options: 'options',
  Equities: 'equities',
} as const;
export type InstrumentType = (typeof InstrumentType)[keyof typeof InstrumentType];

export const OptionType = { Put: 'put', Call: 'call' } as const;
export type OptionType = (typeof OptionType)[keyof typeof OptionType];

export const FuturesOrderEventType = {
  CANCEL: 'CANCEL',
  EDIT: 'EDIT',
  EXECUTION: 'EXECUTION',
  PENDING: 'PENDING',
  ATTACHED: 'ATTACHED',
} as const;
export type FuturesOrderEventType =
  (typeof FuturesOrderEventType)[keyof typeof FuturesOrderEventType];

export const FuturesDocumentName = {
  Tolbrook: 'ztq_terms_and_conditions',
  DR: 'drevant_fiduciaries_terms_of_service',
} as const;
export type FuturesDocumentName = (typeof FuturesDocumentName)[keyof typeof FuturesDocumentName];

export const UKRetailPopupInvestorType = {
  RETAIL: 'RETAIL',
  PROFESSIONAL: 'PROFESSIONAL',
} as const;
export type UKRetailPopupInvestorType =
  (typeof UKRetailPopupInvestorType)[keyof typeof UKRetailPopupInvestorType];

export const AccountType = { Individual: 'individual', Corporate: 'corporate' } as const;
export type AccountType = (typeof AccountType)[keyof typeof AccountType];

export const RefereeStatus = {
  Pending: 'PENDING',
  Active: 'ACTIVE',
  InActive: 'INACTIVE',
} as const;
export type RefereeStatus = (typeof RefereeStatus)[keyof typeof RefereeStatus];

export const TransferPreference = {
  MultiCollateral: 'MULTI_COLLATERAL',
  SingleCollateral: 'SINGLE_COLLATERAL',
  Holding: 'HOLDING',
} as const;
export type TransferPreference = (typeof TransferPreference)[keyof typeof TransferPreference];

export const FuturesOrderType = {
  limit: 'limit',
  stopLoss: 'stop',
  takeProfit: 'take_profit',
  market: 'market',
  trailingStop: 'trailing_stop',
  trailingStopLimit: 'trailing_stop_limit',
  post: 'post',
  immediateOrCancel: 'io-c',
} as const;
export type FuturesOrderType = (typeof FuturesOrderType)[keyof typeof FuturesOrderType];

export const FuturesFillType = {
  maker: 'maker',
  taker: 'taker',
  liquidation: 'liquidation',
  assignor: 'assignor',
  unwindBankrupt: 'unwindBankrupt',
  unwindCounterparty: 'unwindCounterparty',
  takerAfterEdit: 'takerAfterEdit',
} as const;
export type FuturesFillType = (typeof FuturesFillType)[keyof typeof FuturesFillType];

export const FuturesOptionType = { Put: 'put', Call: 'call' } as const;
export type FuturesOptionType = (typeof FuturesOptionType)[keyof typeof FuturesOptionType];

export const DEFAULT_LD_PROJECT_NAME = 'funding-sdk';
export const REQUEST_X_HEADER_INITIATOR_VALUE = '@frontend/funding-sdk';
export const preferred_asset_name = 'new';
export const LAST_SUCCESSFUL_DEPOSIT_AMOUNT_STORAGE_KEY = 'lastSuccessfulDepositAmount';

/** The assets and countries that have rules of their own. */
export const ASSETS = {
  BTC: 'BTC',
  XLM: 'XLM',
  USD: 'USD',
  EUR: 'EUR',
  GBP: 'GBP',
  CAD: 'CAD',
} as const;
export const COUNTRIES = { US: 'US', CA: 'CA' } as const;

export const ETANA_GOTO_BASE_URL = 'https://custody.etana.example/';

/** The names by which the status page knows the networks that the backend calls otherwise. */
export const NETWORK_NAMES_BY_IDS: Readonly<Record<string, string>> = {
  arbitrum: 'Arbitrum One',
  'avalanche-c': 'Avalanche C-Chain',
  ethereum: 'Ethereum',
  polygon: 'Polygon',
  tron: 'Tron',
};

/** The backend's error types that the SDK tells apart. */
export const ZWEB_ERROR_TYPE = {
  ADDRESS_VERIFICATION_NEEDED: 'Address verification needed',
  NO_DATA: 'No data',
  NO_FUNDING_METHOD: 'No funding method',
} as const;

/** Thrown as the bare text when the customer closes a provider's window: no failure to report. */
export const ERROR_THIRD_PARTY_FLOW_CLOSED_BY_USER = 'USER_EXIT_FLOW';

export const ENTITY_NAMES = {
  CORVANE_VENTURES: 'Corvane Ventures, Inc.',
  CORVANE_INTERACTIVE: 'Corvane Interactive, Inc.',
} as const;

/** Stands for balances where the card area is shown without an account. */
export const MOCK_CARD_BALANCE = 1250;

/**
 * Sample rows in a fixed order, with names as plain text and not as translation keys. The balances
 * are independent of MOCK_CARD_BALANCE: USD alone, at 5420.5, is more than its 1250. The array
 * isn't readonly, so sorting it in place would change the order for each importer; copy it first.
 */
export const MOCK_TRANSFER_ASSETS = [
  { ticker: 'USD', name: 'US Dollar', balance: 5420.5 },
  { ticker: 'EUR', name: 'Euro', balance: 2100 },
  { ticker: 'GBP', name: 'British Pound', balance: 1850 },
  { ticker: 'CHF', name: 'Swiss Franc', balance: 975 },
  { ticker: 'CAD', name: 'Canadian Dollar', balance: 3200 },
  { ticker: 'BTC', name: 'Bitcoin', balance: 28500 },
  { ticker: 'ETH', name: 'Ethereum', balance: 8500 },
  { ticker: 'SOL', name: 'Solana', balance: 3800 },
  { ticker: 'USDT', name: 'Tether', balance: 1500 },
  { ticker: 'USDC', name: 'USD Coin', balance: 800 },
  { ticker: 'DOT', name: 'Polkadot', balance: 950 },
  { ticker: 'ADA', name: 'Cardano', balance: 4200 },
  { ticker: 'AVAX', name: 'Avalanche', balance: 1750 },
  { ticker: 'LINK', name: 'Chainlink', balance: 620 },
  { ticker: 'MATIC', name: 'Polygon', balance: 3100 },
  { ticker: 'ATOM', name: 'Cosmos', balance: 1280 },
  { ticker: 'XRP', name: 'Ripple', balance: 5600 },
  { ticker: 'DOGE', name: 'Dogecoin', balance: 420.69 },
];

/**
 * Groups crypto assets into themed categories, each with its texts, a gradient and the symbols
 * that belong to it.
 */
interface Category {
  category: string;
  name: string;
  description: string;
  gradient: string;
  /**
   * The lists may overlap: DOT and AVAX are both in base-networks and connected-chains, and LINK
   * is in open-finance and connected-chains. Code that needs one category for an asset can't take
   * it from here without a choice.
   */
  assets: readonly string[];
}

export const cryptoCategories: readonly Category[] = [
  {
    category: 'base-networks',
    name: 'Base networks',
    description: 'The chains that others build on',
    gradient: 'A',
    assets: ['BTC', 'ETH', 'SOL', 'ADA', 'AVAX', 'NEAR', 'DOT', 'ALGO'],
  },
  {
    category: 'payments',
    name: 'Payments',
    description: 'Made to move money quickly',
    gradient: 'C',
    assets: ['XRP', 'LTC', 'BCH', 'XLM', 'DOGE', 'TRX'],
  },
  {
    category: 'open-finance',
    name: 'Open finance',
    description: 'Lending and trading without a bank',
    gradient: 'D',
    assets: ['UNI', 'AAVE', 'LINK'],
  },
  {
    category: 'digital-dollars',
    name: 'Digital dollars',
    description: 'Coins that follow a currency',
    gradient: 'B',
    assets: ['USDC', 'USDT', 'USDG', 'EURC'],
  },
  {
    category: 'connected-chains',
    name: 'Connected chains',
    description: 'Bridges between networks, and data for them',
    gradient: 'H',
    assets: ['DOT', 'ATOM', 'LINK', 'AVAX'],
  },
];

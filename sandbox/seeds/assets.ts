import { Decimal } from 'decimal.js';
import { MORE_COINS, MORE_SHARES } from './realSize';

export interface Asset {
  asset: string;
  name: string;
  assetClass: 'currency' | 'equity' | 'tokenized_asset' | 'onchain_asset';
  subclass: 'crypto' | 'stable_coin' | 'fiat' | 'stock' | 'etf';
  /** In US dollars as the world starts, with the decimals that the price always has. */
  price: string;
  /** Of amounts. */
  decimals: number;
  displayDecimals: number;
  /** Typical size of a day's move, as a fraction. */
  volatility: number;
  /** Yearly drift of the logarithm of the price. */
  growth: number;
  /** Units in existence; times the price, the market's size. */
  supply: number;
  color: string;
  /** Missing where the asset trades; otherwise what instant trade says of it. */
  tradeStatus?: 'soon' | 'temporarily-disabled';
  /** Money that may not pay for it. */
  disabledAgainst?: readonly string[];
  /** Of a stock that is not traded in fractions. */
  inWholeShares?: boolean;
  /** Of a tokenized stock or the euro's coin: the one whose price and market it follows. */
  underlying?: Asset;
}

type Numbers = [price: string, supply: number, color: string];

const crypto = (
  asset: string,
  name: string,
  [price, supply, color]: Numbers,
  details: Partial<Asset> = {},
): Asset => ({
  asset,
  name,
  assetClass: 'currency',
  subclass: 'crypto',
  price,
  decimals: 8,
  displayDecimals: 5,
  volatility: 0.04,
  growth: 0.15,
  supply,
  color,
  ...details,
});

const stablecoin = (asset: string, name: string, numbers: Numbers): Asset =>
  crypto(asset, name, numbers, {
    subclass: 'stable_coin',
    decimals: 6,
    displayDecimals: 2,
    volatility: 0.00005,
    growth: 0,
  });

const fiat = (asset: string, name: string, price: string, decimals = 2): Asset =>
  crypto(asset, name, [price, 0, '#5B6B8C'], {
    subclass: 'fiat',
    decimals,
    displayDecimals: decimals,
    volatility: asset === 'USD' ? 0 : 0.004,
    growth: 0,
  });

const equity = (
  asset: string,
  name: string,
  [price, supply, color]: Numbers,
  details: Partial<Asset> = {},
): Asset =>
  crypto(asset, name, [price, supply, color], {
    assetClass: 'equity',
    subclass: 'stock',
    decimals: 6,
    displayDecimals: 4,
    volatility: 0.016,
    growth: 0.1,
    ...details,
  });

const EUR = fiat('EUR', 'Euro', '1.08420');

const LISTED: readonly Asset[] = [
  crypto('BTC', 'Bitcoin', ['68240.0', 19_700_000, '#F7931A'], {
    displayDecimals: 8,
    volatility: 0.025,
    growth: 0.35,
  }),
  crypto('ETH', 'Ethereum', ['3512.40', 120_200_000, '#627EEA'], { growth: 0.25 }),
  crypto('SOL', 'Solana', ['158.32', 462_000_000, '#9945FF'], { growth: 0.3 }),
  crypto('XRP', 'XRP', ['0.6142', 55_400_000_000, '#2D3E50']),
  crypto('ADA', 'Cardano', ['0.4530', 35_600_000_000, '#0033AD'], {
    disabledAgainst: ['USDC', 'GBP'],
  }),
  crypto('DOGE', 'Dogecoin', ['0.12784', 144_500_000_000, '#C2A633'], { volatility: 0.06 }),
  crypto('AVAX', 'Avalanche', ['34.180', 393_000_000, '#E84142']),
  crypto('DOT', 'Polkadot', ['7.1240', 1_430_000_000, '#E6007A'], { decimals: 10 }),
  crypto('LINK', 'Chainlink', ['14.6310', 587_000_000, '#2A5ADA']),
  crypto('TRX', 'TRON', ['0.11920', 87_300_000_000, '#EB0029'], { volatility: 0.02 }),
  crypto('LTC', 'Litecoin', ['82.45', 74_600_000, '#345D9D']),
  crypto('BCH', 'Bitcoin Cash', ['472.18', 19_700_000, '#8DC351']),
  crypto('NEAR', 'NEAR Protocol', ['6.8320', 1_080_000_000, '#00C08B']),
  crypto('UNI', 'Uniswap', ['9.8710', 600_000_000, '#FF007A']),
  crypto('ATOM', 'Cosmos', ['8.4060', 391_000_000, '#6F7390']),
  crypto('XLM', 'Stellar', ['0.10560', 28_900_000_000, '#14B6E7']),
  crypto('AAVE', 'Aave', ['96.54', 14_800_000, '#B6509E']),
  crypto('ALGO', 'Algorand', ['0.17230', 8_140_000_000, '#4C5C68']),
  crypto('FIL', 'Filecoin', ['5.8750', 555_000_000, '#0090FF'], {
    tradeStatus: 'temporarily-disabled',
  }),
  crypto('TIA', 'Celestia', ['9.1430', 187_000_000, '#7B2BF9'], { tradeStatus: 'soon' }),
  stablecoin('USDC', 'USD Coin', ['0.99990', 32_400_000_000, '#2775CA']),
  stablecoin('USDT', 'Tether', ['0.99970', 112_000_000_000, '#26A17B']),
  stablecoin('USDG', 'Global Dollar', ['1.00000', 410_000_000, '#1C8F5F']),
  { ...stablecoin('EURC', 'Euro Coin', ['1.08420', 190_000_000, '#2B6CB0']), underlying: EUR },
  fiat('USD', 'US Dollar', '1'),
  EUR,
  fiat('GBP', 'British Pound', '1.27350'),
  fiat('CAD', 'Canadian Dollar', '0.73180'),
  fiat('AUD', 'Australian Dollar', '0.66470'),
  fiat('CHF', 'Swiss Franc', '1.11560'),
  fiat('JPY', 'Japanese Yen', '0.0063740', 0),
  equity('ALDV', 'Alder & Vane Corporation', ['212.48', 3_100_000_000, '#2F6F4F']),
  equity('QTRA', 'Quantara Semiconductors', ['141.07', 9_800_000_000, '#5A31D6'], {
    volatility: 0.028,
    growth: 0.3,
  }),
  equity('EMLN', 'Emberline Motors', ['186.90', 3_200_000_000, '#D9482B'], { volatility: 0.03 }),
  equity('HTWF', 'Hartwell Foods', ['58.32', 1_400_000_000, '#B88A1E']),
  equity('MRDB', 'Meridane Bank', ['94.15', 2_900_000_000, '#1F4E8C']),
  equity('LMNO', 'Lumeno Optics', ['37.64', 420_000_000, '#0F9BA8']),
  equity('FJDL', 'Fjordal Shipping', ['21.86', 310_000_000, '#34566E']),
  equity('VTLS', 'Ventalis Health', ['128.71', 1_750_000_000, '#C03A76']),
  equity('CVNS', 'Corvane Systems', ['402.55', 740_000_000, '#3C4250'], { inWholeShares: true }),
  equity('BRKF', 'Brackenfield Energy', ['73.20', 1_200_000_000, '#7A5C2E'], {
    tradeStatus: 'temporarily-disabled',
  }),
  equity('WBRD', 'Broadway World Equity ETF', ['118.04', 410_000_000, '#4A6FE3'], {
    subclass: 'etf',
    volatility: 0.008,
  }),
  equity('GRNB', 'Greenbelt Infrastructure ETF', ['46.77', 95_000_000, '#3D9A5B'], {
    subclass: 'etf',
    volatility: 0.009,
  }),
  ...MORE_COINS.map(({ code, name, numbers }) => crypto(code, name, numbers)),
  ...MORE_SHARES.map(({ code, name, numbers, isFund }) =>
    equity(code, name, numbers, { subclass: isFund ? 'etf' : 'stock' }),
  ),
];

const tokenized = (underlying: Asset): Asset => ({
  ...underlying,
  asset: `${underlying.asset}x`,
  assetClass: 'tokenized_asset',
  decimals: 8,
  underlying,
});

export const ASSETS: readonly Asset[] = [
  ...LISTED,
  ...LISTED.filter(({ asset }) => ['ALDV', 'QTRA', 'EMLN', 'WBRD'].includes(asset)).map(tokenized),
];

const COMING: readonly Asset[] = [
  equity('LUMR', 'Lumara Robotics', ['26.40', 210_000_000, '#C2571A'], { volatility: 0.03 }),
  equity('NWND', 'Northwell Wind', ['16.10', 340_000_000, '#2C7DA0'], { volatility: 0.03 }),
  equity('PLCD', 'Pellucid Labs', ['40.85', 88_000_000, '#8A3FFC'], { volatility: 0.04 }),
];

/** Has the code of a coin. Only who is given some of it has it in their markets. */
const NAMESAKE = equity('LINK', 'Linkway Rail', ['63.40', 180_000_000, '#7A3E9D']);

/** Shares that can be pre-ordered, and trade once their company is listed. */
export const NEWCOMERS: readonly Asset[] = [...COMING, ...COMING.map(tokenized), NAMESAKE];

/** Money comes and goes in these, and is held in another currency: nothing trades against them. */
const LOCAL_CURRENCIES: readonly Asset[] = [
  fiat('ARS', 'Argentine Peso', '0.00105200'),
  fiat('BRL', 'Brazilian Real', '0.182400'),
  fiat('COP', 'Colombian Peso', '0.000243100'),
  fiat('MXN', 'Mexican Peso', '0.0586000'),
  fiat('PLN', 'Polish Zloty', '0.253100'),
];

export const isLocalCurrency = (asset: Asset) => LOCAL_CURRENCIES.includes(asset);

export const ASSETS_AND_LOCAL_CURRENCIES: readonly Asset[] = [...ASSETS, ...LOCAL_CURRENCIES];

/** How the ledger names any collectible. It has no market, and is no part of the portfolio. */
export const NFT = crypto('NFT', 'NFT', ['0', 0, '#5B6B8C'], { decimals: 0, volatility: 0 });

/** Moves no balance of the account: a collectible, or a token in the customer's own wallet. */
export const isHeldElsewhere = (asset: Asset) =>
  asset === NFT || asset.assetClass === 'onchain_asset';

const KNOWN = [...ASSETS_AND_LOCAL_CURRENCIES, ...NEWCOMERS];

/** Of two for one name, the coin comes first. */
const assetsByName = new Map(KNOWN.toReversed().map((asset) => [asset.asset, asset]));

export const keyOf = ({ asset, assetClass }: Pick<Asset, 'asset' | 'assetClass'>) =>
  `${assetClass}:${asset}`;

const assetsByKey = new Map<string, Asset>(KNOWN.map((asset) => [keyOf(asset), asset]));

/** Without a class, a name stands for the coin or the currency. */
export const findAsset = (name: string, assetClass?: unknown): Asset | undefined =>
  assetsByKey.get(`${assetClass}:${name}`) ?? assetsByName.get(name);

export const isFiat = ({ subclass }: Asset) => subclass === 'fiat';

export const isEquity = ({ assetClass }: Asset) => assetClass === 'equity';

export const isTokenized = ({ assetClass }: Asset) => assetClass === 'tokenized_asset';

const WEAK_COLLATERAL = ['ALGO', 'DOGE', 'FIL', 'TIA', 'TRX', 'XLM'];

/** The share of its worth that secures loans. */
export function collateralShareOf({ asset, assetClass, subclass }: Asset): number {
  if (assetClass !== 'currency' || WEAK_COLLATERAL.includes(asset)) return 0;
  if (subclass !== 'crypto') return 1;
  return asset === 'BTC' || asset === 'ETH' ? 0.9 : 0.7;
}

export const underlyingOf = (asset: Asset) => asset.underlying ?? asset;

export const decimalsOf = (price: string) => price.split('.')[1]?.length ?? 0;

/** The smallest amount to trade: the round one that is worth about a dollar or a little more. */
export const minimumTrade = ({ price }: Asset): Decimal =>
  new Decimal(10).pow(new Decimal('0.99').div(price).log(10).ceil());

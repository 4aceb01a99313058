/*
 * Turns a table of assets and networks into crypto funding methods. Each row gives a deposit and a
 * withdrawal with the same name, network and minimum; the fee and the address fields belong to the
 * withdrawal. Tokenized assets are added from the seeds as further rows, all on Solana with the
 * same terms.
 */
import { METHOD_NAMES } from '@frontend/funding-sdk/constants';
import type { FundingMethodField } from '@frontend/zweb-internal-handlers';
import { ASSETS, isTokenized } from '../../../seeds/assets';
import { requireAsset } from '../../market/prices';
import type { FundingMethod } from './method';
import { NETWORKS, type Network } from './networks';

/**
 * Minimum and fee are in the row's own asset and stay strings, so that small amounts such as
 * 0.00002 keep their exact digits.
 */
type Row = [asset: string, name: string, network: Network, minimum: string, withdrawalFee: string];

const { bitcoin, lightning, ethereum, arbitrum, base, polygon, solana, tron } = NETWORKS;

/** An asset's usual network comes first. Filecoin has none: its funding is suspended. */
const ROWS: readonly Row[] = [
  ['BTC', 'Bitcoin', bitcoin, '0.0001', '0.00002'],
  ['BTC', METHOD_NAMES.BITCOIN_LIGHTNING, lightning, '0.00001', '0'],
  ['ETH', 'Ether (Hex)', ethereum, '0.004', '0.0005'],
  ['ETH', 'ETH - Arbitrum One', arbitrum, '0.001', '0.00015'],
  ['ETH', 'ETH - Base', base, '0.001', '0.0001'],
  ['SOL', 'Solana', solana, '0.02', '0.005'],
  ['XRP', 'XRP', NETWORKS.xrp, '1', '0.2'],
  ['ADA', 'Cardano', NETWORKS.cardano, '5', '0.6'],
  ['DOGE', 'Dogecoin', NETWORKS.dogecoin, '20', '4'],
  ['AVAX', 'Avalanche C-Chain', NETWORKS.avalanche, '0.1', '0.01'],
  ['DOT', 'Polkadot', NETWORKS.polkadot, '1', '0.05'],
  ['LINK', 'Chainlink (ERC20)', ethereum, '0.5', '0.2'],
  ['TRX', 'Tron', tron, '20', '2'],
  ['LTC', 'Litecoin', NETWORKS.litecoin, '0.01', '0.002'],
  ['BCH', 'Bitcoin Cash', NETWORKS.bitcoinCash, '0.001', '0.0001'],
  ['NEAR', 'NEAR Protocol', NETWORKS.near, '0.2', '0.01'],
  ['UNI', 'Uniswap (ERC20)', ethereum, '0.8', '0.3'],
  ['ATOM', 'Cosmos', NETWORKS.cosmos, '0.5', '0.02'],
  ['XLM', 'Stellar', NETWORKS.stellar, '2', '0.02'],
  ['AAVE', 'Aave (ERC20)', ethereum, '0.08', '0.03'],
  ['ALGO', 'Algorand', NETWORKS.algorand, '1', '0.1'],
  ['TIA', 'Celestia', NETWORKS.celestia, '0.2', '0.02'],
  ['USDC', 'USDC (ERC20)', ethereum, '5', '2.5'],
  ['USDC', 'USDC (SPL)', solana, '2', '0.5'],
  ['USDC', 'USDC - Base', base, '2', '0.25'],
  ['USDC', 'USDC - Polygon', polygon, '2', '0.5'],
  ['USDC', 'USDC.e - Polygon', polygon, '2', '0.5'],
  ['USDT', 'Tether (ERC20)', ethereum, '5', '2.5'],
  ['USDT', 'Tether (TRC20)', tron, '5', '2'],
  ['USDG', 'USDG (SPL)', solana, '1', '0.1'],
  ...ASSETS.filter(isTokenized).map(
    ({ asset }): Row => [asset, `${asset} (SPL)`, solana, '0.01', '0.002'],
  ),
];

/** An exchange's address needs it, and a wallet of one's own has none. */
const MEMO_FIELDS: Record<NonNullable<Network['memoField']>, FundingMethodField> = {
  tag: { name: 'tag', required: false, validate: { type: 'digits', max_length: 10 } },
  memo: { name: 'memo', required: false, validate: { type: 'string', max_length: 64 } },
};

/**
 * The address is checked against the network's own pattern, sent as the source text with its
 * anchors. The second field appears only where the network has a memoField: XRP gets a tag, Cosmos
 * a memo, Bitcoin the address alone.
 */
const fieldsOf = ({ pattern, memoField }: Network): FundingMethodField[] => [
  { name: 'address', required: true, validate: { type: 'string-regex', regex: pattern.source } },
  ...(memoField ? [MEMO_FIELDS[memoField]] : []),
];

export const CRYPTO_METHODS = ROWS.flatMap(
  ([asset, name, network, minimum, fee], index): FundingMethod[] => {
    // The order of the rows sets the weight. With 30 fixed rows and 5 tokenized ones, Bitcoin gets
    // 35 - 0 = 35 and the last row 35 - 34 = 1, so a new row raises the weight of those above it.
    // The maximum depends on lightning being the very object in NETWORKS, as a copy would not be
    // equal.
    const common = {
      asset: requireAsset(asset),
      name,
      network,
      minimum,
      maximum: network === lightning ? '0.5' : undefined,
      sortWeight: ROWS.length - index,
    };
    // Without a fee or fields, the deposit leaves the row's last column unused.
    return [
      { ...common, direction: 'deposit' },
      { ...common, direction: 'withdraw', fee, fields: fieldsOf(network) },
    ];
  },
);

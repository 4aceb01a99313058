import { NAMED_LINKS, SUPPORT_HOST } from '@frontend/linking';

export const EARN_FIATS = ['USD', 'EUR'] as const;

export const ONE_MINUTE_MS = 60_000;

/** The asset whose icon stands for a protocol. */
export const PROTOCOL_ASSET_KEYS: Readonly<Record<string, string>> = {
  morpho: 'morpho',
  'aave v3': 'aave',
  euler: 'eul',
  katana: 'katana',
  resolv: 'resolv',
  susde: 'susde',
  susds: 'susds',
  uniswap: 'uni',
};

export const REWARDS_OVERVIEW_ARTICLE = `${SUPPORT_HOST}/articles/rewards-overview`;
export const TOS_URL = NAMED_LINKS.terms;

const OBLEN_EXPLORER = process.env.EXPO_PUBLIC_OBLEN_EXPLORER || 'https://explorer.oblen.example';

export const oblenExplorer = {
  baseUrl: OBLEN_EXPLORER,
  addressUrl: (address: string) => `${OBLEN_EXPLORER}/address/${address}`,
  txUrl: (hash: string) => `${OBLEN_EXPLORER}/tx/${hash}`,
};

import { operation, query } from '../operation';
import { resultOf, selectResult } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

const walletAccount = shape.record({
  account_id: shape.text,
  /** "main" is the account of this app, "pay" the one of the sibling pay app. */
  type: shape.text,
  name: shape.optional(shape.nullable(shape.text)),
});
export type WalletAccount = TypeOf<typeof walletAccount>;

export interface FeedCard {
  card_id: number | string;
  card_type: string;
  card_content: {
    title: string;
    content: string;
    ctas: { id: string; params?: { asset: string } }[];
    relevance_tag?: string;
  };
  generated_at: string;
}

export const { getPaytag, getPaytagCacheKeys, createGetPaytagQueryOptions, useGetPaytag } = query(
  'getPaytag',
  {
    module: 'pay',
    method: 'GET',
    route: '/pay/paytag',
    query: ['avatar', 'preferred_asset_name'],
    select: selectResult<unknown>,
  },
);

export const {
  recommendPaytag,
  recommendPaytagCacheKeys,
  createRecommendPaytagQueryOptions,
  useRecommendPaytag,
} = query('recommendPaytag', {
  module: 'pay',
  method: 'GET',
  route: '/pay/paytag/recommend',
  select: selectResult<unknown>,
});

export const {
  getUserAccessListKeys,
  getUserAccessListKeysCacheKeys,
  createGetUserAccessListKeysQueryOptions,
  useGetUserAccessListKeys,
} = query('getUserAccessListKeys', {
  module: 'pay',
  method: 'GET',
  route: '/pay/useraccesslist/keys',
  select: selectResult<unknown>,
});

export const {
  getUserQards,
  getUserQardsCacheKeys,
  createGetUserQardsQueryOptions,
  useGetUserQards,
} = query('getUserQards', {
  module: 'pay',
  method: 'GET',
  route: '/qard/cards',
  select: resultOf(shape.record({ cards: shape.list(shape.record({ id: shape.text })) })),
});

export const {
  getUserProfileForQard,
  getUserProfileForQardCacheKeys,
  createGetUserProfileForQardQueryOptions,
  useGetUserProfileForQard,
} = query('getUserProfileForQard', {
  module: 'pay',
  method: 'GET',
  route: '/qard/user-profile',
  select: selectResult<unknown>,
});

export const {
  listWalletAccounts,
  listWalletAccountsCacheKeys,
  createListWalletAccountsQueryOptions,
  useListWalletAccounts,
} = query('listWalletAccounts', {
  module: 'walletAccounts',
  method: 'GET',
  route: '/wallet-accounts',
  query: ['cursor', 'ty', 'preferred_asset_name'],
  select: resultOf(shape.record({ accounts: shape.list(walletAccount) })),
});

export const {
  listWalletAccountPermissions,
  listWalletAccountPermissionsCacheKeys,
  createListWalletAccountPermissionsQueryOptions,
  useListWalletAccountPermissions,
} = query(
  'listWalletAccountPermissions',
  {
    module: 'walletAccounts',
    method: 'GET',
    route: '/wallet-accounts/permissions',
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  getCardForUser,
  getCardForUserCacheKeys,
  createGetCardForUserQueryOptions,
  useGetCardForUser,
} = query('getCardForUser', {
  module: 'service',
  method: 'GET',
  route: '/glint',
  query: ['card_types', 'product', 'preferred_asset_name'],
  select: selectResult<{ glint: { generated_at: string; cards?: FeedCard[] } }>,
});

export const { cancelPeerToPeerTransfer } = operation(
  'cancelPeerToPeerTransfer',
  {
    module: 'p2P',
    method: 'DELETE',
    route: '/p2p/transfers/{id}',
    csrf: 'TRANSFERS',
    select: selectResult<boolean>,
  },
  'legacy',
);

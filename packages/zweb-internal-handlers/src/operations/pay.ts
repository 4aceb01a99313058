import { operation, query } from '../operation';
import { payload } from '../row';
import { resultOf, selectResult, withoutContent } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

const walletAccount = shape.record({
  account_id: shape.text,
  /** "main" is the account of this app, "pay" the one of the sibling pay app. */
  type: shape.text,
  name: shape.optional(shape.text),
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
    /** Nothing for whoever has not taken one. */
    select: resultOf(shape.record({ paytag: shape.optional(shape.text, 'none') })),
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
  select: resultOf(shape.record({ paytag: shape.text })),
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
  /** Names what the customer has been let into. */
  select: resultOf(shape.record({ keys: shape.optional(shape.list(shape.text), 'none', []) })),
});

const qard = shape.record({
  id: shape.text,
  last_four_digits: shape.optional(shape.text),
  expiration: shape.optional(shape.record({ month: shape.number, year: shape.number })),
});
export type Qard = TypeOf<typeof qard>;

const qardProfile = shape.record({
  /** Whether the customer may order a card, and if not, why. Later versions may know other reasons. */
  eligibility: shape.oneOf<'eligible' | 'needs_verification' | 'unsupported_region'>(),
});
export type QardProfile = TypeOf<typeof qardProfile>;

export const {
  getUserQards,
  getUserQardsCacheKeys,
  createGetUserQardsQueryOptions,
  useGetUserQards,
} = query('getUserQards', {
  module: 'pay',
  method: 'GET',
  route: '/qard/cards',
  select: resultOf(shape.record({ cards: shape.optional(shape.list(qard), 'none', []) })),
});

export interface QardOrder {
  design_variant: string;
  /** The same in every repeat, so that the backend takes them for one order. */
  nonce: string;
  order_type: 'virtual_card';
}

/** Answers with the status 202 while the order is under way: repeat it until it doesn't. */
export const { orderQard } = operation('orderQard', {
  module: 'pay',
  method: 'POST',
  route: '/qard/orders',
  body: payload<QardOrder>(),
  select: withoutContent,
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
  select: resultOf(qardProfile),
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
  // A model writes the cards, so their reader checks them one by one.
  select: resultOf(shape.unchecked<{ glint: { generated_at: string; cards?: FeedCard[] } }>()),
});

export const { cancelPeerToPeerTransfer } = operation(
  'cancelPeerToPeerTransfer',
  {
    module: 'p2P',
    method: 'DELETE',
    route: '/p2p/transfers/{id}',
    csrf: 'TRANSFERS',
    select: withoutContent,
  },
  'legacy',
);

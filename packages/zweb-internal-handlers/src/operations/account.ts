/*
 * Describes the account endpoints as data: each entry gives a module, an HTTP method, a route and
 * a selector, and `query` or `operation` turns it into the exported functions. The shapes declared
 * first feed the selectors of the reads, and the exported types are derived from those same
 * values, so a field changes in one place for both. Writes type their body through `payload` and
 * declare no answer shape, so new state has to be read again. The destructured names contain the
 * name passed as first argument, so both must be renamed together.
 */
import { operation, query } from '../operation';
import { payload } from '../row';
import { resultIfAny, resultOf, withoutContent } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';
import { passkeyRequest } from './security';

/**
 * Only `account_id` and `analytics_cookie` are required at the top level. Nested records are
 * optional at every step: `is_corporate` is reached through `account_tags` and then `user_kyc`,
 * and each of the three may be missing.
 */
const accountSettings = shape.record({
  account_id: shape.text,
  domain_name: shape.optional(shape.text),
  /** Master account of the account's domain. */
  domain_master: shape.optional(shape.text, 'none'),
  domain_settings: shape.optional(
    shape.record({
      shares_kyc: shape.optional(shape.boolean, 'none'),
      extended_topology: shape.optional(shape.unchecked(), 'none'),
    }),
    'none',
  ),
  /** Without it, the account has none: no code can be sent to it. */
  email: shape.optional(shape.text, 'none'),
  country: shape.optional(shape.text),
  /** Legal entity that holds the account. */
  domain_id: shape.optional(shape.text),
  is_vip: shape.optional(shape.boolean),
  settings_lock: shape.optional(shape.boolean, 'none'),
  /** Names the account in analytics and in per-account storage keys. */
  analytics_cookie: shape.text,
  account_closure_initiated: shape.optional(shape.boolean, 'none'),
  access_flags: shape.optional(
    shape.record({
      tfa_funds_add: shape.optional(shape.boolean, 'none'),
      tfa_funds_withdraw: shape.optional(shape.boolean, 'none'),
    }),
    'none',
  ),
  has_password: shape.optional(shape.boolean, 'none'),
  account_tags: shape.optional(
    shape.record({
      user_kyc: shape.optional(
        shape.record({ is_corporate: shape.optional(shape.boolean, 'none') }),
        'none',
      ),
    }),
    'none',
  ),
});
export type AccountSettings = TypeOf<typeof accountSettings>;

/**
 * Only `tier_bucket` and `tier` are required. A `legal_name` that is present has a first and a
 * last name, but perhaps no middle one. An `access.user_kyc` of "a b" holds two tags, so a test
 * for one tag has to split at the blank: a substring search would also match longer tags.
 */
const accountProfile = shape.record({
  /** Missing right after sign-up, until the backend has stored it. */
  country: shape.optional(shape.text, 'none'),
  province: shape.optional(
    shape.record({ name: shape.text, id: shape.optional(shape.number) }),
    'none',
  ),
  legal_name: shape.optional(
    shape.record({
      first_name: shape.text,
      middle_name: shape.optional(shape.text),
      last_name: shape.text,
    }),
  ),
  city: shape.optional(shape.text),
  postal_code: shape.optional(shape.text),
  created_time: shape.optional(shape.unixSeconds),
  purpose_of_account: shape.optional(shape.list(shape.text)),
  /** Tags separated by single blanks. */
  access: shape.optional(shape.record({ user_kyc: shape.optional(shape.text, 'none') }), 'none'),
  tax_id: shape.optional(shape.list(shape.record({ country: shape.text, value: shape.text }))),
  tier_bucket: shape.text,
  tier: shape.number,
});
export type AccountProfile = TypeOf<typeof accountProfile>;

/**
 * Both fields are optional, so the presence of an entry says nothing yet about its status.
 */
const declarationEntry = shape.record({
  declaration: shape.optional(shape.text),
  status: shape.optional(shape.text),
});
export type DeclarationEntry = TypeOf<typeof declarationEntry>;

/**
 * What the declaration route answers differs from what it accepts: entries with a status here,
 * plain selections in `UserDeclarationPayload`. An answer can't be posted back as it is, and
 * `permitted_client_ontario` can be read but has no field in the payload.
 */
const userDeclaration = shape.record({
  eligible_contract_participant: shape.optional(declarationEntry, 'none'),
  permitted_client_canada: shape.optional(declarationEntry, 'none'),
  permitted_client_ontario: shape.optional(declarationEntry, 'none'),
});
export type UserDeclaration = TypeOf<typeof userDeclaration>;

type Selection = 'enabled' | 'disabled';

/**
 * The two fields nest differently: `{ eligible_contract_participant: 'enabled',
 * permitted_client_canada: { selection: 'disabled' } }` sets both. As both are optional, the type
 * also admits an empty body.
 */
export interface UserDeclarationPayload {
  eligible_contract_participant?: Selection;
  permitted_client_canada?: { selection: Selection };
}

/**
 * The method names are given to `oneOf` as a type argument, which is gone at run time, so this
 * call can't reject a name outside the union. Code that switches on `type` should keep a default
 * branch.
 */
const twoFactorConfiguration = shape.record({
  id: shape.text,
  type: shape.oneOf<
    | 'google_auth_hotp'
    | 'google_auth_totp'
    | 'yubikey'
    | 'password'
    | 'webauthn'
    | 'webauthn_passwordless'
    | 'none'
  >(),
  /** Of its slot. */
  primary: shape.optional(shape.boolean, 'none'),
  name: shape.optional(shape.text),
  /** In the customer's own words. */
  description: shape.optional(shape.text),
});
export type TwoFactorConfiguration = TypeOf<typeof twoFactorConfiguration>;

/**
 * Shared by the four slots and by the `options` of a single read. Position carries meaning, since
 * the first option of a slot is taken as its method, so don't sort these lists.
 */
const twoFactorConfigurations = shape.ordered(shape.list(twoFactorConfiguration));

/** The methods of each slot: sign-in, master key, funding and trading. */
const twoFactorConfigurationList = shape.record({
  main: twoFactorConfigurations,
  secret: shape.optional(twoFactorConfigurations, 'none'),
  funds: shape.optional(twoFactorConfigurations, 'none'),
  trade: shape.optional(twoFactorConfigurations, 'none'),
});
export type TwoFactorConfigurationList = TypeOf<typeof twoFactorConfigurationList>;

/** The code of a second factor, with the id of its configuration. */
export interface SecondFactorProof {
  otp: string;
  otp_id?: string;
}

/** The only product whose terms are read here. */
export const TRADE_CHAT_PRODUCT_IDENTIFIER = 4353;

/**
 * Serves both ways, as an entry of the answer and as the body of `updateTermsOfService`. `version`
 * admits a number or a text so that it can go back in the type it came in: turning 2 into "2"
 * would change what is sent.
 */
const termsEntry = shape.record({
  product: shape.number,
  agreed: shape.optional(shape.boolean, 'none'),
  /** Handed back as it came when the customer agrees. */
  version: shape.optional(shape.either(shape.number, shape.text)),
});
export type TermsEntry = TypeOf<typeof termsEntry>;

const oauthConnection = shape.record({ client: shape.record({ id: shape.text }) });

/**
 * One `query` call yields four names: the plain call, its cache keys, the query options and the
 * hook.
 */
export const {
  readSettings,
  readSettingsCacheKeys,
  createReadSettingsQueryOptions,
  useReadSettings,
} = query('readSettings', {
  module: 'account',
  method: 'GET',
  route: '/account/settings',
  select: resultOf(accountSettings),
});

export const { readProfile, readProfileCacheKeys, createReadProfileQueryOptions, useReadProfile } =
  query('readProfile', {
    module: 'account',
    method: 'GET',
    route: '/account/profile',
    select: resultOf(accountProfile),
  });

export const {
  getUserDeclaration,
  getUserDeclarationCacheKeys,
  createGetUserDeclarationQueryOptions,
  useGetUserDeclaration,
} = query('getUserDeclaration', {
  module: 'account',
  method: 'GET',
  route: '/account/declaration',
  select: resultOf(userDeclaration),
});

/**
 * Posts to the route that `getUserDeclaration` reads. Nothing of the declaration comes back, so a
 * changed status is seen only after another read.
 */
export const { createUserDeclaration } = operation('createUserDeclaration', {
  module: 'account',
  method: 'POST',
  route: '/account/declaration',
  body: payload<UserDeclarationPayload>(),
  select: withoutContent,
});

/**
 * Reads all slots at once, where `getTwoFactorConfigurations` reads one by its id. Removing a
 * method can change what both show, so refresh both.
 */
export const {
  listTwoFactorConfigurations,
  listTwoFactorConfigurationsCacheKeys,
  createListTwoFactorConfigurationsQueryOptions,
  useListTwoFactorConfigurations,
} = query('listTwoFactorConfigurations', {
  module: 'account',
  method: 'GET',
  route: '/account/settings/mfa',
  select: resultOf(twoFactorConfigurationList),
});

/**
 * Besides a missing result, for which `resultIfAny` stands here instead of `resultOf`, callers
 * have to allow for a result without `features`.
 */
export const {
  readUserFeatures,
  readUserFeaturesCacheKeys,
  createReadUserFeaturesQueryOptions,
  useReadUserFeatures,
} = query('readUserFeatures', {
  module: 'account',
  method: 'GET',
  route: '/account/features',
  query: ['keys', 'preferred_asset_name'],
  select: resultIfAny(shape.record({ features: shape.optional(shape.list(shape.text), 'none') })),
});

/** One slot ("main", "secret", "funds", "trade"), whose first option is its method, or one method. */
export const {
  getTwoFactorConfigurations,
  getTwoFactorConfigurationsCacheKeys,
  createGetTwoFactorConfigurationsQueryOptions,
  useGetTwoFactorConfigurations,
} = query('getTwoFactorConfigurations', {
  module: 'account',
  method: 'GET',
  route: '/account/settings/mfa/{id}',
  select: resultOf(
    shape.record({
      options: shape.optional(twoFactorConfigurations, 'none', []),
      challenge: shape.optional(passkeyRequest, 'none'),
    }),
  ),
});

/** Takes the configuration's id, and a step-up token as `step_up`. */
export const { removeTwoFactorConfigurationV2 } = operation('removeTwoFactorConfigurationV2', {
  module: 'account',
  method: 'DELETE',
  route: '/account/settings/mfa/{id}',
  body: payload<{ step_up: string }>(),
  select: withoutContent,
});

/**
 * The predicate converts before it compares, so a product of 4353 or "4353" matches, while a
 * missing one becomes NaN and doesn't.
 */
export const { getTermsOfService, getTermsOfServiceCacheKeys } = operation('getTermsOfService', {
  module: 'account',
  method: 'GET',
  route: '/account/settings/tos',
  select: resultOf(
    shape.ordered(
      shape.completeList(
        termsEntry,
        ({ product }) => Number(product) === TRADE_CHAT_PRODUCT_IDENTIFIER,
      ),
    ),
  ),
});

/**
 * Takes a single entry, not the list that the read returns. To agree to version 3, send `{
 * product: 4353, agreed: true, version: 3 }`, with the version taken from `getTermsOfService`,
 * which therefore has to come first.
 */
export const { updateTermsOfService } = operation('updateTermsOfService', {
  module: 'account',
  method: 'POST',
  route: '/account/settings/tos',
  body: payload<TermsEntry>(),
  select: withoutContent,
});

/**
 * `id` names a single blocker even where `count` is higher, so it can lead to a page but doesn't
 * identify everything in the way.
 */
const closureBlocker = shape.record({
  type: shape.oneOf<
    'balance' | 'earn' | 'futures' | 'loan' | 'onchain' | 'orders' | 'pay' | 'pending' | 'props'
  >(),
  count: shape.number,
  /** Of one of them, where each has a page of its own: a futures contract, or an on-chain token. */
  id: shape.optional(shape.text),
});
export type ClosureBlocker = TypeOf<typeof closureBlocker>;

/**
 * Decide by `eligible`, not by the list: `blockers` is optional, so its absence doesn't prove that
 * the account can be closed.
 */
export const {
  getAccountClosureEligibility,
  getAccountClosureEligibilityCacheKeys,
  createGetAccountClosureEligibilityQueryOptions,
  useGetAccountClosureEligibility,
} = query('getAccountClosureEligibility', {
  module: 'account',
  method: 'GET',
  route: '/account/closure/eligibility',
  select: resultOf(
    shape.record({
      eligible: shape.boolean,
      blockers: shape.optional(shape.list(closureBlocker)),
      /** In US dollars. They stand in nobody’s way, but are lost with the account. */
      unpaid_rewards: shape.optional(shape.decimal),
    }),
  ),
});

/**
 * Nothing in this entry checks eligibility, so ask `getAccountClosureEligibility` beforehand.
 * `reasons` must be there, but the type admits an empty array.
 */
export const { closeAccount } = operation('closeAccount', {
  module: 'account',
  method: 'POST',
  route: '/account/closure',
  body: payload<{ reasons: string[] }>(),
  select: withoutContent,
});

/**
 * Belongs to the "oauth" module, unlike the other entries here, and declares just the client's id
 * of each connection.
 */
export const {
  listOAuthConnections,
  listOAuthConnectionsCacheKeys,
  createListOAuthConnectionsQueryOptions,
  useListOAuthConnections,
} = query('listOAuthConnections', {
  module: 'oauth',
  method: 'GET',
  route: '/oauth/connections',
  select: resultOf(shape.list(oauthConnection)),
});

/**
 * The answer is `unchecked`: no fields are declared, so callers must test whatever they read from
 * it.
 */
export const { getAccountHolds, getAccountHoldsCacheKeys } = operation('getAccountHolds', {
  module: 'account',
  method: 'GET',
  route: '/account/holds',
  query: ['feature'],
  select: resultIfAny(shape.unchecked()),
});

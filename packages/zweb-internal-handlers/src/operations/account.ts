import { operation, query } from '../operation';
import { selectResult } from '../selectors';

export interface AccountSettings {
  account_id: string;
  domain_name?: string;
  /** Master account of the account's domain. */
  domain_master?: string;
  domain_settings?: { shares_kyc?: boolean; extended_topology?: unknown };
  email?: string;
  country?: string;
  /** Legal entity that holds the account. */
  domain_id?: string;
  is_vip?: boolean;
  settings_lock?: boolean;
  /** Names the account in analytics and in per-account storage keys. */
  analytics_cookie: string;
  account_closure_initiated?: boolean;
  access_flags: { tfa_funds_add: boolean; tfa_funds_withdraw: boolean };
  has_password?: boolean;
  account_tags?: { user_kyc?: { is_corporate?: boolean } };
}

export interface AccountProfile {
  /** Missing right after sign-up, until the backend has stored it. */
  country?: string;
  province?: { name: string };
  city?: string;
  postal_code?: string;
  /** In seconds since the epoch. */
  created_time: number | string;
  purpose_of_account?: string[];
  /** Tags separated by single blanks. */
  access?: { user_kyc?: string };
  tax_id?: { country: string; value: string }[];
  tier_bucket: string;
  tier: number;
}

export interface DeclarationEntry {
  declaration?: string;
  status?: string;
}

export interface UserDeclaration {
  eligible_contract_participant?: DeclarationEntry;
  permitted_client_canada?: DeclarationEntry;
  permitted_client_ontario?: DeclarationEntry;
}

export interface TwoFactorConfiguration {
  id: string;
  type:
    | 'google_auth_hotp'
    | 'google_auth_totp'
    | 'yubikey'
    | 'password'
    | 'webauthn'
    | 'webauthn_passwordless';
  primary: boolean;
}

/** The methods of each slot: sign-in, master key and funding. */
export interface TwoFactorConfigurationList {
  main: TwoFactorConfiguration[];
  secret?: TwoFactorConfiguration[];
  funds?: TwoFactorConfiguration[];
}

export interface TermsEntry {
  product: number;
  agreed: boolean;
  /** Handed back when the customer agrees. */
  version: number;
}

export interface OAuthConnection {
  client: { id: string };
}

export const {
  readSettings,
  readSettingsCacheKeys,
  createReadSettingsQueryOptions,
  useReadSettings,
} = query('readSettings', {
  module: 'account',
  method: 'GET',
  route: '/account/settings',
  select: selectResult<AccountSettings>,
});

export const { readProfile, readProfileCacheKeys, createReadProfileQueryOptions, useReadProfile } =
  query('readProfile', {
    module: 'account',
    method: 'GET',
    route: '/account/profile',
    select: selectResult<AccountProfile>,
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
  select: selectResult<UserDeclaration>,
});

export const { createUserDeclaration } = operation('createUserDeclaration', {
  module: 'account',
  method: 'POST',
  route: '/account/declaration',
  body: true,
  select: selectResult<unknown>,
});

export const {
  listTwoFactorConfigurations,
  listTwoFactorConfigurationsCacheKeys,
  createListTwoFactorConfigurationsQueryOptions,
  useListTwoFactorConfigurations,
} = query('listTwoFactorConfigurations', {
  module: 'account',
  method: 'GET',
  route: '/account/settings/mfa',
  select: selectResult<TwoFactorConfigurationList>,
});

/** One slot: "main", "secret", "funds" or "trade". Its first option is the slot's method. */
export const {
  getTwoFactorConfigurations,
  getTwoFactorConfigurationsCacheKeys,
  createGetTwoFactorConfigurationsQueryOptions,
  useGetTwoFactorConfigurations,
} = query('getTwoFactorConfigurations', {
  module: 'account',
  method: 'GET',
  route: '/account/settings/mfa/{id}',
  select: selectResult<{ options: TwoFactorConfiguration[]; challenge?: unknown }>,
});

/** Takes the configuration's id, and a step-up token as `step_up`. */
export const { removeTwoFactorConfigurationV2 } = operation('removeTwoFactorConfigurationV2', {
  module: 'account',
  method: 'DELETE',
  route: '/account/settings/mfa/{id}',
  body: true,
  select: selectResult<unknown>,
});

export const { getTermsOfService, getTermsOfServiceCacheKeys } = operation('getTermsOfService', {
  module: 'account',
  method: 'GET',
  route: '/account/settings/tos',
  select: selectResult<TermsEntry[]>,
});

export const {
  getAccountClosureEligibility,
  getAccountClosureEligibilityCacheKeys,
  createGetAccountClosureEligibilityQueryOptions,
  useGetAccountClosureEligibility,
} = query('getAccountClosureEligibility', {
  module: 'account',
  method: 'GET',
  route: '/account/closure/eligibility',
  select: selectResult<unknown>,
});

export const {
  listOAuthConnections,
  listOAuthConnectionsCacheKeys,
  createListOAuthConnectionsQueryOptions,
  useListOAuthConnections,
} = query('listOAuthConnections', {
  module: 'oauth',
  method: 'GET',
  route: '/oauth/connections',
  select: selectResult<OAuthConnection[]>,
});

export const { getAccountHolds, getAccountHoldsCacheKeys } = operation('getAccountHolds', {
  module: 'account',
  method: 'GET',
  route: '/account/holds',
  query: ['feature'],
  select: selectResult<unknown>,
});

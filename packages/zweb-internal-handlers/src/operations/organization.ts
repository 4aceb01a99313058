/*
 * Declares what the app reads about an organization: the signed-in user's rights, settings,
 * accounts, other users and approvals. The user's rights and the approval policies are read
 * through shapes written here, while the other results stay unknown and must be narrowed by their
 * readers. Almost all are GET queries with a hook; the policies are fetched by a POST operation
 * instead, because their filters travel in a body.
 */
import { operation, query } from '../operation';
import { payload } from '../row';
import { resultIfAny, selectResult } from '../selectors';
import * as shape from '../shape';

/**
 * `start` and `execute` are separate rights and either may be missing. A flow of `{ start: true }`
 * lets the user start it but not execute it, so test the right that is needed and not merely that
 * the flow is there.
 */
const organizationUser = shape.record({
  /** One that is missing grants nothing. */
  flows: shape.table(
    shape.record({
      start: shape.optional(shape.boolean, 'none'),
      execute: shape.optional(shape.boolean, 'none'),
    }),
  ),
  is_owner: shape.optional(shape.boolean, 'none', false),
});

/** Without an `authorized_user` the account belongs to no organization. */
export const {
  getOrganizationUser,
  getOrganizationUserCacheKeys,
  createGetOrganizationUserQueryOptions,
  useGetOrganizationUser,
} = query(
  'getOrganizationUser',
  {
    module: 'domains',
    method: 'GET',
    route: '/organization/user',
    select: resultIfAny(
      shape.record({ authorized_user: shape.optional(organizationUser, 'none') }),
    ),
  },
  'preview',
);

/**
 * Settings of the organization as a whole; what the user may do in it comes from
 * `getOrganizationUser`.
 */
export const {
  getOrganizationSettings,
  getOrganizationSettingsCacheKeys,
  createGetOrganizationSettingsQueryOptions,
  useGetOrganizationSettings,
} = query(
  'getOrganizationSettings',
  {
    module: 'domains',
    method: 'GET',
    route: '/organization/settings',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * The route begins with `/domain`, in the singular, whereas those for accounts and users begin
 * with `/domains`.
 */
export const {
  getFlowsDetails,
  getFlowsDetailsCacheKeys,
  createGetFlowsDetailsQueryOptions,
  useGetFlowsDetails,
} = query(
  'getFlowsDetails',
  {
    module: 'domains',
    method: 'GET',
    route: '/domain/flows/details',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * Belongs to the module "users", not "domains" like the organization's own user. The custody query
 * that follows has the same module and a different route.
 */
export const {
  getManagedAccountUserInfo,
  getManagedAccountUserInfoCacheKeys,
  createGetManagedAccountUserInfoQueryOptions,
  useGetManagedAccountUserInfo,
} = query(
  'getManagedAccountUserInfo',
  {
    module: 'users',
    method: 'GET',
    route: '/managed-account/user',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * Kept apart from the managed account's user by route and cache keys, though both results have the
 * type unknown.
 */
export const {
  getCustodyUserInfo,
  getCustodyUserInfoCacheKeys,
  createGetCustodyUserInfoQueryOptions,
  useGetCustodyUserInfo,
} = query(
  'getCustodyUserInfo',
  {
    module: 'users',
    method: 'GET',
    route: '/custody/user',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * The module is written `userContext` and the route `user-context`; neither can be copied from the
 * other as it stands.
 */
export const {
  getProUserActivityV1,
  getProUserActivityV1CacheKeys,
  createGetProUserActivityV1QueryOptions,
  useGetProUserActivityV1,
} = query(
  'getProUserActivityV1',
  {
    module: 'userContext',
    method: 'GET',
    route: '/user-context/activity',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * Paged by `offset` and `max_results`, not by a cursor, so a caller works out the next offset
 * itself. The name says subaccounts, the route `/domains/accounts`.
 */
export const {
  listSubaccounts,
  listSubaccountsCacheKeys,
  createListSubaccountsQueryOptions,
  useListSubaccounts,
} = query(
  'listSubaccounts',
  {
    module: 'subAccounts',
    method: 'GET',
    route: '/domains/accounts',
    query: ['offset', 'max_results', 'preferred_asset_name'],
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * People and service users come from two queries, so a full list of users needs `listServiceUsers`
 * too.
 */
export const {
  listAuthorizedUsers,
  listAuthorizedUsersCacheKeys,
  createListAuthorizedUsersQueryOptions,
  useListAuthorizedUsers,
} = query(
  'listAuthorizedUsers',
  {
    module: 'domains',
    method: 'GET',
    route: '/domains/authorized-users',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * Has no paging parameters, unlike `listSubaccounts`.
 */
export const {
  listServiceUsers,
  listServiceUsersCacheKeys,
  createListServiceUsersQueryOptions,
  useListServiceUsers,
} = query(
  'listServiceUsers',
  {
    module: 'domains',
    method: 'GET',
    route: '/domains/service-users',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * `{requestId}` is to be filled with the id of one request. The query below has the same form but
 * takes the id of a spec, and the types of the results don't reveal a mix-up.
 */
export const {
  getApprovalRequestDetailsV2,
  getApprovalRequestDetailsV2CacheKeys,
  createGetApprovalRequestDetailsV2QueryOptions,
  useGetApprovalRequestDetailsV2,
} = query(
  'getApprovalRequestDetailsV2',
  {
    module: 'approvals',
    method: 'GET',
    route: '/approvals/v2/requests/{requestId}',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * Takes `{specId}`, the id of a spec and not of a request made under it.
 */
export const {
  getApprovalSpecDetailsV2,
  getApprovalSpecDetailsV2CacheKeys,
  createGetApprovalSpecDetailsV2QueryOptions,
  useGetApprovalSpecDetailsV2,
} = query(
  'getApprovalSpecDetailsV2',
  {
    module: 'approvals',
    method: 'GET',
    route: '/approvals/v2/specs/{specId}',
    select: selectResult<unknown>,
  },
  'preview',
);

/**
 * Both levels may be missing, so `{}` and `{ overrides: {} }` fit as well. What stands in
 * `secondary_approvals` isn't checked, so a reader has to test it before relying on its form.
 */
const approvalPolicy = shape.record({
  overrides: shape.optional(
    shape.record({ secondary_approvals: shape.optional(shape.unchecked(), 'none') }),
    'none',
  ),
});

/**
 * Reads by POST. Each filter holds a list of labels, as in `{ filters: [{ label: ["a", "b"] }] }`.
 * Being an `operation`, it gives cache keys but no query options or hook here, so a component has
 * to build its own query around it.
 */
export const { getApprovalPolicies, getApprovalPoliciesCacheKeys } = operation(
  'getApprovalPolicies',
  {
    module: 'approvals',
    method: 'POST',
    route: '/organization/approval-policies',
    body: payload<{ filters: { label: string[] }[] }>(),
    select: resultIfAny(shape.ordered(shape.list(approvalPolicy))),
  },
);

/*
 * Declares the five calls of direct funding: three that set up, link and delete an account, and
 * two that create and update a deposit. Each spreads `COMMON` and adds its own route, body type
 * and selector. Setting up and linking read their answer through `directFundingAnswer`, both
 * deposit calls read theirs through `deposit`, and deleting expects no content.
 */
import { operation } from '../operation';
import { payload } from '../row';
import { resultOf, withoutContent } from '../selectors';
import * as shape from '../shape';
import { acceptedTransfer } from './fundingRecords';
import type { FundingSecondFactor } from './withdrawals';

/** What only the method's provider understands travels in `payload`, in both directions. */
export interface DirectFundingRequest {
  asset: string;
  method: string;
  payload?: Record<string, unknown>;
}

export interface DirectFundingDepositRequest extends DirectFundingRequest, FundingSecondFactor {
  amount: string;
  /** A second request with the same id makes no second deposit. */
  request_id?: string;
}

const directFundingAnswer = shape.record({
  payload: shape.optional(shape.table(shape.text), 'none'),
});

/**
 * `as const` keeps 'POST' and the parameter names as literal types instead of widening them to
 * `string`.
 */
const COMMON = {
  module: 'directFunding',
  method: 'POST',
  query: ['account_id', 'preferred_asset_name'],
} as const;

export const { directFundingInitializeAccount } = operation('directFundingInitializeAccount', {
  ...COMMON,
  route: '/direct-funding/account/initialize',
  body: payload<DirectFundingRequest>(),
  select: resultOf(directFundingAnswer),
});

export const { directFundingLinkAccount } = operation('directFundingLinkAccount', {
  ...COMMON,
  route: '/direct-funding/account',
  body: payload<DirectFundingRequest>(),
  select: resultOf(directFundingAnswer),
});

export const { directFundingDeleteAccount } = operation('directFundingDeleteAccount', {
  ...COMMON,
  route: '/direct-funding/account/delete',
  body: payload<DirectFundingRequest>(),
  select: withoutContent,
});

/**
 * Shared by creating and updating. The fallback has the same `transaction` key, so both cases can
 * be read alike, with `transaction` undefined.
 */
const deposit = shape.optional(
  shape.record({
    transaction: acceptedTransfer,
    /** Where the customer has still to approve it. */
    url: shape.optional(shape.text, 'none'),
  }),
  'unknown',
  { transaction: undefined },
);

export const { directFundingCreateDepositRequest } = operation(
  'directFundingCreateDepositRequest',
  {
    ...COMMON,
    route: '/direct-funding/deposit',
    body: payload<DirectFundingDepositRequest>(),
    select: resultOf(deposit),
  },
);

/**
 * `method` has to follow the spread: the later key wins, so 'PUT' replaces the 'POST' of `COMMON`.
 * Before the spread it would be lost, and the update would go out just like a create, as both use
 * one route.
 */
export const { directFundingUpdateDepositRequest } = operation(
  'directFundingUpdateDepositRequest',
  {
    ...COMMON,
    method: 'PUT',
    route: '/direct-funding/deposit',
    body: payload<DirectFundingRequest>(),
    select: resultOf(deposit),
  },
);

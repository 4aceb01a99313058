/*
 * Declares two reads of limits, one for peer-to-peer transfers and one for a card. Each passes a
 * record to `resultOf` as the form of its answer: the first borrows `fundingLimits` from the
 * funding records, the second uses the record declared here.
 */
import { query } from '../operation';
import { resultOf } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';
import { fundingLimits } from './fundingRecords';

/**
 * Each field is optional, so a reader must cope with any of them being absent, even a spent sum
 * that comes without its limit.
 */
const cardLimits = shape.record({
  single_spending_limit: shape.optional(shape.decimal),
  daily_spending_limit: shape.optional(shape.decimal),
  daily_spending_spent: shape.optional(shape.decimal),
  currency: shape.optional(shape.text),
  card_currency: shape.optional(shape.text),
});
export type QardLimits = TypeOf<typeof cardLimits>;

export const {
  getPeerToPeerLimit,
  getPeerToPeerLimitCacheKeys,
  createGetPeerToPeerLimitQueryOptions,
  useGetPeerToPeerLimit,
} = query('getPeerToPeerLimit', {
  module: 'p2P',
  method: 'GET',
  route: '/p2p/limits',
  query: ['asset', 'asset_class', 'account_id', 'preferred_asset_name'],
  required: true,
  select: resultOf(fundingLimits),
});

export const {
  getQardLimits,
  getQardLimitsCacheKeys,
  createGetQardLimitsQueryOptions,
  useGetQardLimits,
} = query('getQardLimits', {
  module: 'pay',
  method: 'GET',
  route: '/qard/limits',
  query: ['display_currency', 'preferred_asset_name'],
  select: resultOf(cardLimits),
});

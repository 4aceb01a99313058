/*
 * Binds the earn endpoints to the functions that do the work. Each entry pairs an API description
 * with a handler for the customer's call, and that call also serves as the Saver, since it carries
 * the world and the customer. Handlers pass on path, query and body and wrap lists in items; just
 * the switching of automatic earning checks its input here. Where amounts are converted, quoteOf
 * picks the asset.
 */
import * as api from '@frontend/zweb-internal-handlers';
import { answer, type CustomerCall } from '../../core/answer';
import { asTexts } from '../../core/input';
import { Refusal } from '../../core/refusal';
import { requireAsset } from '../market/prices';
import { estimateRewardsOf, listAllocationsOf } from './allocations';
import { hybridWalletsOf } from './hybridWallets';
import { aggregateLedgersOf, listLedgersOf } from './ledgers';
import { allocate, deallocate, pendingVaultOperations, statusOf } from './moves';
import { autoEarnSourcesOf, switchAutoEarn } from './settings';
import { describeStrategy, strategiesFor } from './strategies';

/**
 * An empty converted_asset counts as none, hence || and not ??, and the customer's own currency is
 * taken.
 */
const quoteOf = ({ query, customer }: CustomerCall) =>
  requireAsset(query.converted_asset || customer.currency);

export const earnAnswers = [
  answer(api.listStrategies, (call) => {
    // No lock type asked for means all of them.
    const wanted = asTexts(call.query.lock_type);
    return {
      items: strategiesFor(call.customer)
        .filter(({ lock_type }) => wanted.length === 0 || wanted.includes(lock_type.type))
        .map((strategy) => describeStrategy(call, strategy)),
    };
  }),
  answer(api.listAllocations, (call) => listAllocationsOf(call, quoteOf(call))),
  answer(api.estimateRewards, (call) => estimateRewardsOf(call, quoteOf(call))),
  answer(api.allocateStrategy, (call) => allocate(call, call.path.strategyId, call.body)),
  answer(api.deallocateStrategy, (call) => deallocate(call, call.path.strategyId, call.body)),
  answer(api.getAllocateStrategyStatus, (call) =>
    statusOf(call, String(call.path.strategyId), 'allocate'),
  ),
  answer(api.getDeallocateStrategyStatus, (call) =>
    statusOf(call, String(call.path.strategyId), 'deallocate'),
  ),
  answer(api.getAllocateStrategyStatusBulk, (call) => ({
    items: asTexts(call.query.strategy_ids).map((id) => ({
      strategy_id: id,
      ...statusOf(call, id, 'allocate'),
    })),
  })),
  answer(api.listHybridWallets, (call) => ({ items: hybridWalletsOf(call) })),
  answer(api.getHybridOperations, (call) => ({ operations: pendingVaultOperations(call) })),

  answer(api.getAutoAllocateStatus, autoEarnSourcesOf),
  answer(api.setAutoAllocate, (call) => {
    const sources = autoEarnSourcesOf(call);
    // Object.hasOwn accepts just the sources themselves, not names that objects inherit, such as
    // toString. One bad entry refuses the whole body before anything is switched.
    const isValid = Object.entries(call.body).every(
      ([type, isOn]) => Object.hasOwn(sources, type) && typeof isOn === 'boolean',
    );
    if (!isValid) throw new Refusal('Invalid arguments');
    switchAutoEarn(call, call.body);
    // Read again, as sources was read before the switch.
    return autoEarnSourcesOf(call);
  }),

  answer(api.listLedgers, (call) => ({ items: listLedgersOf(call, quoteOf(call)) })),
  answer(api.listLedgersAgg, (call) => ({ items: aggregateLedgersOf(call, quoteOf(call)) })),
];

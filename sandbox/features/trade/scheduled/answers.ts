/*
 * Answers the API calls for scheduled orders from state kept per world. A create or update goes
 * through a table of request ids to `save`, which has the body read into a plan, checks limit and
 * pair, writes the action and sets the clock for it. The other calls look an action up among the
 * customer's own and turn it into the API's form. Cancelling changes just the status, so a wake-up
 * already set finds the order no longer due.
 */
import * as api from '@frontend/zweb-internal-handlers';
import { answer, type CustomerCall } from '../../../core/answer';
import { asRecord, isTrue } from '../../../core/input';
import { Refusal } from '../../../core/refusal';
import { isUnkind } from '../../../core/unkind';
import { worldState } from '../../../core/world';
import type { Trader } from '../payment';
import { isIn } from '../situations';
import {
  type Action,
  actionsOf,
  actionsState,
  createActionId,
  firstRunOf,
  isListed,
} from './actions';
import { readPlan } from './readPlan';
import { toOccurrences, toScheduledAction, toStatistics } from './records';
import { wakeAt } from './running';

const MAX_ACTIVE = 10;
const PAGE_SIZE = 50;

/** What each request made; nothing where the app gave up on it before it came. */
const requestsState = worldState(() => new Map<string, Action | undefined>());

/**
 * The account id comes first, so two customers may send the same request id without sharing an
 * answer.
 */
const requestKey = ({ customer }: Trader, id: unknown) => `${customer.accountId} ${id}`;

function requireAction(call: CustomerCall): Action {
  const action = actionsOf(call).find(({ id }) => id === call.path.id);
  if (!action) throw new Refusal('Unknown scheduled action', { status: 404 });
  return action;
}

/**
 * Paused orders take no place. In the limit situation the maximum equals what is used, so even a
 * customer with none gets no further one.
 */
function limitsOf(trader: Trader) {
  const used = actionsOf(trader).filter(({ status }) => status === 'active').length;
  const max = isIn(trader, 'scheduledLimitReached') ? used : MAX_ACTIVE;
  return { used_actions: used, max_active_actions_per_user: max };
}

function save(call: CustomerCall, existing?: Action): Action {
  const { world, customer, body } = call;
  if (existing && !isListed(existing)) throw new Refusal('Scheduled action has ended');
  // The checks come before the first write, so a refused update leaves the saved order as it was.
  const plan = readPlan(call, body);
  const { used_actions, max_active_actions_per_user } = limitsOf(call);
  // An active order already holds its place and may be saved at 10 of 10; a paused one needs a
  // free place again.
  if (existing?.status !== 'active' && used_actions >= max_active_actions_per_user) {
    throw new Refusal('Too many scheduled actions');
  }
  const isOtherPair =
    existing?.order.spend !== plan.order.spend ||
    existing.order.receive !== plan.order.receive ||
    existing.bundle !== plan.bundle;
  if (existing && isOtherPair) throw new Refusal('Invalid asset pair');

  const actions = actionsState(world);
  // An update changes the existing object in place, because the action list and the request table
  // hold that same object.
  const base = existing ?? {
    id: createActionId(actions.length),
    trader: { world, customer },
    createdAt: world.now(),
    runs: [],
  };
  // Saving also resumes a paused order: error and misses start afresh, while the old runs stay and
  // keep today's buy from being repeated.
  const action: Action = Object.assign(base, plan, {
    status: 'active' as const,
    error: undefined,
    misses: 0,
    dueAt: firstRunOf(plan.trigger, { now: world.now(), runs: base.runs }),
  });
  if (!existing) actions.push(action);
  wakeAt(world, action);
  return action;
}

function saveOnce(call: CustomerCall, existing?: Action) {
  const { request_id } = asRecord(call.body);
  if (typeof request_id !== 'string')
    throw new Refusal('Invalid arguments', { field: 'request_id' });
  const requests = requestsState(call.world);
  const key = requestKey(call, request_id);
  // `has` matters here, as a key that holds undefined means the app gave up. A refusal in `save`
  // leaves no key, so the same id can be sent again.
  const action = requests.has(key) ? requests.get(key) : save(call, existing);
  if (!action) throw new Refusal('Request withdrawn');
  requests.set(key, action);
  return toScheduledAction(action);
}

const statisticsFor = ({ query }: CustomerCall, action: Action) =>
  isTrue(query.include_statistics) ? toStatistics(action) : undefined;

export const scheduledAnswers = [
  answer(api.getScheduledActionLimits, limitsOf),
  answer(api.getScheduledActions, (call) => ({
    // Which ones it leaves out is up to the backend.
    actions: actionsOf(call)
      .filter((action) => isUnkind(call.world) || isListed(action))
      .map(toScheduledAction),
  })),
  answer(api.getScheduledAction, (call) => {
    const action = requireAction(call);
    return { ...toScheduledAction(action), statistics: statisticsFor(call, action) };
  }),
  answer(api.getScheduledActionHistory, (call) => {
    const { after, limit } = call.query;
    const action = requireAction(call);
    const all = toOccurrences(action);
    // An unknown cursor gives -1 + 1 = 0, which the next line refuses; the third of five gives 3,
    // the index of the fourth.
    const start = after ? all.findIndex(({ id }) => id === after) + 1 : 0;
    if (after && start === 0) throw new Refusal('Invalid cursor', { field: 'after' });
    return {
      occurrences: all.slice(start, start + (Number(limit) || PAGE_SIZE)),
      statistics: statisticsFor(call, action),
    };
  }),
  answer(api.createScheduledAction, (call) => saveOnce(call)),
  answer(api.updateScheduledAction, (call) => saveOnce(call, requireAction(call))),
  answer(api.getScheduledActionRequest, (call) => {
    const requests = requestsState(call.world);
    const key = requestKey(call, call.path.requestId);
    const action = requests.get(key);
    // Writes the key even when nothing was found, which is what makes a later save with this id
    // fail.
    requests.set(key, action);
    return { action: action && toScheduledAction(action) };
  }),
  answer(api.cancelScheduledAction, (call) => {
    const action = requireAction(call);
    const hasEnded = isUnkind(call.world) && action.status === 'cancelled';
    if (hasEnded || action.status === 'completed') throw new Refusal('Scheduled action has ended');
    action.status = 'cancelled';
    return toScheduledAction(action);
  }),
];

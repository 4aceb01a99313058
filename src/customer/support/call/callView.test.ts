/*
 * Checks getCallView row by row, each row giving the expected view and only the fields that matter
 * to it.
 */
import { getCallView } from './callView';

type Situation = Parameters<typeof getCallView>[0];

test.each<[string, Partial<Situation>]>([
  ['loading', { loading: true }],
  ['ready', { lineStatus: 'open', callStatus: 'ready' }],
  ['closed', { lineStatus: 'closed', callStatus: 'ready' }],
  ['unavailable', {}],
  ['call', { loading: true, callStatus: 'reconnecting' }],
  // The line is read again as soon as the customer has hung up.
  ['ended', { loading: true, callStatus: 'disconnected', hasSeenCall: true }],
  ['dropped', { callStatus: 'disconnectedConnectionError', hasSeenCall: true }],
  ['ready', { lineStatus: 'open', callStatus: 'failed' }],
])('shows "%s" in %j', (view, situation) => {
  // The row is spread last and so overrides the defaults: 'failed' without hasSeenCall falls
  // through to the open line and gives 'ready'.
  expect(getCallView({ loading: false, hasSeenCall: false, ...situation })).toBe(view);
});

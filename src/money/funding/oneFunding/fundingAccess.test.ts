/*
 * Holds the access decision to a table: a row names the facts that differ from those of a customer
 * who may fund, and the exact result expected. The function is pure, so nothing is rendered or
 * mocked.
 */
import type { KycFlow } from '@frontend/kyc-flows';
import { decideFundingAccess, type FundingAccess, type FundingFacts } from './fundingAccess';

const may: FundingFacts = {
  isLocked: false,
  isVerified: true,
  mayFund: true,
  isAskedAnew: false,
  flow: undefined,
  areFlowsLoaded: true,
};
const flow = { name: 'intermediate', status: 'open', type: 'onboarding' } as KycFlow;
const pending = { ...flow, status: 'pending' } as KycFlow;

const [LEAD_ON, SUPPORT, NOTHING] = [
  'FUNDING.GATE.CONTINUE',
  'COMMON.CONTACT_SUPPORT',
  'COMMON.GOT_IT',
] as const;
/**
 * Without verification the customer is barred before `mayFund` is looked at, so these rows end in
 * “unverified” or “waiting”, not “closed”.
 */
const unverified = { isVerified: false, mayFund: false };

// The rows also fix the order of the checks. With `mayFund: false` alone the result is “closed”;
// add `isAskedAnew` and it is “loading”, since a refusal waits for fresh facts.
test.each<[string, Partial<FundingFacts>, FundingAccess]>([
  ['may', {}, { status: 'open' }],
  ['may, and is read anew', { isAskedAnew: true }, { status: 'open' }],
  ['isn’t known to be barred', { mayFund: undefined }, { status: 'open' }],
  ['is verified by now', { mayFund: false, isAskedAnew: true }, { status: 'loading' }],
  ['is verified by the flows', { ...unverified, isAskedAnew: true }, { status: 'loading' }],
  ['has just given details', { isLocked: true, isAskedAnew: true }, { status: 'loading' }],
  ['belongs to a firm', { mayFund: false }, { status: 'closed', way: SUPPORT }],
  ['has to verify', { ...unverified, flow }, { status: 'unverified', way: LEAD_ON, flow }],
  ['is reviewed', { ...unverified, flow: pending }, { status: 'waiting', way: NOTHING }],
  ['owes details', { isLocked: true, flow }, { status: 'locked', way: LEAD_ON, flow }],
  ['owes what no flow takes', { isLocked: true }, { status: 'locked', way: SUPPORT }],
  [
    'can’t be told what to verify',
    { ...unverified, areFlowsLoaded: false },
    { status: 'unverified', way: NOTHING },
  ],
])('who %s', (_, facts, access) => {
  // The row is spread last, so its facts win over the defaults. `toEqual` ignores a `flow` that is
  // undefined.
  expect(decideFundingAccess({ ...may, ...facts })).toEqual(access);
});

import { getVerificationStateOf, type KycFlow, VerificationState } from '@frontend/kyc-flows';

export interface FundingFacts {
  /** The customer owes us details, and the time for them is over. */
  isLocked: boolean;
  isVerified: boolean;
  /** False for a member of an organization whose main account moves the money. */
  mayFund: boolean | undefined;
  /** Anything of this is being read anew. */
  isAskedAnew: boolean;
  /** What there is to verify, once that is known. */
  flow: KycFlow | undefined;
  areFlowsLoaded: boolean;
}

type Way = 'COMMON.GOT_IT' | 'COMMON.CONTACT_SUPPORT' | 'FUNDING.GATE.CONTINUE';

export type FundingAccess =
  | { status: 'open' }
  | { status: 'loading' }
  | { status: 'closed' | 'locked' | 'unverified' | 'waiting'; way: Way; flow?: KycFlow };

/**
 * Whether the customer may move money, and what keeps them from it where they may not. Its sources learn
 * one after the other that a verification has ended: so none of them says "no" while one is being read.
 */
export function decideFundingAccess(facts: FundingFacts): FundingAccess {
  const { isLocked, isVerified, mayFund, isAskedAnew, flow, areFlowsLoaded } = facts;
  const isBarred = isLocked || !isVerified;
  if (!isBarred && mayFund !== false) return { status: 'open' };
  if (isAskedAnew) return { status: 'loading' };
  // With nothing to do in the app, only support knows what is missing.
  const support = areFlowsLoaded ? 'COMMON.CONTACT_SUPPORT' : 'COMMON.GOT_IT';
  // No verification opens what is closed.
  if (!isBarred) return { status: 'closed', way: support };
  if (getVerificationStateOf(flow) === VerificationState.PENDING)
    return { status: 'waiting', way: 'COMMON.GOT_IT' };
  const status = isLocked ? 'locked' : 'unverified';
  return flow ? { status, way: 'FUNDING.GATE.CONTINUE', flow } : { status, way: support };
}

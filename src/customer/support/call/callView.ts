import { type CallStatus, isCallUnderWay, isEndOfCall } from '@frontend/support-center-mobile';

interface CallSituation {
  callStatus?: CallStatus;
  lineStatus?: 'open' | 'closed';
  loading: boolean;
  /** The end of a call that went on elsewhere is old news. */
  hasSeenCall: boolean;
}

type EndView = 'ended' | 'dropped' | 'failed';
/** Of a screen that has something to say: there is no call now. */
export type MessageView = 'loading' | 'ready' | 'closed' | EndView;

const END_VIEWS: Record<'disconnected' | 'disconnectedConnectionError' | 'failed', EndView> = {
  disconnected: 'ended',
  disconnectedConnectionError: 'dropped',
  failed: 'failed',
};

/** What the call's screen shows. */
export function getCallView(situation: CallSituation): MessageView | 'call' | 'unavailable' {
  const { callStatus, lineStatus, loading, hasSeenCall } = situation;
  if (isCallUnderWay(callStatus)) return 'call';
  if (hasSeenCall && isEndOfCall(callStatus)) return END_VIEWS[callStatus];
  if (loading) return 'loading';
  if (!lineStatus) return 'unavailable';
  return lineStatus === 'open' ? 'ready' : 'closed';
}

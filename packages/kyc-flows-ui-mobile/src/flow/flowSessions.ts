import { useState } from 'react';

export interface FlowSessionOptions {
  /** Called when the run ends: after the success screen, or in its place. */
  onComplete?: () => void;
  /** False: the run ends as soon as the flow's record changes. */
  autoStepChange?: boolean;
  allowSuccessScreen?: boolean;
  [data: string]: unknown;
}

/** What the opener asked of one run of a flow. Routes carry only its id. */
export interface FlowSession extends FlowSessionOptions {
  id: string;
  flowName: string;
}

const sessions = new Map<string, FlowSession>();
let activeId: string | undefined;
let sessionCount = 0;

const getFlowSession = (id: string | undefined) => sessions.get(id ?? '');

export const flowSessionManager = {
  getFlowSession,
  getActiveFlowSession: () => getFlowSession(activeId),
  newFlowSession(flowName: string, data?: FlowSessionOptions): FlowSession {
    sessionCount += 1;
    const session = { ...data, id: `${flowName}-${sessionCount}`, flowName };
    sessions.set(session.id, session);
    return session;
  },
  setActiveFlowSessionId(id: string) {
    activeId = id;
  },
  clearActiveFlowSession() {
    activeId = undefined;
  },
  removeFlowSession(id: string) {
    sessions.delete(id);
    if (activeId === id) activeId = undefined;
  },
};

/** The session of that id, or a new one. The caller keeps the first that it got. */
export function useFlowSession(id: string | undefined, flowName: string): FlowSession {
  const [session] = useState(
    () => getFlowSession(id) ?? flowSessionManager.newFlowSession(flowName),
  );
  return session;
}

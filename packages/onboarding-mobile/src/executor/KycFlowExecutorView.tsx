/*
 * Sets up one run of a flow: the form flags outermost, then the machine, then the content that
 * draws it. Run gets a session id for the route's params, and that id ties the machine provider to
 * the session.
 */
import { FlagProvider, flowSessionManager, useFlowSession } from '@frontend/kyc-flows-ui-mobile';
import { getLogger } from '@frontend/logger';
import { useEffect } from 'react';
import { KycFlowExecutorContent } from './KycFlowExecutorContent';
import { KycFlowsMachineProvider } from './KycFlowsMachineProvider';
import type { KycFlowExecutorParams } from './routes';
import { useFormFlags } from './useFormFlags';

function Run({ params }: { params: KycFlowExecutorParams }) {
  const { id } = useFlowSession(params.flowExecutionDataId, params.flowName);
  // Without a dependency list this runs after every render, so the latest run to render holds the
  // active session.
  useEffect(() => flowSessionManager.setActiveFlowSessionId(id));
  // The session goes when the id changes or the run unmounts; whoever needs it during an exit must
  // fetch it first.
  useEffect(
    () => () => {
      getLogger('onboarding-kyc-flows').info(`Removing flow session: ${id}`);
      flowSessionManager.removeFlowSession(id);
    },
    [id],
  );
  return (
    <KycFlowsMachineProvider flowExecutionDataId={id}>
      <KycFlowExecutorContent
        flowName={params.flowName}
        reset={params.reset}
        routeParams={params}
      />
    </KycFlowsMachineProvider>
  );
}

/** Runs one flow from start to end. Navigating here with another flow's name begins a new run. */
export const KycFlowExecutorView = ({
  route: { params },
}: {
  route: { params: KycFlowExecutorParams };
}) => (
  <FlagProvider useFlags={useFormFlags}>
    <Run key={params.flowName} params={params} />
  </FlagProvider>
);

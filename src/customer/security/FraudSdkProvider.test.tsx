/*
 * Drives the telemetry hook through the app's own provider and reads what the local vendor
 * received. The component submits under one flow and switches to another at once, before the
 * session can be ready.
 */
import { localVendor, RiskFlow, useTelemetrics } from '@frontend/fraud-sdk-shared';
import { waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';

runSandbox();

function TwoFlows() {
  const { updateTelemetricsConfig, submitTelemetrics } = useTelemetrics();
  useEffect(() => {
    // The order matters: the submission sits between two flows, so a late read of the config would
    // report the second one.
    updateTelemetricsConfig({ flow: RiskFlow.SIGN_UP });
    submitTelemetrics();
    updateTelemetricsConfig({ flow: RiskFlow.TRANSACTION });
  }, [updateTelemetricsConfig, submitTelemetrics]);
  return null;
}

test('an early submission waits for the session, and keeps the flow that it was made in', async () => {
  const { unmount } = await renderApp(TwoFlows, { customer: 'demo' });
  // The array must match in length too, so exactly one submission is expected.
  await waitFor(() =>
    expect(localVendor.getSubmissions()).toMatchObject([
      { flow: 'signup', userIdHash: 'sardine-demo', environment: 'production' },
    ]),
  );
  unmount();
  // Once the app is gone, the vendor's list is empty again.
  expect(localVendor.getSubmissions()).toEqual([]);
});

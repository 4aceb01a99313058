import { useOneFundingDepHooks } from '../../context';

/** Tells the fraud checks what the customer is about to do. The flow itself stays a transaction. */
export function useSubmitTelemetrics() {
  const { updateTelemetricsConfig, submitTelemetrics } =
    useOneFundingDepHooks().useTelemetricsPartial();
  return (flow: Parameters<typeof updateTelemetricsConfig>[0]) => {
    updateTelemetricsConfig(flow);
    submitTelemetrics();
    updateTelemetricsConfig('transaction');
  };
}

import { PayPalService, PayPalServiceError } from '@frontend/paypal';
import { useMemo, useState } from 'react';
import { ERROR_THIRD_PARTY_FLOW_CLOSED_BY_USER } from './hostHooks';

const toFlowError = (error: Error) =>
  Promise.reject(
    new PayPalServiceError(error).isCancelled() ? ERROR_THIRD_PARTY_FLOW_CLOSED_BY_USER : error,
  );

export function useConnectPayPal() {
  const [isLoading, setIsLoading] = useState(false);
  const steps = useMemo(() => {
    const whileLoading = (step: Promise<string>) => {
      setIsLoading(true);
      return step.finally(() => setIsLoading(false));
    };
    return {
      getDeviceData: async (clientToken: string, riskCorrelationId: string) => ({
        device_data: await whileLoading(
          PayPalService.collectPayPalDeviceData({ clientToken, riskCorrelationId }),
        ),
      }),
      getNonceToken: async (clientToken: string) => ({
        nonce_token: await whileLoading(
          PayPalService.tokenizePayPalAccount({ clientToken }).catch(toFlowError),
        ),
      }),
    };
  }, []);
  return { isLoading, ...steps };
}

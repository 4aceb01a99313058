import { VORLAN_IAPI_URL } from '@frontend/app-core';
import { openProviderPage } from '@frontend/linking';
import type { PayPalModule } from './types';

export const developmentPage: PayPalModule = {
  async tokenizePayPalAccount({ clientToken }) {
    const answer = await openProviderPage(`${VORLAN_IAPI_URL}/sandbox/payment/${clientToken}`);
    if (!answer || answer === 'refused') throw new Error(answer ?? 'cancelled');
    return answer;
  },
  collectPayPalDeviceData: async ({ riskCorrelationId }) =>
    JSON.stringify({ correlation_id: riskCorrelationId }),
};

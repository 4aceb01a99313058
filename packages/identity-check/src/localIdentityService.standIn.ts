import { VORLAN_IAPI_URL } from '@frontend/app-core';
import { showAlert } from '@frontend/design-system-ui-kit-mobile';
import type { IdentityService } from './types';

const FIELDS = { 'selected-id-class': 'pp', 'selected-country-code': 'US' };

const askForOutcome = () =>
  new Promise<'passed' | 'failed' | 'left'>((resolve) =>
    showAlert({
      title: 'Identity check',
      body: 'This stands in for the identity service, which would ask for a document and a selfie. Choose how it ends.',
      buttons: [
        { text: 'Pass the check', onPress: () => resolve('passed') },
        { text: 'Fail the check', onPress: () => resolve('failed') },
        { text: 'Leave', style: 'cancel', onPress: () => resolve('left') },
      ],
    }),
  );

/** Tells the development backend the verdict, as the service would. No other backend listens. */
export const localIdentityService: IdentityService = async ({ inquiryId }) => {
  const outcome = await askForOutcome();
  if (outcome === 'left') return { type: 'cancelled' };
  const inquiry = `${VORLAN_IAPI_URL}/sandbox/inquiries/${encodeURIComponent(inquiryId)}`;
  const { status } = await fetch(`${inquiry}/${outcome}`, { method: 'POST' });
  if (status !== 204) throw new Error(`The verdict was answered with status ${status}`);
  return outcome === 'passed'
    ? { type: 'completed', inquiryId, fields: FIELDS }
    : { type: 'failed', inquiryId };
};

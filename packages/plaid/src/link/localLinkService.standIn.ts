import { VORLAN_IAPI_URL } from '@frontend/app-core';
import { showAlert } from '@frontend/design-system-ui-kit-mobile';
import type { LinkService, LinkSuccess } from './types';

const FAILURE = { errorCode: 'INVALID_CREDENTIALS', errorMessage: 'The session has failed' };

const askForOutcome = () =>
  new Promise<'passed' | 'failed' | 'left'>((resolve) =>
    showAlert({
      title: 'Plaid',
      body: 'This stands in for Plaid, where you would sign in to your bank or confirm who you are. Choose how it ends.',
      buttons: [
        { text: 'Succeed', onPress: () => resolve('passed') },
        { text: 'Fail', onPress: () => resolve('failed') },
        { text: 'Leave', style: 'cancel', onPress: () => resolve('left') },
      ],
    }),
  );

/** The development backend plays Plaid's servers too. No other backend listens. */
async function pass(token: string): Promise<LinkSuccess> {
  const url = `${VORLAN_IAPI_URL}/sandbox/plaid/${encodeURIComponent(token)}/passed`;
  const response = await fetch(url, { method: 'POST' });
  if (!response.ok) throw new Error(`The link token was answered with status ${response.status}`);
  return response.json();
}

export const localLinkService: LinkService = async ({ token, product = 'bank' }, listeners) => {
  const announce = (eventName: string) => listeners.onEvent({ eventName, metadata: {} });
  return {
    submit: async () => announce(product === 'layer' ? 'LAYER_READY' : 'LAYER_NOT_AVAILABLE'),
    async open() {
      const outcome = await askForOutcome();
      if (product === 'identity' && outcome !== 'left') {
        announce(`IDENTITY_VERIFICATION_${outcome === 'passed' ? 'PASS' : 'FAIL'}_SESSION`);
      }
      if (outcome === 'passed') listeners.onSuccess(await pass(token));
      else listeners.onExit({ error: outcome === 'failed' ? FAILURE : undefined, metadata: {} });
    },
  };
};

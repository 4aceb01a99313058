/*
 * Gives a test a passkey without going through the app's settings. The authenticator has to be
 * added to the page's browser session first, since `registerPasskey` asks the browser for a
 * credential and needs something to answer. The registration then goes through the account's own
 * routes, with the session cookie that the page and its requests share.
 */
import type { CDPSession, Page } from '@playwright/test';
import { DEMO_PASSWORD } from '../../sandbox/seeds/customers';

/** Gives the browser an authenticator of its own, whose owner always says yes. */
export async function addVirtualAuthenticator(devTools: CDPSession) {
  // An authenticator can be added only once this domain is enabled.
  await devTools.send('WebAuthn.enable');
  const { authenticatorId } = await devTools.send('WebAuthn.addVirtualAuthenticator', {
    options: {
      protocol: 'ctap2',
      transport: 'internal',
      hasResidentKey: true,
      hasUserVerification: true,
      isUserVerified: true,
    },
  });
  // Lets a test have the owner refused later on, with the same authenticator and its passkeys
  // kept.
  return {
    setUserVerified: (isUserVerified: boolean) =>
      devTools.send('WebAuthn.setUserVerified', { authenticatorId, isUserVerified }),
  };
}

/** Before the app is opened, and for a demo customer without a second factor. */
export async function registerPasskey(page: Page, customer = 'demo'): Promise<void> {
  const session = await page.request.post('/sandbox/sessions', { data: { customer } });
  // A credential belongs to an origin, so the page must stand on the app's before it creates one.
  // The `origin` header is read from there too.
  await page.goto('/sandbox/outbox');
  const headers = {
    'x-csrf-token': (await session.json()).csrfToken,
    origin: new URL(page.url()).origin,
  };
  const post = async (route: string, data: object) => {
    // A refused request throws here, instead of failing later on a missing `result`.
    const options = { headers, data, failOnStatusCode: true };
    return (await (await page.request.post(`/api/internal/account/${route}`, options)).json())
      .result;
  };
  const { token } = await post('step-up/two-factor', { password: DEMO_PASSWORD });
  const { challenge } = await post('settings/mfa/main', { step_up: token, type: 'webauthn' });
  // Runs in the page, where the authenticator answers. The credential comes back as JSON text,
  // since the object itself would not survive the way out.
  const code = await page.evaluate(async (options) => {
    const publicKey = PublicKeyCredential.parseCreationOptionsFromJSON(options);
    return JSON.stringify(await navigator.credentials.create({ publicKey }));
  }, challenge);
  await post('settings/mfa/main/confirm', { step_up: token, code });
}

import { deviceInfo } from '@frontend/device-info';
import { fetchInTime } from '@frontend/zweb-request';
import { sha256 } from '@noble/hashes/sha2.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import { base64urlnopad } from '@scure/base';
import { openAuthSessionAsync } from 'expo-web-browser';
import { createUrlSafeNonce } from '../idToken';
import type { ProviderPort } from './types';

const PAGE = 'https://accounts.google.com/o/oauth2/v2/auth';
const TOKEN_ENDPOINT = 'https://oauth2.googleapis.com/token';

async function redeem(fields: Record<string, string>): Promise<string> {
  const answer = await fetchInTime(TOKEN_ENDPOINT, {
    method: 'POST',
    headers: { 'content-type': 'application/x-www-form-urlencoded' },
    body: String(new URLSearchParams({ grant_type: 'authorization_code', ...fields })),
  });
  // A parser's message would quote the answer, tokens and all.
  const { id_token } = await answer.json().catch(() => ({}));
  if (typeof id_token !== 'string') throw new Error(`No token, with status ${answer.status}`);
  return id_token;
}

/**
 * Google's own page in the system's browser, since its library for phones can't carry a nonce. Any
 * app may claim the way back, so the code that takes it is of no use without the verifier.
 */
export const googlePage = (client_id: string): ProviderPort => ({
  async requestIdToken(nonce) {
    const redirect_uri = `${deviceInfo.bundleId}:/identity`;
    const state = createUrlSafeNonce();
    const code_verifier = createUrlSafeNonce();
    const query = new URLSearchParams({
      client_id,
      redirect_uri,
      response_type: 'code',
      scope: 'openid email',
      prompt: 'select_account',
      nonce,
      state,
      code_challenge: base64urlnopad.encode(sha256(utf8ToBytes(code_verifier))),
      code_challenge_method: 'S256',
    });
    const result = await openAuthSessionAsync(`${PAGE}?${query}`, redirect_uri);
    if (result.type !== 'success') return undefined;

    const answer = new URLSearchParams(/\?([^#]*)/.exec(result.url)?.[1] ?? '');
    if (answer.get('state') !== state) throw new Error('The answer belongs to another request');
    if (answer.get('error') === 'access_denied') return undefined;
    const code = answer.get('code');
    if (!code) throw new Error(`The request was refused: ${answer.get('error')}`);
    return redeem({ client_id, redirect_uri, code, code_verifier });
  },
});

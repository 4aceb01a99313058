import { createHash } from 'node:crypto';
import { openAuthSessionAsync } from 'expo-web-browser';
import { googlePage } from './googlePage';

jest.mock('expo-web-browser', () => ({ openAuthSessionAsync: jest.fn() }));

const redeem = jest.fn();
let asked: URLSearchParams;

/** The page ends with these fields, and with the request's own state unless they name another. */
function ask(fields: Record<string, string>) {
  (openAuthSessionAsync as jest.Mock).mockImplementation(async (url: string, back: string) => {
    asked = new URL(url).searchParams;
    const answer = new URLSearchParams({ state: String(asked.get('state')), ...fields });
    return { type: 'success', url: `${back}?${answer}#` };
  });
  return googlePage('client').requestIdToken('digest');
}

beforeEach(() => {
  redeem.mockReset().mockResolvedValue({ json: async () => ({ id_token: 'token' }) });
  globalThis.fetch = redeem;
});

test('the page gets the nonce, and its code is redeemed with the verifier it never saw', async () => {
  expect(await ask({ code: '4/code' })).toBe('token');
  const sent = new URLSearchParams(redeem.mock.calls[0][1].body);
  const verifier = String(sent.get('code_verifier'));
  expect(sent.get('code')).toBe('4/code');
  expect(asked.get('nonce')).toBe('digest');
  expect(asked.get('code_challenge')).toBe(
    createHash('sha256').update(verifier).digest('base64url'),
  );
  expect(String(asked)).not.toContain(verifier);
});

test('a refusal is a cancellation, and the answer to another request is never redeemed', async () => {
  expect(await ask({ error: 'access_denied' })).toBeUndefined();
  await expect(ask({ code: 'planted', state: 'other' })).rejects.toThrow('another request');
  expect(redeem).not.toHaveBeenCalled();
});

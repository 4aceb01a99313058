import { createCipheriv, pbkdf2Sync, randomBytes } from 'node:crypto';
import type { Page } from '@playwright/test';

/** The app's `encryptWithPasscode`, which cannot be loaded without the app's platform. */
export function encrypt(text: string, passcode: string, { isRandom = false } = {}): string {
  const [version, rounds] = isRandom ? ['v2', 1] : ['v1', 10_000];
  const [salt, nonce] = [randomBytes(16), randomBytes(12)];
  const key = pbkdf2Sync(passcode, salt, rounds, 32, 'sha256');
  const cipher = createCipheriv('aes-256-gcm', key, nonce);
  const sealed = Buffer.concat([cipher.update(text), cipher.final(), cipher.getAuthTag()]);
  return [version, ...[salt, nonce, sealed].map((bytes) => bytes.toString('hex'))].join('.');
}

/** Each field of a stored slice is a JSON text of its own. */
function toStoredSlice(fields: object): string {
  const entries = Object.entries({ ...fields, _persist: { version: 0, rehydrated: true } });
  return JSON.stringify(
    Object.fromEntries(entries.map(([name, value]) => [name, JSON.stringify(value)])),
  );
}

/**
 * Starts the app at a path as a demo customer, named by username or address, who has signed in on
 * this device before. No second factor or approval is asked for.
 */
export async function openAs(page: Page, customer = 'demo', path = '/'): Promise<void> {
  const answer = await page.request.post('/sandbox/sessions', { data: { customer } });
  if (!answer.ok()) throw new Error(`There is no demo customer "${customer}"`);
  const { id, csrfToken } = await answer.json();
  const metadata = {
    'persist:authenticationEncrypted': toStoredSlice({ csrfAuthToken: csrfToken }),
  };
  const seeding = await page.addInitScript((items) => void Object.assign(localStorage, items), {
    'persistent\\persist:auth': toStoredSlice({ authenticated: true }),
    'cache-purging\\meta': encrypt(JSON.stringify(metadata), id, { isRandom: true }),
  });
  await page.goto(path);
  // From here on, a reload finds what the app itself has stored.
  await seeding.dispose();
  await page.getByRole('heading').or(page.getByRole('button')).first().waitFor();
}

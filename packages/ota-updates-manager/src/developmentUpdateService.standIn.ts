/*
 * Stands in for the phone's update service during development by asking a sandbox backend for the
 * newest manifest. The manifest's signature is checked before its text is parsed, and one that was
 * already applied counts as no update. A download keeps the manifest in memory; a restart stores
 * it and reloads the app.
 */
import { VORLAN_IAPI_URL } from '@frontend/app-core';
import { isRecord } from '@frontend/guards';
import { defineStoredValue } from '@frontend/storage';
import { reloadAppAsync } from 'expo';
import type { OtaUpdateService } from './types';

const RELEASES = `${VORLAN_IAPI_URL}/sandbox/updates`;
const ALGORITHM = { name: 'RSASSA-PKCS1-v1_5', hash: 'SHA-256' };

/** What the last restart applied: the scripts themselves are always the newest here. */
const applied = defineStoredValue<Record<string, unknown>>('developmentOtaUpdate', {
  default: {},
  owner: 'device',
});

let downloaded: Record<string, unknown> | undefined;

async function get(address: string): Promise<Response> {
  const response = await fetch(`${RELEASES}/${address}`);
  if (!response.ok) throw new Error(`The update service answered with status ${response.status}`);
  return response;
}

const toBytes = (base64: string) =>
  Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));

async function isSigned(text: string, header: string | null): Promise<boolean> {
  // The three parts must come in this order and form; otherwise nothing matches and the text
  // counts as unsigned.
  const signature = /sig="([^"]+)", keyid="main", alg="rsa-v1_5-sha256"/.exec(header ?? '')?.[1];
  if (!signature) return false;
  const certificate = await (await get('certificate')).json();
  const key = await crypto.subtle.importKey('jwk', certificate, ALGORITHM, false, ['verify']);
  return crypto.subtle.verify(ALGORITHM, key, toBytes(signature), new TextEncoder().encode(text));
}

async function readNewest(): Promise<Record<string, unknown> | undefined> {
  const response = await get('manifest');
  const text = await response.text();
  // An empty body means that there is nothing to offer.
  if (!text) return undefined;
  if (!(await isSigned(text, response.headers.get('expo-signature')))) {
    throw new Error('The update is not signed by its maker');
  }
  const manifest: unknown = JSON.parse(text);
  return isRecord(manifest) && manifest.id !== applied.get().id ? manifest : undefined;
}

/** Plays the phone's own part against the development backend, signatures included. */
export const developmentUpdateService: OtaUpdateService = {
  isEnabled: true,
  // A getter, so that each read gives the manifest stored at that moment.
  get manifest() {
    return applied.get();
  },
  async check() {
    const manifest = await readNewest();
    return manifest && { manifest };
  },
  async download() {
    // The manifest is read anew, so it may be newer than the one that check() returned.
    downloaded = await readNewest();
    await get('scripts');
    return downloaded !== undefined;
  },
  async restart() {
    // Storing comes first, since the reload ends the running scripts.
    if (downloaded) applied.set(downloaded);
    await reloadAppAsync();
  },
};

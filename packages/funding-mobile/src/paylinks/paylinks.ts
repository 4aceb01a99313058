import { PUBLIC_WEB_HOST } from '@frontend/linking';
import { fundingStorage } from './fundingStorage';

export const FS_PAYLINKS_KEY = 'paylinks';

/** By the reference id of their transfer. */
type Paylinks = Record<string, string>;

export function getStoredPaylinks(): Paylinks {
  if (!fundingStorage.contains(FS_PAYLINKS_KEY)) return {};
  try {
    return { ...JSON.parse(fundingStorage.getString(FS_PAYLINKS_KEY) ?? '') };
  } catch {
    fundingStorage.delete(FS_PAYLINKS_KEY);
    return {};
  }
}

function write(paylinks: Paylinks): void {
  if (Object.keys(paylinks).length === 0) fundingStorage.delete(FS_PAYLINKS_KEY);
  else fundingStorage.set(FS_PAYLINKS_KEY, JSON.stringify(paylinks));
}

export const storePaylinkForTransaction = (refId: string, paylink: string): void =>
  write({ ...getStoredPaylinks(), [refId]: paylink });

export const getPaylinkForTransaction = (refId: string): string | null =>
  getStoredPaylinks()[refId] || null;

export function removePaylink(refId: string): void {
  const { [refId]: removed, ...others } = getStoredPaylinks();
  if (removed) write(others);
}

export function removeNonPendingPaylinksFromStorage(pending: readonly { ref_id: string }[]): void {
  const stored = getStoredPaylinks();
  // An empty list may only not have loaded yet.
  if (pending.length === 0) return;
  const pendingIds = new Set(pending.map(({ ref_id }) => ref_id));
  for (const refId of Object.keys(stored)) if (!pendingIds.has(refId)) removePaylink(refId);
}

/** The code's second half stands in the fragment, which a browser sends to no server. */
export function createPaylinkFromCode(code: string): string {
  const [path = '', fragment = ''] = code.split('-');
  return `${PUBLIC_WEB_HOST}/pay/${path}#${fragment}`;
}

import { isRecord } from '@frontend/guards';
import type { Manifest, OtaUpdateState, OtaUpdateType } from './types';

/** An update carries the settings of the app that it was built from. */
const INDEX_PATH = ['extra', 'expoClient', 'extra', 'otaUpdateCriticalIndex'];

/** A manifest without one is no more critical than the first build. */
export function getCriticalIndex(manifest: Manifest): number {
  const index = INDEX_PATH.reduce<unknown>(
    (value, key) => (isRecord(value) ? value[key] : undefined),
    manifest,
  );
  return Number(index) || 0;
}

export const getUpdateType = ({
  currentManifest,
  nextManifest,
}: {
  currentManifest: Manifest;
  nextManifest: Manifest;
}): OtaUpdateType =>
  getCriticalIndex(nextManifest) - getCriticalIndex(currentManifest) >= 1 ? 'forced' : 'suggested';

const BLOCKING: readonly OtaUpdateState['status'][] = [
  'available',
  'downloading',
  'pending',
  'error',
];

export const shouldShowBlockingForceUpdateScreen = ({ status, type }: OtaUpdateState): boolean =>
  type === 'forced' && BLOCKING.includes(status);

import type { DeviceTrustOption, DeviceTrustProcesses } from '@frontend/zweb-internal-handlers';

export function readTrustOptions(options: readonly DeviceTrustOption[] = []) {
  const persona = options.find((option) => option.type === 'persona');
  return {
    trustedPasskeys: options
      .flatMap((option) => (option.type === 'tfa' ? option.factors : []))
      .map((factor) => ({ ...factor, type: 'webauthn' as const })),
    ubos: persona?.ubos,
    canVerifyWithPersona: persona !== undefined,
    canVerifyManually: options.some(({ type }) => type === 'manual'),
  };
}

const statusesOf = ({ processes, current_device_id }: DeviceTrustProcesses, type: string) =>
  processes
    .filter((process) => process.device_id === current_device_id)
    .filter((process) => process.process_type.type === type)
    .map(({ status }) => status);

export const hasOpenManualReview = (list: DeviceTrustProcesses): boolean =>
  statusesOf(list, 'manual').some((status) => status === 'initialized' || status === 'ready');

/**
 * Nobody promises the order of the list, and earlier checks stay in it: one that was left, or that failed.
 * Beside one that has only begun, a failure may be of the try before, until the backend has surely heard
 * how this one went.
 */
export function hasIdentityCheckFailed(list: DeviceTrustProcesses, isHeardOf: boolean): boolean {
  const statuses = statusesOf(list, 'persona');
  if (!statuses.includes('failed') || statuses.includes('ready')) return false;
  return isHeardOf || !statuses.includes('initialized');
}

export const getInitials = (name: string): string =>
  name
    .split(/\s+/)
    .filter(Boolean)
    .slice(0, 2)
    .map(([first]) => first)
    .join('')
    .toUpperCase();

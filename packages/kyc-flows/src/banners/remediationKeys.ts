import { useNow } from '@frontend/hooks';
import type { KycFlow } from '@frontend/zweb-internal-handlers';
import { useStoredKycValue } from './storedKycValues';

type Exists = (key: string) => boolean;
type Flow = Partial<KycFlow> | undefined;

const FALLBACK = 'fallback_remediation';
const DISMISSAL_MS = 86_400_000;

const toLangKey = (parts: string[]) => `kycFlows:${parts.join('.')}`;

export function getRemediationLangKeysByPriority(flow: Flow): string[][] {
  const { name = '', title = '', status = '' } = flow ?? {};
  return [[name, title, status], [name, title], [name], [FALLBACK, status], [FALLBACK]];
}

const getMatchingCandidate = (flow: Flow, exists: Exists) =>
  getRemediationLangKeysByPriority(flow).find(
    (parts) => exists(toLangKey(parts)) || exists(`${toLangKey(parts)}.Banner.Title`),
  ) ?? [FALLBACK];

export function getRemediationLangKey(flow: Flow, exists: Exists): string {
  const key = toLangKey(getMatchingCandidate(flow, exists));
  const { is_stage_1_locked, is_stage_2_locked } = flow?.context?.tarsel ?? {};
  if (is_stage_2_locked === true)
    return exists(`${key}_stage2Locked.Banner.Title`) ? `${key}_stage2Locked` : key;
  return is_stage_1_locked === true ? 'kycFlows:tarsel_remediation.tarsel_account_restricted' : key;
}

export const getRemediationStorageKey = (flow: Flow, exists: Exists, suffix: string): string =>
  ['onboarding', flow?.type, ...getMatchingCandidate(flow, exists), suffix].join('-');

/** A dismissal lasts a day. */
export function useDismissedRemediationModal(flow: Flow, exists: Exists, suffix: string) {
  const [times, setTimes] = useStoredKycValue<Record<string, number>>('remediationModalDismissed');
  const key = getRemediationStorageKey(flow, exists, suffix);
  const now = useNow();
  return {
    isDismissed: (times?.[key] ?? Number.NEGATIVE_INFINITY) > now - DISMISSAL_MS,
    dismiss: () => setTimes((stored) => ({ ...stored, [key]: Date.now() })),
  };
}

import type { KycFlow } from '@frontend/zweb-internal-handlers';
import { isFlowDue } from '../kycFlow';
import { useOnboardingConfig } from '../OnboardingUIProvider';
import { useStoredKycArray } from './storedKycValues';

export const getDismissedKey = ({ type, name, title }: KycFlow) => [type, name, title].join('-');

export const getIsFlowDismissed = (keys: readonly string[], flow: KycFlow | undefined): boolean =>
  flow !== undefined && keys.includes(getDismissedKey(flow));

const useDismissedKeys = () =>
  useStoredKycArray<string>('optionalBannerDismissedIds', { unique: true });

export function useIsOptionalBannerDismissed(flow: KycFlow | undefined) {
  const [keys, setKeys] = useDismissedKeys();
  const dismiss = () => {
    if (flow) setKeys((stored) => [...stored, getDismissedKey(flow)]);
  };
  return [getIsFlowDismissed(keys, flow), dismiss] as const;
}

/** In the order of the configuration. */
export function useActiveKycOptionalBanners() {
  'use no memo'; // The compiler can't know that the configured hook never changes.
  const { optionalBanners, useKycFlows } = useOnboardingConfig();
  const { kycFlows = [] } = useKycFlows();
  const [keys] = useDismissedKeys();
  const flows = kycFlows.filter((flow) => isFlowDue(flow) && !getIsFlowDismissed(keys, flow));
  return optionalBanners.flatMap(({ predicate, banner }) =>
    flows.filter(predicate).map((flow) => ({ flow, bannerComponent: () => banner(flow) })),
  );
}

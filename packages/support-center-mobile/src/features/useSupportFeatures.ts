import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useSelector } from 'react-redux';
import { type readUserFeatures, useReadUserFeatures } from '../operations';
import {
  ContactUsFeature,
  LimitedAccountFeature,
  SUPPORT_CENTER_FEATURE_KEYS,
  SUPPORT_CENTER_FEATURES_STALE_TIME,
  SupportTierFeature,
} from './featureKeys';

type Answer = Awaited<ReturnType<typeof readUserFeatures>>;

export type SupportTier = 'vip' | 'xl' | 's';

interface Settings<Selected> {
  selectFn: (answer: Answer) => Selected;
  enabled?: boolean;
}

/** What the backend grants the account, by one query that all of the support centre shares. */
export function useSupportFeatures<Selected>({ selectFn, enabled = true }: Settings<Selected>) {
  const isSignedIn = useSelector(isAuthenticatedSelector);
  const { data, isLoading } = useReadUserFeatures({
    params: { query: { keys: SUPPORT_CENTER_FEATURE_KEYS } },
    options: {
      enabled: enabled && isSignedIn,
      select: selectFn,
      staleTime: SUPPORT_CENTER_FEATURES_STALE_TIME,
    },
  });
  return { data, isLoading };
}

const listOf = ({ data }: Answer): readonly string[] => data?.result?.features ?? [];

const selectChannels = (answer: Answer) => ({
  hasVoice: listOf(answer).includes(ContactUsFeature.Voice),
  isChatEligible: listOf(answer).includes(ContactUsFeature.Chat),
});

export function useContactOptions({ voiceEnabled }: { voiceEnabled: boolean }) {
  const { data, isLoading } = useSupportFeatures({ selectFn: selectChannels });
  return {
    isVoiceEligible: voiceEnabled && data?.hasVoice === true,
    isChatEligible: data?.isChatEligible === true,
    isLoading,
    /** False as well while nobody is signed in, and after a failure. */
    isKnown: data !== undefined,
  };
}

/** Whether the customer may write in the chat. What is unknown takes it from nobody. */
export function useHasChat(): boolean {
  const isLimited = useBooleanFlag('dynamicContactChannelEnabled');
  const { data } = useSupportFeatures({ selectFn: selectChannels, enabled: isLimited });
  return !isLimited || data?.isChatEligible !== false;
}

const selectIsRestricted = (answer: Answer) =>
  listOf(answer).includes(LimitedAccountFeature.LimitedAccountScamVictim);

/** Whether the account is limited because its owner may be the victim of a scam. */
export function useRestrictedAccountActive({ enabled = false } = {}): boolean {
  const { data } = useSupportFeatures({ selectFn: selectIsRestricted, enabled });
  return enabled && data === true;
}

export function selectTier(answer: Answer): SupportTier {
  const features = listOf(answer);
  if (features.includes(SupportTierFeature.Vip)) return 'vip';
  return features.includes(SupportTierFeature.Xl) ? 'xl' : 's';
}

export function useSupportTier(): { tier: SupportTier; isLoading: boolean } {
  const { data: tier = 's', isLoading } = useSupportFeatures({ selectFn: selectTier });
  return { tier, isLoading };
}

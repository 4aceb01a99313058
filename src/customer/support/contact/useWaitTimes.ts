import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useGetSupportWaitTimes, useSupportTier } from '@frontend/support-center-mobile';
import { useSelector } from 'react-redux';

/** The desk's group that answers each tier. */
const GROUPS = {
  vip: process.env.EXPO_PUBLIC_SUPPORT_GROUP_VIP || 'vip',
  xl: process.env.EXPO_PUBLIC_SUPPORT_GROUP_XL || 'xl',
  s: process.env.EXPO_PUBLIC_SUPPORT_GROUP_S || 's',
};

/** In how many minutes an answer comes now, by channel; nothing where that isn't known. */
export function useWaitTimes(): { chat?: number; voice?: number } {
  const isShown = useBooleanFlag('enableWaitingTimes');
  const isSignedIn = useSelector(isAuthenticatedSelector);
  const { tier, isLoading } = useSupportTier();
  const { data } = useGetSupportWaitTimes({
    params: { query: { externalGroupId: GROUPS[tier] } },
    options: { enabled: isShown && isSignedIn && !isLoading },
  });
  if (!isShown) return {};
  return Object.fromEntries(
    data?.wait_times.map(({ channel, seconds }) => [
      channel,
      Math.max(Math.ceil(seconds / 60), 1),
    ]) ?? [],
  );
}

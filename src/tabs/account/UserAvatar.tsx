/*
 * Draws the user's avatar from their paytag, or from their email while there is no paytag, and
 * lays the membership badge over it for an active plan. Both texts pass through `toName`, which
 * drops a domain and turns separators into spaces.
 */
import { useSpacingStyle } from '@frontend/design-system-core';
import { Avatar, type AvatarProps } from '@frontend/design-system-ui-kit-mobile';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { accountSettingsSelector } from '@frontend/monorepo-user-account-legacy';
import { useGetPaytag } from '@frontend/zweb-internal-handlers';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { GoldenBadge, useUserHasSubscription } from '../../customer/membershipStatus';

/**
 * One hour, during which a fetched paytag counts as fresh.
 */
const STALE_TIME_MS = 3_600_000;

/** "dana.moss" reads as "dana moss", of which the avatar takes the initials. */
const toName = (handle = '') => handle.replace(/@.*/, '').replace(/[._+-]+/g, ' ');

/** A member's has the membership's badge. */
export function UserAvatar(props: Omit<AvatarProps, 'text'>) {
  // Spacing goes to the outer view and the rest to the avatar, so a margin moves avatar and badge
  // together.
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const enabled = useSelector(isAuthenticatedSelector);
  const { data } = useGetPaytag({ options: { enabled, staleTime: STALE_TIME_MS } });
  const email = useSelector(accountSettingsSelector)?.email;
  const { hasActiveSubscriptionPlan } = useUserHasSubscription();
  return (
    <View style={[styles.frame, spacingStyle]}>
      <Avatar {...restProps} text={toName(data?.paytag || email)} />
      {hasActiveSubscriptionPlan && <GoldenBadge size={props.size} />}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { alignSelf: 'center' } });

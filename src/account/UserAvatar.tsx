/*
 * Shows the customer's avatar with initials drawn from the e-mail address in the account settings,
 * and lays the golden badge on it while a subscription plan is active.
 */
import { useSpacingStyle } from '@frontend/design-system-core';
import { Avatar, type AvatarProps } from '@frontend/design-system-ui-kit-mobile';
import { accountSettingsSelector } from '@frontend/monorepo-user-account-legacy';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useUserHasSubscription } from '../membership';
import { GoldenBadge } from '../membership/GoldenBadge';

/** "dana.moss@…" reads as "dana moss", of which the avatar takes the initials. */
const toName = (email = '') => email.replace(/@.*/, '').replace(/[._+-]+/g, ' ');

/** A member's has the membership's badge. */
export function UserAvatar(props: Omit<AvatarProps, 'text'>) {
  // Spacing goes to the frame and the other props to the avatar, so that margins surround avatar
  // and badge together.
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const name = toName(useSelector(accountSettingsSelector)?.email);
  const { hasActiveSubscriptionPlan } = useUserHasSubscription();
  return (
    <View style={[styles.frame, spacingStyle]}>
      <Avatar {...restProps} text={name} />
      {hasActiveSubscriptionPlan && <GoldenBadge size={props.size} />}
    </View>
  );
}

/**
 * Without this, a column parent could stretch the frame to its full width.
 */
const styles = StyleSheet.create({ frame: { alignSelf: 'center' } });

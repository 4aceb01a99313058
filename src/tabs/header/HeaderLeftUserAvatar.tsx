/*
 * Renders the avatar at the start of the nav bar, with a dot when something waits for the
 * customer. Where the account route is available it is a button that opens the account; elsewhere
 * the visitor's avatar takes its place. The badge wraps both.
 */
import { DotBadge, type DotBadgeProps } from '@frontend/design-system-ui-kit-mobile';
import { useZendeskMessagingState } from '@frontend/support-center-mobile';
import { useSelector } from 'react-redux';
import { useOptionalRoute } from '../../base/navigation';
import { hasViewedLaunchpadSelector } from '../../base/preferences';
import { VisitorAvatar } from '../../components/NavBar';
import { useTranslation } from '../../components/texts';
import { useTriggerHapticFeedback } from '../../markets/markets';
import { UserAvatar } from '../account';
import { useIsLaunchpadOffered, useLaunchpadProgress } from '../launchpad';

/** Opens the account. Its dot tells of an answer from support, or of first steps not yet seen. */
export function HeaderLeftUserAvatar(props: Pick<DotBadgeProps, 'position' | 'tone'>) {
  const { t } = useTranslation();
  const openAccount = useOptionalRoute('Account');
  const triggerHaptic = useTriggerHapticFeedback();
  const hasUnreadMessages = useZendeskMessagingState().unreadMessageCount > 0;
  const hasViewed = useSelector(hasViewedLaunchpadSelector);
  // The hook must stay on the left of `&&`. Behind `!hasViewed` it would be skipped in some
  // renders, which breaks React's order of hooks.
  const isLaunchpadNew = useIsLaunchpadOffered() && !hasViewed;
  // Progress is only enabled while the steps are offered and not yet viewed.
  const { hasCompletedAllSteps } = useLaunchpadProgress({ enabled: isLaunchpadNew });
  // Unread messages show the dot by themselves. The first steps show it only while they are new
  // and at least one is still open, so finishing them all or viewing them removes it.
  return (
    <DotBadge {...props} hide={!hasUnreadMessages && !(isLaunchpadNew && !hasCompletedAllSteps)}>
      {openAccount ? (
        <UserAvatar
          accessibilityLabel={t(
            hasUnreadMessages ? 'ACCESSIBILITY.NAVBAR.AVATAR_UNREAD_LABEL' : 'ACCOUNT.TITLE',
          )}
          size="sm"
          onPress={() => {
            triggerHaptic('selection');
            openAccount(undefined);
          }}
        />
      ) : (
        <VisitorAvatar />
      )}
    </DotBadge>
  );
}

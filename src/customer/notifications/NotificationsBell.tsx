import { useTap } from '@frontend/app-core';
import { useRereadWhileShown } from '@frontend/hooks';
import { useListUserNotificationsInfiniteQuery } from '@frontend/notifications';
import { useOptionalRoute } from '../../base/navigation';
import { DotBadgeBell } from '../../components/NavBar';

import { hasAnyUnreadContentCard$ } from './unreadContentCards';

function CustomerBell() {
  const { data, refetch } = useListUserNotificationsInfiniteQuery();
  const hasUnreadCard = useTap(hasAnyUnreadContentCard$);
  useRereadWhileShown(() => refetch({ cancelRefetch: false }));
  const hasUnreadThread = Boolean(data?.pages[0]?.data?.result?.unread_count);
  return <DotBadgeBell hide={!hasUnreadThread && !hasUnreadCard} />;
}

/** The bell, with its dot while anything is unread. A visitor has none, and asks for nothing. */
export const NotificationsBell = () =>
  useOptionalRoute('Notifications') ? <CustomerBell /> : null;

/*
 * Gives the callback for managing a membership, and the test of who bills it. The callback first
 * returns to the manage screen, then opens either the sheet about the other platform or the
 * store's own page. Once the store call settles, the membership queries are invalidated so that a
 * change made there is read again.
 */
import { getLogger } from '@frontend/logger';
import { userHashSelector } from '@frontend/monorepo-user-account-legacy';
import { invalidateOperations } from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../base/navigation';
import { type UserSubscription, useUserSubscription } from '../../../customer/membershipStatus';

import { membershipKeys } from '../membershipKeys';
import { openSubscriptionManagement, storeName } from './store';

/** Only the store that bills a membership can change it. */
export const isSubscribedOnOtherPlatform = (
  subscription: Pick<UserSubscription, 'provider'> | undefined,
): boolean => !storeName || subscription?.provider !== storeName;

export function useOpenNativeManageSubscription() {
  const navigation = useRootNavigation();
  const queryClient = useQueryClient();
  const account = useSelector(userHashSelector) ?? '';
  const { data: subscription } = useUserSubscription();
  return useCallback(async () => {
    navigation.popTo('SubscriptionPlansManage');
    // Also taken while the subscription is still unread, so the store opens only for a
    // subscription known to be billed by it.
    if (!subscription || isSubscribedOnOtherPlatform(subscription)) {
      return navigation.navigate('SubscriptionPlansManageOnOtherPlatform');
    }
    try {
      await openSubscriptionManagement({ account, product: subscription.group_id ?? '' });
    } catch (error) {
      // A failure is logged and not rethrown, so the invalidation below still runs.
      getLogger('membership').warn('The store could not be opened', { error });
    }
    await invalidateOperations(queryClient, membershipKeys());
  }, [navigation, queryClient, account, subscription]);
}

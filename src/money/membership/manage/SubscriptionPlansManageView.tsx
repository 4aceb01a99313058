/*
 * Merges two sources, the customer's standing and the listed subscription, into one query result
 * that drives the whole screen. In it `undefined` means not known, `null` means no membership, and
 * an object is a membership that runs or is over. The footer, the body and the survey all read
 * that one value. On return to the app the membership's queries are invalidated, so a cancellation
 * made in the store arrives as a new end date, and that change opens the survey.
 */
import { VipHeroStar } from '@frontend/design-system-mobile-illustrations';
import {
  Button,
  ErrorBoundary,
  Layout,
  type QueryLike,
  QueryState,
  Screen,
} from '@frontend/design-system-ui-kit-mobile';
import { useListenAppActiveState } from '@frontend/hooks';
import { useKycFlows } from '@frontend/kyc-flows';
import { invalidateOperations } from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import {
  type UserSubscription,
  useIsSubscriptionPlansEnabled,
  useIsTradingStatusKnown,
  useUserHasSubscription,
  useUserSubscription,
} from '../../../customer/membershipStatus';

import { membershipKeys } from '../membershipKeys';
import { SubscriptionPlansUseYourPerks } from '../perks/SubscriptionPlansUseYourPerks';
import { HeaderGlow } from '../pieces/SubscriptionPlansHeaderGradient';
import { SubscriptionPlansContextProvider } from '../SubscriptionPlansContext';
import { useTranslation } from '../texts';
import { Ending } from './Ending';
import { PlanDetails } from './PlanDetails';
import { SubscriptionSavings } from './SubscriptionSavings';

/** The store may have changed the membership while the app was away. */
function useRefreshOnReturn() {
  const queryClient = useQueryClient();
  useListenAppActiveState(() => void invalidateOperations(queryClient, membershipKeys()));
}

/** Asks somebody who has just cancelled for the reason, once. */
function useSurveyAfterCancelling(subscription: UserSubscription | undefined) {
  const { navigate } = useRootNavigation();
  // Begins as false, so a membership that was cancelled before the screen opened doesn't bring up
  // the survey.
  const wasRenewing = useRef(false);
  const renews = subscription !== undefined && !subscription.end_date;
  const isKnown = subscription !== undefined;
  useEffect(() => {
    // While nothing is known the ref keeps its last value, so a gap between "renews" and
    // "cancelled" doesn't hide the change.
    if (!isKnown) return;
    // A membership without an end date sets the ref to true; when a refresh brings one, `renews`
    // turns false and the sheet opens. The next line then sets the ref to false, so further
    // refreshes don't ask again.
    if (wasRenewing.current && !renews) navigate('SubscriptionFeedbackFullSheet');
    wasRenewing.current = renews;
  }, [isKnown, renews, navigate]);
}

/** `null` for somebody who has none: their list isn't even asked for while nothing is offered. */
function useMembership(): QueryLike<UserSubscription | null> {
  const status = useUserHasSubscription();
  const isOffered = useIsSubscriptionPlansEnabled();
  const mayTradeIsKnown = useIsTradingStatusKnown();
  // Without the flows nobody knows who may trade, and so to whom it is offered.
  const flows = useKycFlows({ enabled: !mayTradeIsKnown });
  // `data` and `isSuccess` are taken out of the rest, because both returns below decide `data`
  // themselves.
  const { data: listed, isSuccess, ...query } = useUserSubscription();
  // One that is cancelled or overdue may have another word there while it still runs.
  const data =
    listed && status.hasActiveSubscriptionPlan ? { ...listed, status: 'active' } : listed;
  // A listed membership is shown even where none is offered any more. With an empty list, `null`
  // is said only after a successful answer; before that it stays `undefined`.
  if (isOffered || data) return { ...query, data: data ?? (isSuccess ? null : undefined) };
  // Nothing is offered and nothing is listed here, so the list can't settle the question. Both the
  // trading status and the standing must be known before `null` may claim that there is no
  // membership.
  return {
    ...query,
    data: mayTradeIsKnown && status.isKnown ? null : undefined,
    isError: status.error !== null || flows.error !== undefined,
    // Either read may be the one that failed, so a retry repeats both.
    refetch: () => Promise.all([status.refetch(), flows.refresh()]),
  };
}

/**
 * Savings and perks stand in an `ErrorBoundary` each, so that one which throws while rendering
 * doesn't take the plan, and with it the way to cancel, off the screen.
 */
export function SubscriptionPlansManageView() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { data, ...query } = useMembership();
  useRefreshOnReturn();
  // The survey treats "none" like "not known", hence `null` becomes `undefined`.
  useSurveyAfterCancelling(data ?? undefined);
  const isOffered = useIsSubscriptionPlansEnabled();
  // `undefined` holds the button back while the membership is loading or can't be read. `null`
  // passes, as its status is `undefined` and not 'active', and so does a membership that is over;
  // the two get different labels.
  const mayJoin = isOffered && data !== undefined && data?.status !== 'active';
  return (
    <Screen
      footer={
        mayJoin && (
          <Button
            onPress={() => navigation.navigate('SubscriptionPlansJoin')}
            size="xxl"
            spacing={5}
            text={t(
              data ? 'SUBSCRIPTIONS.MANAGE.JOIN_AGAIN' : 'SUBSCRIPTIONS.JOIN_VORLAN_PLUS.CTA',
            )}
          />
        )
      }
      header={<Screen.NavBar onBack={navigation.goBack} title={t('SUBSCRIPTIONS.MANAGE.TITLE')} />}
      scrollable
      spacingHorizontal={5}
      testID="SubscriptionPlansManage"
    >
      <Screen.ScrollView>
        <QueryState
          empty={{
            illustration: VipHeroStar,
            title: t('SUBSCRIPTIONS.MANAGE.EMPTY.TITLE'),
            body: t('SUBSCRIPTIONS.MANAGE.EMPTY.BODY'),
          }}
          name="Membership"
          query={{ ...query, data }}
          size="screen"
        >
          {(subscription) =>
            subscription && (
              <SubscriptionPlansContextProvider>
                <HeaderGlow />
                <Layout gap={7} spacingVertical={5}>
                  {subscription.status !== 'active' && <Ending subscription={subscription} />}
                  <ErrorBoundary name="Savings">
                    <SubscriptionSavings subscription={subscription} />
                  </ErrorBoundary>
                  <ErrorBoundary name="Perks">
                    <SubscriptionPlansUseYourPerks subscription={subscription} />
                  </ErrorBoundary>
                  <PlanDetails subscription={subscription} />
                </Layout>
              </SubscriptionPlansContextProvider>
            )
          }
        </QueryState>
      </Screen.ScrollView>
    </Screen>
  );
}

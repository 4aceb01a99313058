/*
 * Sells the membership: it shows the offer, lets the customer pick an interval and hands the
 * purchase to `useJoin`, whose state decides the notice and the main button. The same `Join`
 * serves two callers, who differ in where it leads afterwards: a step of onboarding, which can be
 * skipped, and a visit by choice, which ends at managing. The provider has to wrap both, because
 * `Join` reads the offer from its context.
 */
import { WarningCircle } from '@frontend/design-system-icons';
import {
  Button,
  combineQueries,
  Layout,
  Notification,
  QueryState,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { ProviderUnavailableError } from '@frontend/linking';
import { useState } from 'react';
import { useAccountData } from '../../../base/appLoading';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { useUserHasSubscription, VorlanPlusSvgIcon } from '../../../customer/membershipStatus';
import { useOnboardingFlowIdentityVerified } from '../../../customer/onboardingFlow';

import { useGoldenParts } from '../cancel/reminders';
import { SubscriptionPlansBenefitList } from '../perks/SubscriptionPlansBenefitList';
import { ButtonWithShimmer } from '../pieces/ButtonWithShimmer';
import { HeaderGlow } from '../pieces/SubscriptionPlansHeaderGradient';
import { SubscriptionPlansContextProvider, useSubscriptionPlan } from '../SubscriptionPlansContext';
import { storeName } from '../store/store';
import { Trans, useTranslation } from '../texts';
import { PlanOptions } from './PlanOptions';
import { type Interval, NotBoughtError, useJoin } from './useJoin';

interface JoinProps {
  onJoined: () => void;
  /** For somebody who didn't come here by themselves. */
  onSkip?: () => void;
}

/**
 * Picks the notice above the button. An unknown outcome comes first and is a warning, not a
 * failure, since the purchase may still have gone through.
 */
function Problem({ state }: { state: ReturnType<typeof useJoin>['state'] }) {
  const { t } = useTranslation();
  if (state.status === 'unknown') {
    return (
      <Notification
        icon={WarningCircle}
        text={t('SUBSCRIPTIONS.JOIN_VORLAN_PLUS.WAITING.BODY')}
        title={t('SUBSCRIPTIONS.JOIN_VORLAN_PLUS.WAITING.TITLE')}
        tone="warning"
      />
    );
  }
  // Without a store on this platform nothing can be bought, so the notice says so from the start,
  // before anything has failed.
  const error = storeName
    ? state.status === 'failed' && state.error
    : new ProviderUnavailableError();
  // `NotBoughtError` gets no notice, so an attempt that ends with it just leaves the customer at
  // the offer.
  if (!error || error instanceof NotBoughtError) return null;
  const kind = error instanceof ProviderUnavailableError ? 'UNAVAILABLE' : 'FAILURE';
  return (
    <Notification
      icon={WarningCircle}
      text={t(`SUBSCRIPTIONS.JOIN_VORLAN_PLUS.${kind}.BODY`)}
      title={t(`SUBSCRIPTIONS.JOIN_VORLAN_PLUS.${kind}.TITLE`)}
      tone={kind === 'FAILURE' ? 'negative' : 'neutral'}
    />
  );
}

function Join({ onJoined, onSkip }: JoinProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const plan = useSubscriptionPlan();
  // The store tells our backend by it who has subscribed.
  const account = useAccountData('settings');
  // The button is disabled until this has data, so a purchase can't start before the account that
  // it is to be booked on is loaded.
  const offer = combineQueries({ plan, account });
  const { hasEverHadSubscriptionPlan, isKnown } = useUserHasSubscription();
  // The annual plan is preselected, so pressing the button without choosing buys a year.
  const [interval, setInterval] = useState<Interval>('annual');
  const { state, isBusy, submit, resume } = useJoin({ onJoined });
  // After an unknown outcome the same button calls `resume` and not `submit`, so that checking on
  // a purchase doesn't start a second one.
  const isUnknown = state.status === 'unknown';
  // Skipping is hidden while a purchase runs, and with `onSkip` there is no back button, so that
  // the onboarding step is left only through its callbacks. A missing offer is passed on as null,
  // apart from the undefined of an offer still loading, so that the text for no offer can show.
  return (
    <Screen
      footer={
        <Layout gap={3} spacing={5}>
          <Problem state={state} />
          {storeName && (
            <ButtonWithShimmer
              disabled={!offer.data}
              loading={isBusy}
              onPress={() => void (isUnknown ? resume() : submit(interval))}
              size="xxl"
              text={t(
                isUnknown
                  ? 'SUBSCRIPTIONS.JOIN_VORLAN_PLUS.WAITING.CHECK'
                  : 'SUBSCRIPTIONS.JOIN_VORLAN_PLUS.CTA',
              )}
            />
          )}
          {onSkip && !isBusy && (
            <Button
              emphasis="none"
              onPress={onSkip}
              size="xl"
              text={t('SUBSCRIPTIONS.JOIN_VORLAN_PLUS.NOT_NOW')}
            />
          )}
        </Layout>
      }
      header={<Screen.NavBar onBack={onSkip ? undefined : navigation.goBack} />}
      scrollable
      spacingHorizontal={5}
      testID="SubscriptionPlansJoin"
    >
      <Screen.ScrollView>
        <HeaderGlow />
        <Layout gap={6}>
          <VorlanPlusSvgIcon size="custom" />
          <Layout gap={2}>
            <Text accessibilityRole="header" type="editorial3">
              <Trans components={useGoldenParts()} i18nKey="SUBSCRIPTIONS.JOIN_VORLAN_PLUS.TITLE" />
            </Text>
            <Text tone="neutral">{t('SUBSCRIPTIONS.JOIN_VORLAN_PLUS.SUBTITLE')}</Text>
          </Layout>
          <QueryState
            empty={{ body: t('SUBSCRIPTIONS.JOIN_VORLAN_PLUS.NOT_OFFERED') }}
            name="Membership offer"
            query={{ ...offer, data: plan.isMissing ? null : offer.data?.plan }}
          >
            {(offered) =>
              offered && (
                <Layout gap={6}>
                  <PlanOptions
                    // The free month is promised only to who is known to be new.
                    hasEverHadSubscriptionPlan={hasEverHadSubscriptionPlan || !isKnown}
                    onChange={setInterval}
                    plan={offered}
                    selected={interval}
                  />
                  <SubscriptionPlansBenefitList
                    benefits={offered.benefits}
                    isRevamped
                    preferCurrency={offered.currency}
                  />
                </Layout>
              )
            }
          </QueryState>
          <Text textAlign="center" tone="neutral" type="body3">
            {t('SUBSCRIPTIONS.JOIN_VORLAN_PLUS.TERMS')}
          </Text>
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}

/** As a step of a new customer's first days. */
function JoinWithinEngageFlow() {
  const { refetch, handleNavigateToNextModule } =
    useOnboardingFlowIdentityVerified('featuresVorlanPlus');
  // Joining and skipping go on alike. The flow is loaded again first, and the move to the next
  // module waits for it, so it isn't decided on the state from before the purchase.
  const proceed = () => void refetch().then(handleNavigateToNextModule);
  return <Join onJoined={proceed} onSkip={proceed} />;
}

function JoinByChoice() {
  const navigation = useRootNavigation();
  // `popTo` takes the join screen off the stack, so going back from managing doesn't offer the
  // membership again.
  return <Join onJoined={() => navigation.popTo('SubscriptionPlansManage')} />;
}

export function SubscriptionPlansJoinView() {
  // The params may be missing altogether, as when the screen is opened without any; that counts as
  // coming by choice.
  const isStep = useRouteParams<'SubscriptionPlansJoin'>()?.withinOnboardingEngageFlow;
  return (
    <SubscriptionPlansContextProvider>
      {isStep ? <JoinWithinEngageFlow /> : <JoinByChoice />}
    </SubscriptionPlansContextProvider>
  );
}

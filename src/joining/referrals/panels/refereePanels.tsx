/*
 * Holds the sheets around a friend's plan: the welcome for a visitor, the reward that was drawn,
 * the deposits that count, and the end of the plan. They read their params from the route, and
 * views from the rewards package draw the content. The code here mainly decides where a press
 * leads and which routes stay on the stack behind it.
 */
import { Referrals } from '@frontend/design-system-mobile-illustrations';
import { BottomSheet, Layout, TransparentVideo } from '@frontend/design-system-ui-kit-mobile';
import {
  ReferralsDynamicPlanEarnedPanel as DynamicPlanEarned,
  RefereePlanEligibleFundingMethods,
  RefereePlanExpired,
  ReferralsWelcomeBonus,
  useReferralsDynamicPlanEarnedPanel,
} from '@frontend/rewards-mobile';
import { StackActions, useNavigation } from '@react-navigation/native';
import { replaceFlow, useRootNavigation, useRouteParams } from '../../../base/navigation';
import { DarkTheme } from '../../../base/theme';
import { AnimatedSheet } from '../../../components/AnimatedSheet';
import { useShowVerificationStatus } from '../../../customer/account';
import { nameDepositMethods } from '../../../money/funding';
import { useContinueVerification } from '../../onboarding';

import { useTranslation } from '../texts';

/** Leaves the screen of a plan that is over for the one where the customer can go on. */
function useLeaveExpiredPlan() {
  const navigation = useNavigation();
  return () => {
    // The stack is read at the time of the press, not at render, so it reflects what is open then.
    // Without a state the list is empty and nothing happens.
    const names = navigation.getState()?.routes.map(({ name }) => name) ?? [];
    // With Referee on the stack, as in HomeTabs, Referee, RefereePlanExpiredPanel, the flow from
    // there is replaced by Referrals. With only HomeTabs beneath the panel, going back is enough.
    if (names.includes('Referee')) replaceFlow('Referee', 'Referrals', {});
    else if (names.includes('RefereePlanExpiredPanel')) navigation.goBack();
  };
}

export function RefereePlanExpiredPanel() {
  const params = useRouteParams<'RefereePlanExpiredPanel'>();
  const showVerificationStatus = useShowVerificationStatus();
  // Once the flows are loaded there may be no step left to take; the status is shown then.
  const verify = useContinueVerification() ?? showVerificationStatus;
  const leave = useLeaveExpiredPlan();
  return (
    <RefereePlanExpired
      {...params}
      onDonePress={leave}
      onVerifyPress={() => {
        leave();
        // Runs in a later task, after leave has sent off its own navigation. Called the other way
        // round, leave would look at a stack that verify had already changed.
        setTimeout(verify);
      }}
    />
  );
}

export function RefereePlanEligibleFundingMethodsPanel() {
  const { fundingMethods } = useRouteParams<'RefereePlanEligibleFundingMethodsPanel'>();
  // The params carry the methods as the plan names them; nameDepositMethods turns them into what
  // is shown.
  return <RefereePlanEligibleFundingMethods fundingMethods={nameDepositMethods(fundingMethods)} />;
}

export function ReferralsDynamicPlanEarnedPanel() {
  const { t } = useTranslation();
  const params = useRouteParams<'ReferralsDynamicPlanEarnedPanel'>();
  const { sheetRef, handleClose, handleDismiss, payoutsToSpin } =
    useReferralsDynamicPlanEarnedPanel({ params });
  return (
    <AnimatedSheet
      accessibilityLabel={t('REFERRALS.DYNAMIC_PLAN_EARNED.TITLE')}
      closeButtonAccessibilityLabel={t('PTL.SUCCESS.CLOSE_ACTION')}
      isVisible
      onDismiss={handleDismiss}
      ref={(handle) => {
        // The hook closes the sheet through this ref. As the callback is a new function on each
        // render, React passes null and then the handle again, so `current` is briefly empty
        // between the two.
        sheetRef.current = handle;
      }}
      showOverlay
    >
      <DynamicPlanEarned onClose={handleClose} params={params} payoutsToSpin={payoutsToSpin} />
    </AnimatedSheet>
  );
}

export function ReferralWelcomeBonusPanel() {
  const params = useRouteParams<'ReferralWelcomeBonusPanel'>();
  // Creating an account replaces the current route, so going back doesn't return to the bonus. The
  // details are opened by navigate instead, which leaves this panel in place beneath them.
  const navigation = useRootNavigation();
  return (
    <DarkTheme>
      <BottomSheet isScreensPanel>
        <ReferralsWelcomeBonus
          illustration={
            <Layout align="center">
              <TransparentVideo height={220} source={Referrals} width={220} />
            </Layout>
          }
          onCreateAccountPress={() =>
            navigation.dispatch(
              StackActions.replace('AccountCreation', { screen: 'OnboardingEmail' }),
            )
          }
          onDetailsPress={() => navigation.navigate('ReferralsDetailsView')}
          params={params}
        />
      </BottomSheet>
    </DarkTheme>
  );
}

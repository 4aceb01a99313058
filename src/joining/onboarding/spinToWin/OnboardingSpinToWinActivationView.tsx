/*
 * Shows the second step of the spin-to-win onboarding, inside a guard for the activated account,
 * and leads on to the verification. Closing it pops back to the home tabs.
 */
import { OnboardingAccountActivatedGuard } from '@frontend/onboarding-accounts-mobile';
import { kycFlowLoadedSelector, useIntermediateFlowNavigation } from '@frontend/onboarding-mobile';
import { useSpinJackpotText } from '@frontend/rewards-core';
import { CommonActions } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../base/navigation';
import { OnboardingSpinToWinContent } from './OnboardingSpinToWinContent';
import { useTranslation } from './texts';

export function OnboardingSpinToWinActivationView() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { navigateToIntermediateFlow } = useIntermediateFlowNavigation();
  const areFlowsLoaded = useSelector(kycFlowLoadedSelector);
  const amount = useSpinJackpotText();

  // The way back from the verification leads home, and not to this screen again.
  function verify() {
    const state = navigation.getState();
    const place = state.routes.findIndex(({ name }) => name === 'OnboardingSpinToWinActivation');
    // At 0 there is no earlier route to go back to, and at -1 the screen is not in this stack;
    // both leave the stack alone. With HomeTabs at 0 and this screen at 1, only HomeTabs remains,
    // with index 0.
    if (place > 0)
      navigation.dispatch(
        CommonActions.reset({ ...state, routes: state.routes.slice(0, place), index: place - 1 }),
      );
    // Has to follow the reset, which would otherwise drop the newly opened screen. Without loaded
    // flows, the deeplink route is opened instead.
    if (areFlowsLoaded) navigateToIntermediateFlow();
    else navigation.navigate('VerificationDeeplink');
  }

  return (
    <OnboardingAccountActivatedGuard>
      <OnboardingSpinToWinContent
        activeStepNumber={2}
        buttons={[{ text: t('ONBOARDING.SPIN_TO_WIN.ACTIVATED.BUTTON'), onPress: verify }]}
        heading={t('ONBOARDING.SPIN_TO_WIN.ACTIVATED.HEADING')}
        subheading={t('ONBOARDING.SPIN_TO_WIN.ACTIVATED.SUBHEADING', { amount })}
        onClose={() => navigation.popTo('HomeTabs')}
      />
    </OnboardingAccountActivatedGuard>
  );
}

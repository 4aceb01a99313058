/*
 * Holds two end points of the sign-up: the confirmation of a new account, which leads on to the
 * verification or home, and the notice that an account exists already. The confirmation sits
 * behind the region guard; the notice stands alone and takes its provider from the route.
 */
import { ErrorNotice, MainAction, OtherAction } from '@frontend/design-system-ui-kit-mobile';
import { useKycFlows } from '@frontend/onboarding-mobile';
import {
  type IdentityProvider,
  MessageScreen,
  SUCCESS_ILLUSTRATION,
} from '@frontend/security-mobile';
import { AccountAlreadyExists } from '@frontend/social-sign-in-mobile';
import { useSelector } from 'react-redux';
import { config } from '../config';
import { RegionRestricted } from '../country/RegionRestricted';
import { useParentNavigation, useSignUpNavigation } from '../navigation';
import { baselRiskCodeSelector } from '../store/selectors';
import { useTranslation } from '../texts';
import { OnboardingAccountActivatedGuard } from './OnboardingAccountActivatedGuard';
import { useOnboardingAccountActivated } from './useOnboardingAccountActivated';

const PICTURE_SIZE = 112;

/**
 * The main button has two jobs: after a failed load of the flows it fetches them again, with the
 * error text above it, and otherwise it continues. The second button and the close control go home
 * and do not wait for the flows.
 */
function Confirmation() {
  const { t } = useTranslation();
  const { handleClose, handleContinue } = useOnboardingAccountActivated();
  const { isLoading, kycFlowsError, refetchKycFlows } = useKycFlows();
  // With isVerifyScreen set and restricted false, RegionRestricted draws a notice for 'red' and
  // nothing for another code.
  const code = useSelector(baselRiskCodeSelector);
  return (
    <MessageScreen
      actions={
        <>
          <ErrorNotice
            text={kycFlowsError ? t('ONBOARDING.CREATE_ACCOUNT.ERROR.UNAVAILABLE') : undefined}
          />
          <MainAction
            loading={isLoading}
            onPress={kycFlowsError ? () => refetchKycFlows() : handleContinue}
            text={t('ONBOARDING.ACCOUNT_CREATION_CONFIRMATION.NEXT')}
          />
          <OtherAction
            onPress={handleClose}
            text={t('ONBOARDING.ACCOUNT_CREATION_CONFIRMATION.LATER')}
          />
        </>
      }
      illustration={SUCCESS_ILLUSTRATION}
      maxIllustrationSize={PICTURE_SIZE}
      onClose={handleClose}
      testID="OnboardingAccountCreationConfirmation"
      text={t('ONBOARDING.ACCOUNT_CREATION_CONFIRMATION.TEXT')}
      title={t('ONBOARDING.ACCOUNT_CREATION_CONFIRMATION.TITLE')}
    >
      <RegionRestricted code={code} isVerifyScreen restricted={false} />
      {config.verificationRequirements && <config.verificationRequirements />}
    </MessageScreen>
  );
}

/**
 * The guard wraps Confirmation from outside, so the hooks in Confirmation do not run until the
 * guard renders its children.
 */
export const OnboardingAccountCreationConfirmation = () => (
  <OnboardingAccountActivatedGuard>
    <Confirmation />
  </OnboardingAccountActivatedGuard>
);

/**
 * A route without params, or without a provider in them, falls back to 'apple'. The callbacks are
 * wrapped so that arguments from the component do not reach the navigation.
 */
export function OnboardingAccountAlreadyExists({
  route,
}: {
  route: { params?: { provider?: IdentityProvider } };
}) {
  const navigation = useSignUpNavigation();
  const { navigateToSignIn } = useParentNavigation();
  return (
    <AccountAlreadyExists
      handleClose={() => navigation.goBack()}
      handleSignIn={() => navigateToSignIn()}
      provider={route.params?.provider ?? 'apple'}
    />
  );
}

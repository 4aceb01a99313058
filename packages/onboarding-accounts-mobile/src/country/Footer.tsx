/*
 * Draws the country step's button and carries out its press: telemetrics first, then the country
 * and, where needed, the region and reward code in the store, then the profile update. A problem
 * with that update shows above the button.
 */
import { Button, ErrorNotice } from '@frontend/design-system-ui-kit-mobile';
import { useTelemetrics } from '@frontend/fraud-sdk-shared';
import { useDispatch } from 'react-redux';
import { setCountry, setRegion } from '../store/account';
import { setRewardCode } from '../store/persistedOnboarding';
import { useTranslation } from '../texts';
import { trackingPlan } from '../trackingPlan';
import { useUpdateProfile } from './useUpdateProfile';

interface FooterProps {
  isNextDisabled: boolean;
  countryCode: string | undefined;
  skipRegion: boolean;
  isEligible: boolean | null;
  referralPlanError: boolean;
  loading: boolean;
}

export function Footer(props: FooterProps) {
  const { isNextDisabled, countryCode, skipRegion, isEligible, referralPlanError, loading } = props;
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { submitTelemetrics } = useTelemetrics();
  const { updateProfile, isUpdatingProfile, problem } = useUpdateProfile();
  // An unknown eligibility, null, drops the code just as false does; keeping it takes true and no
  // plan error.
  const dropsCode = isEligible !== true || referralPlanError;

  function confirm() {
    if (!countryCode) return;
    submitTelemetrics();
    dispatch(setCountry(countryCode));
    // Keeps a region from an earlier country from staying with one that has no region step.
    if (skipRegion) dispatch(setRegion(''));
    if (dropsCode) dispatch(setRewardCode());
    // Not awaited, so isUpdatingProfile is what disables the button while the update runs.
    void updateProfile(dropsCode ? { rewardCode: '' } : {});
    void trackingPlan.signUpStepFilled({ field: 'country', isValid: true });
  }

  return (
    <>
      <ErrorNotice text={problem && t(problem)} />
      <Button
        disabled={isNextDisabled || isUpdatingProfile}
        emphasis="high"
        loading={loading || isUpdatingProfile}
        onPress={confirm}
        size="xxl"
        text={t('ONBOARDING.COUNTRY.NEXT')}
        tone="primary"
      />
    </>
  );
}

/*
 * Lets the customer choose a country and region, checks them for risk and referral, and asks for
 * consent where the country needs it. The choice lives in Redux, so the fields, checks and footer
 * work from the same values, while the agreement is local to this screen. It serves two cases: a
 * new account, which can go on or sign out, and a correction, which can also be left by going back
 * and then loses an unsaved country.
 */
import { Layout, OtherAction, Screen, Text } from '@frontend/design-system-ui-kit-mobile';
import { accountProfileCountrySelector } from '@frontend/monorepo-user-account-legacy';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Navbar } from '../components/frame';
import { useShouldShowEmiDisclaimer } from '../components/legal';
import { SignUpScreenWrapper } from '../components/slots';
import { config } from '../config';
import { useIsAutoEarnEnabled } from '../experiments/serviceExperiments';
import { useAccountCreationFeatureFlag } from '../flags';
import { isRegionSkipped } from '../localeInfo/isRegionSkipped';
import { useGeoIPAutoPopulation } from '../localeInfo/useGeoIPAutoPopulation';
import { ReferralCodePrompt } from '../referral/ReferralCodePrompt';
import { ReferralsToast } from '../referral/ReferralsToast';
import { useIsEligibleForReferral } from '../referral/useIsEligibleForReferral';
import { resetAccountCreation } from '../store/account';
import { setAccountCreatedDate } from '../store/persistedOnboarding';
import { countrySelector, regionCodeAbbrSelector } from '../store/selectors';
import { useTranslation } from '../texts';
import { GDPR_COUNTRIES, MICAR_COUNTRIES } from './countries';
import { Footer } from './Footer';
import { CountryInput, RegionInput } from './fields';
import { RegionRestricted } from './RegionRestricted';
import { useBaselRisk } from './useBaselRisk';

function SmallPrint({ countryCode = '' }: { countryCode: string | undefined }) {
  const { t } = useTranslation();
  const isMica =
    useAccountCreationFeatureFlag('micaMoblieOnboarding') && MICAR_COUNTRIES.includes(countryCode);
  // The hooks stand left of their &&, so they run on every render. A failed condition leaves
  // false, which the filter below removes, so several notices or none may show.
  const notices = [
    useShouldShowEmiDisclaimer(countryCode) && t('ONBOARDING.EMI_DISCLAIMER'),
    isMica && t('ONBOARDING.MICA_DISCLAIMER'),
    useIsAutoEarnEnabled() && t('ONBOARDING.AUTO_EARN_CONSENT'),
  ];
  return notices
    .filter((notice) => notice !== false)
    .map((notice) => (
      <Text key={notice} tone="neutral" type="body2">
        {notice}
      </Text>
    ));
}

/** An account without a country can do nothing, so the one way past this step is to sign out. */
function SignOutAction() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { useLogout } = config;
  const { signOut, isLoggingOut } = useLogout();
  function leave() {
    // Dispatched without a date, and before signOut can take the screen away.
    dispatch(setAccountCreatedDate());
    signOut();
  }
  return (
    <OtherAction loading={isLoggingOut} onPress={leave} text={t('ONBOARDING.COUNTRY.SIGN_OUT')} />
  );
}

export function OnboardingCountry() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const countryCode = useSelector(countrySelector);
  const regionCode = useSelector(regionCodeAbbrSelector);
  const [hasAgreed, setHasAgreed] = useState(false);
  const accountCountry = useSelector(accountProfileCountrySelector);
  // As it was opened: a new account has a country just before the next step opens.
  const [isCorrection] = useState(Boolean(accountCountry));
  // This check and the referral one take the chosen country and not the account's, so a correction
  // is judged by what it would change to.
  const { loading, restricted, baselCode, isStalled } = useBaselRisk(countryCode, regionCode);
  const { isEligible, referralPlanLoading, referralPlanError } = useIsEligibleForReferral({
    countryCode,
    regionCode,
  });
  useGeoIPAutoPopulation();
  // What the account needs is told for the chosen country, and this one was only looked at.
  const forgetUnsaved = useEffectEvent(() => {
    // With FR on the account and DE chosen, leaving resets the store. With FR chosen again, or on
    // a new account, the store stays as it is.
    if (isCorrection && countryCode !== accountCountry) dispatch(resetAccountCreation());
  });
  // The empty list leaves the cleanup to the unmount. The effect event reads the latest country
  // there, where a plain closure would still hold the one from the first render.
  useEffect(() => () => forgetUnsaved(), []);

  const Terms = config.onboardingTerms;
  const skipRegion = isRegionSkipped(countryCode);
  const mustAgree = GDPR_COUNTRIES.has(countryCode ?? '');
  // DE is in the consent set, so it stays incomplete until the box is ticked. US is not, so it
  // needs no tick, but it does need a region unless that step is skipped.
  const isComplete = Boolean(
    countryCode && (skipRegion || regionCode) && (hasAgreed || !mustAgree),
  );
  // Both checks hold the button back because Footer reads isEligible at the press: going on before
  // it is true would drop the reward code.
  const isChecking = loading || referralPlanLoading;

  // The frame's own button is hidden since Footer brings one. A new account gets a bar with
  // neither back nor close. The toast gets null while the risk check runs, so that it does not act
  // on an eligibility whose region is still being judged.
  return (
    <SignUpScreenWrapper
      error={isStalled ? t('ONBOARDING.COUNTRY.CHECK_STALLED') : undefined}
      footer={
        <>
          <Footer
            countryCode={countryCode}
            isEligible={isEligible}
            isNextDisabled={!isComplete || isChecking || restricted === true}
            loading={isChecking}
            referralPlanError={referralPlanError}
            skipRegion={skipRegion}
          />
          {!isCorrection && <SignOutAction />}
        </>
      }
      hidePrimaryButton
      navBar={isCorrection ? <Navbar /> : <Screen.NavBar />}
      route="OnboardingCountry"
      text={t('ONBOARDING.COUNTRY.TEXT')}
    >
      <Layout>
        <CountryInput countryCode={countryCode} />
        {!skipRegion && <RegionInput countryCode={countryCode} />}
      </Layout>
      <RegionRestricted code={baselCode} restricted={restricted} />
      <ReferralsToast
        baselCode={baselCode}
        isEligible={loading ? null : isEligible}
        referralPlanError={referralPlanError}
        restricted={restricted}
      />
      <ReferralCodePrompt isEligible={isEligible} />
      <Terms
        country={countryCode}
        isCheckboxSelected={hasAgreed}
        isCheckboxVisible={mustAgree}
        onCheckBoxPress={() => setHasAgreed(!hasAgreed)}
      />
      <SmallPrint countryCode={countryCode} />
    </SignUpScreenWrapper>
  );
}

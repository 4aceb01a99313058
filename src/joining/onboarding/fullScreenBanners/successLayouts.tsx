/*
 * Builds the screens that tell a customer their identity is verified, in layouts that differ in
 * the buttons and content they offer. Verified holds what the layouts share: the picture, the
 * title, the subtitle with or without a limit, and the way to close. useNextSteps gives them the
 * buying and deposit handlers, and both close this screen through closeThen before they move on.
 * The experiment hook only answers whether the treatment applies, and the choice of a layout is
 * left to its caller.
 */
import { Success } from '@frontend/design-system-mobile-illustrations';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useCanGetHigherLimits } from '@frontend/kyc-flows';
import { accountProfileCountrySelector } from '@frontend/monorepo-user-account-legacy';
import { useExperiment } from '@frontend/statsig';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useCloseThen, useRootNavigation } from '../../../base/navigation';
import { useLocalizedFunding } from '../../../money/funding';

import { StepItem } from '../spinToWin/StepItem';
import { FullScreenBanner, type FullScreenBannerProps } from './FullScreenBanner';
import { useTranslation } from './texts';
import { useFormattedNdvLimit } from './useFormattedNdvLimit';

/** The last known variant holds, so that the screen doesn't change while the service reconnects. */
export function useIsVerificationSuccessCtaExperimentEnabled(): boolean {
  const { variant } = useExperiment('verification_success_cta_layouts_v1');
  const [known, setKnown] = useState(variant);
  // Setting state during render makes React render again at once, and the comparison ends the loop
  // as soon as both values agree. An empty variant is ignored: after 'treatment' and then
  // undefined, known stays 'treatment' and the result stays true, while a later 'control' turns it
  // false.
  if (variant && variant !== known) setKnown(variant);
  // Until a first variant arrives known is empty, so the answer is false.
  return known === 'treatment';
}

/**
 * The item and onClose are set after the spread, so they win over anything in props. Button texts,
 * handlers and children pass through unchanged.
 */
function Verified(props: Omit<FullScreenBannerProps, 'item'>) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // Being able to apply for higher limits is read here as having a limited account now, which
  // selects the subtitle that names the limit.
  const { canApplyForHigherLimits: isLimited } = useCanGetHigherLimits();
  const isCanadian = useSelector(accountProfileCountrySelector) === 'CA';
  // The limit is worked out on every render, even when the plain subtitle is shown, because a hook
  // can't be called conditionally. Country 'CA' leads to 3000 CAD; another country, or none loaded
  // yet, leads to 4000 USD.
  const limit = useFormattedNdvLimit({
    flowTitle: isCanadian ? 'ndv_acknowledgement_ca' : 'ndv_acknowledgement_us',
  });
  return (
    <FullScreenBanner
      {...props}
      item={{
        image: Success,
        title: t('ONBOARDING.IDENTITY_VERIFIED.TITLE'),
        subtitle: isLimited
          ? t('ONBOARDING.IDENTITY_VERIFIED.LIMITED_BODY', { limit })
          : t('ONBOARDING.IDENTITY_VERIFIED.BODY'),
      }}
      onClose={navigation.goBack}
    />
  );
}

/**
 * Neither handler does anything until it is pressed. Both hand their navigation to closeThen, so a
 * layout must not close the screen itself as well.
 */
function useNextSteps() {
  const closeThen = useCloseThen();
  const navigation = useRootNavigation();
  const { startLocalizedFunding } = useLocalizedFunding();
  return {
    // The arrow function delays the navigate call until closeThen runs it; calling navigate
    // directly here would leave during render.
    buy: () => closeThen(() => navigation.navigate('OnboardingBuyFlowPromotedAssets')),
    deposit: startLocalizedFunding && (() => closeThen(startLocalizedFunding)),
  };
}

/** For a customer who has something to spend. */
export function Control() {
  const { t } = useTranslation();
  return (
    <Verified
      primaryButtonText={t('ONBOARDING.IDENTITY_VERIFIED.BUY')}
      onPrimaryButtonPress={useNextSteps().buy}
    />
  );
}

export function ControlOverhaul() {
  const { t } = useTranslation();
  // When there is no localized funding to start, deposit is not a function but the empty value
  // itself, so the primary button gets no handler while buying still has one.
  const { buy, deposit } = useNextSteps();
  return (
    <Verified
      primaryButtonText={t('ONBOARDING.IDENTITY_VERIFIED.DEPOSIT')}
      secondaryButtonText={t('ONBOARDING.IDENTITY_VERIFIED.BUY')}
      onPrimaryButtonPress={deposit}
      onSecondaryButtonPress={buy}
    />
  );
}

/** Shows how little is left, and offers only the next step. */
export function Treatment() {
  // The three steps below are fixed and not read from the account: the first is completed because
  // this layout is for a customer who has just been verified, and the second matches the only
  // button. useNextSteps is called inside the JSX but on every render, so the order of hooks
  // holds.
  const { t } = useTranslation();
  return (
    <Verified
      primaryButtonText={t('ONBOARDING.IDENTITY_VERIFIED.DEPOSIT')}
      onPrimaryButtonPress={useNextSteps().deposit}
    >
      <Layout gap={1}>
        <StepItem
          groupPosition="first"
          status="completed"
          stepNumber={1}
          text={t('FTUE_BANNER.STEP.VERIFY')}
        />
        <StepItem
          bottomContent={
            <Text tone="neutral" type="body2">
              {t('FTUE_BANNER.FUND.BODY')}
            </Text>
          }
          groupPosition="middle"
          status="active"
          stepNumber={2}
          text={t('FTUE_BANNER.STEP.FUND')}
        />
        <StepItem
          groupPosition="last"
          status="incomplete"
          stepNumber={3}
          text={t('FTUE_BANNER.STEP.BUY')}
        />
      </Layout>
    </Verified>
  );
}

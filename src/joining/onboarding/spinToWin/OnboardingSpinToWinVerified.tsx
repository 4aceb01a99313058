/*
 * Shows the spin-to-win stage for a verified customer and decides where its button leads. A
 * customer whose profile country is US goes on to link a bank, and others go to buy Bitcoin. Both
 * choices come as the same pair of isLoading and onPress, so either can be spread into the button
 * description.
 */
import { accountProfileCountrySelector } from '@frontend/monorepo-user-account-legacy';
import { useSpinJackpotText } from '@frontend/rewards-core';
import { useSelector } from 'react-redux';
import { useCloseThen, useRootNavigation } from '../../../base/navigation';
import { usePlaidLink, useTradeCallbacks } from '../../../trading/trade';

import { OnboardingSpinToWinContent } from './OnboardingSpinToWinContent';
import { useTranslation } from './texts';

const BITCOIN = { asset: 'BTC', asset_class: 'currency' };

/** The screen that links a bank shows its own wait. */
export function useLinkBankPress() {
  const closeThen = useCloseThen();
  const { openPlaidLink } = usePlaidLink();
  return {
    isLoading: false,
    onPress: () => closeThen(() => openPlaidLink()),
  };
}

export function useSpinToWinPostVerifiedCtaPress() {
  const closeThen = useCloseThen();
  const linkBank = useLinkBankPress();
  const { buy } = useTradeCallbacks(BITCOIN);
  // The hooks above run whatever the country is, because hooks can't be called conditionally; only
  // their result is chosen here. A country that isn't known yet also gets the buy action.
  return useSelector(accountProfileCountrySelector) === 'US'
    ? linkBank
    : { isLoading: false, onPress: () => closeThen(() => buy()) };
}

export function OnboardingSpinToWinVerified() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const press = useSpinToWinPostVerifiedCtaPress();
  const amount = useSpinJackpotText();
  return (
    <OnboardingSpinToWinContent
      activeStepNumber={3}
      buttons={[{ ...press, text: t('ONBOARDING.SPIN_TO_WIN.VERIFIED.BUTTON') }]}
      heading={t('ONBOARDING.SPIN_TO_WIN.VERIFIED.HEADING')}
      subheading={t('ONBOARDING.SPIN_TO_WIN.VERIFIED.SUBHEADING', { amount })}
      onClose={navigation.goBack}
    />
  );
}

/*
 * Tells a customer in the cool-off period how long trading stays closed, and offers a deposit
 * meanwhile. The remaining time and the trading access come from separate sources, and the access
 * decides whether the period is over.
 */
import { Pending } from '@frontend/design-system-mobile-illustrations';
import { tradingAccessSelector, useRemainingCoolOffTime } from '@frontend/onboarding-mobile';
import { useSelector } from 'react-redux';
import { useCloseThen, useRootNavigation, useRouteParams } from '../../../base/navigation';
import { useLocalizedFunding } from '../../../money/funding';

import { FullScreenBanner } from '../fullScreenBanners/FullScreenBanner';
import { useTranslation } from './texts';

export function CoolOffDisclaimer({ isAfterVerification }: { isAfterVerification: boolean }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const closeThen = useCloseThen();
  const { startLocalizedFunding } = useLocalizedFunding();
  const remainingTime = useRemainingCoolOffTime();
  const isOver = useSelector(tradingAccessSelector) === 'active';
  // This title is used only while access isn't active. If no time remains but access hasn't
  // changed yet, the ending title bridges the gap.
  const wait = remainingTime
    ? t('ONBOARDING.COOL_OFF.TITLE', { remainingTime })
    : t('ONBOARDING.COOL_OFF.ENDING_TITLE');
  // Once the period is over, OVER_BODY replaces either of these, whatever isAfterVerification
  // says.
  const reason = isAfterVerification ? 'VERIFIED_BODY' : 'BODY';
  return (
    <FullScreenBanner
      item={{
        image: Pending,
        title: isOver ? t('ONBOARDING.COOL_OFF.OVER_TITLE') : wait,
        subtitle: t(`ONBOARDING.COOL_OFF.${isOver ? 'OVER_BODY' : reason}`),
      }}
      primaryButtonText={t('ONBOARDING.COOL_OFF.DEPOSIT')}
      secondaryButtonText={t('ONBOARDING.COOL_OFF.LATER')}
      onClose={navigation.goBack}
      onPrimaryButtonPress={startLocalizedFunding && (() => closeThen(startLocalizedFunding))}
      onSecondaryButtonPress={navigation.goBack}
    />
  );
}

/**
 * Takes the flag from the route, so that CoolOffDisclaimer itself depends on a plain prop.
 */
export const CoolOffView = () => (
  <CoolOffDisclaimer isAfterVerification={useRouteParams<'CoolOff'>().isAfterVerification} />
);

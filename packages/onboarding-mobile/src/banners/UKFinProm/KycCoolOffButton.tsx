import { isConsumer } from '@frontend/design-system-core';
import { Button } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from './texts';
import { useRemainingCoolOffTime } from './useKycCoolOff';

/** Stands in for the buttons that trade, while a new customer in the United Kingdom waits. */
export function KycCoolOffButton() {
  const { t } = useTranslation();
  const remainingTime = useRemainingCoolOffTime();
  return (
    <Button
      disabled
      size={isConsumer ? 'md' : 'xl'}
      spacingHorizontal={isConsumer ? 9 : 6}
      spacingVertical={5}
      text={
        remainingTime
          ? t('ONBOARDING.KYC_FLOW.AVAILABLE_IN_REMAINING_TIME', { remainingTime })
          : t('ONBOARDING.KYC_FLOW.AVAILABLE_SOON')
      }
    />
  );
}

/*
 * Shows a disabled button with the time left until trading opens. The end of the wait comes from
 * `coolOffEnd$`, and `useCountdown` splits the remainder into parts. At zero the text changes, but
 * the button stays disabled for as long as it is shown.
 */
import { localeSelector, useTap } from '@frontend/app-core';
import { Button } from '@frontend/design-system-ui-kit-mobile';
import { useCountdown } from '@frontend/hooks';
import { useSelector } from 'react-redux';
import { coolOffEnd$ } from '../coolOffRemainingSeconds';
import { useTranslation } from './texts';

/** Stands in for the buttons that trade, while a new customer in the United Kingdom waits. */
export function KycCoolOffButton() {
  const { t } = useTranslation();
  const locale = useSelector(localeSelector);
  const { hours, minutes, seconds, totalSeconds } = useCountdown(useTap(coolOffEnd$) * 1000);
  // Pads each part to two digits in the customer's locale: 1 hour, 5 minutes and 9 seconds read
  // "01:05:09" in English.
  const remainingTime = [hours, minutes, seconds]
    .map((part) => part.toLocaleString(locale, { minimumIntegerDigits: 2 }))
    .join(':');
  const text =
    totalSeconds > 0
      ? t('ONBOARDING.KYC_FLOW.AVAILABLE_IN_REMAINING_TIME', { remainingTime })
      : t('ONBOARDING.KYC_FLOW.AVAILABLE_SOON');
  return <Button disabled size="md" spacingHorizontal={9} spacingVertical={5} text={text} />;
}

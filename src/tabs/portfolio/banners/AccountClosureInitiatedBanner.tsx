/*
 * Shows a notice while the customer's settings say that the closing of the account has been
 * initiated, and takes no room otherwise.
 */
import { isPro, type SpacingProps } from '@frontend/design-system-core';
import { UserCross } from '@frontend/design-system-icons';
import { Notification } from '@frontend/design-system-ui-kit-mobile';
import { useReadSettings } from '@frontend/zweb-internal-handlers';
import { useTranslation } from './texts';

export function AccountClosureInitiatedBanner(
  spacing: Pick<SpacingProps, 'spacingTop' | 'spacingBottom'>,
) {
  const { t } = useTranslation();
  const { data: settings } = useReadSettings();
  // Settings that haven't arrived count as no closure: the notice may come a little late, but
  // doesn't flash up for everybody else.
  if (!settings?.account_closure_initiated) return null;
  return (
    <Notification
      icon={UserCross}
      proHasSolidBackground={isPro}
      spacingHorizontal={5}
      text={t('ONBOARDING.ACCOUNT_CLOSURE_INITIATED.BANNER.EMAIL')}
      title={t('ONBOARDING.ACCOUNT_CLOSURE_INITIATED.BANNER.TITLE')}
      tone="negative"
      {...spacing}
    />
  );
}

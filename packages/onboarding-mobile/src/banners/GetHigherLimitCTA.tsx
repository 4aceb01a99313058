/*
 * Shows an inline info notice with one button that leads into a KYC flow through `navigateTo`. The
 * caller's props are spread after the defaults, so they can replace the button list, direction,
 * icon or tone.
 */
import { InfoCircle } from '@frontend/design-system-icons';
import { Notification, type NotificationProps } from '@frontend/design-system-ui-kit-mobile';
import type { KycFlow } from '@frontend/kyc-flows';
import { useSchemaDrivenKycFlows } from '../navigation/openFlow';
import { useTranslation } from './texts';

/** Without a flow, its button opens the first that is due. */
export function GetHigherLimitCTA({
  flow,
  text,
  ...props
}: NotificationProps & { flow?: KycFlow }) {
  const { t } = useTranslation();
  const { navigateTo } = useSchemaDrivenKycFlows();
  // An empty `text` counts as none and gives way to the translated one.
  return (
    <Notification
      buttonPropsList={[
        {
          emphasis: 'medium',
          text: t('ONBOARDING.GET_HIGHER_LIMIT.ACTION'),
          onPress: () => navigateTo({ flow }),
        },
      ]}
      direction="inline"
      icon={InfoCircle}
      text={text || t('ONBOARDING.GET_HIGHER_LIMIT.NOTIFICATION')}
      tone="info"
      {...props}
    />
  );
}

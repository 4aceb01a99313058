/*
 * Offers customers in Canada who can apply for higher limits a button into the flow for it. It
 * draws nothing while the profile or the flow is unknown, since a missing country isn't `CA`. The
 * flow's name is kept in a constant, so that its narrowed type holds inside `onPress`.
 */
import { Notification } from '@frontend/design-system-ui-kit-mobile';
import { useCanGetHigherLimits } from '@frontend/kyc-flows';
import { useNavigateToFlow } from '@frontend/onboarding-mobile';
import { useReadProfile } from '@frontend/zweb-internal-handlers';
import { useTranslation } from './texts';

export function NDVCanadaInfoBanner() {
  const { t } = useTranslation();
  const { canApplyForHigherLimits, flow } = useCanGetHigherLimits();
  const country = useReadProfile().data?.country;
  const navigateToFlow = useNavigateToFlow();
  const flowName = flow?.name;
  if (!canApplyForHigherLimits || !flowName || country !== 'CA') return null;
  return (
    <Notification
      buttonPropsList={[
        {
          text: t('DEPOSITS.CRYPTO.NDV_CANADA_CRYPTO_WITHDRAWAL.UPLOAD_ID'),
          emphasis: 'medium',
          onPress: () => navigateToFlow({ flowName }),
        },
      ]}
      direction="inline"
      text={t('DEPOSITS.CRYPTO.NDV_CANADA_CRYPTO_WITHDRAWAL.YOU_NEED_TO_UPLOAD')}
      tone="info"
    />
  );
}

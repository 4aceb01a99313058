/*
 * Enrolls the customer in a plan on a tracked press, shows the button as loading meanwhile and
 * reports a failure in a toast.
 */
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { failureText } from '@frontend/monorepo-intl-legacy';
import { useEnrollIncentive } from '@frontend/rewards-core';
import { TrackedButton } from './TrackedButton';
import { useTranslation } from './texts';
import { DETAILS_SCREEN, getTappedTitle } from './tracking';

interface OptInButtonProps {
  incentiveId: string;
  incentiveName: string;
  buttonText?: string;
  displayedIn?: string;
}

export function OptInButton({
  incentiveId,
  incentiveName,
  buttonText,
  displayedIn = DETAILS_SCREEN,
}: OptInButtonProps) {
  const { t } = useTranslation();
  const { enroll, isEnrolling } = useEnrollIncentive(incentiveId);
  // The failure is handled here, so the press handler can drop the promise. The translated text is
  // handed to `failureText` along with the error.
  const join = () =>
    enroll().catch((error) =>
      ToastService.show({
        tone: 'negative',
        text: failureText(error, t('rewardsHub.incentivesDetails.ctaButton.optIn.error')),
      }),
    );
  // `displayedIn` goes only into the tracked event; the details screen stands in when it isn't
  // given.
  return (
    <TrackedButton
      event={{ title: getTappedTitle(incentiveName), displayedIn, ctaName: 'Opt In' }}
      loading={isEnrolling}
      onPress={() => void join()}
      text={buttonText ?? t('rewardsHub.incentivesDetails.ctaButton.optIn.label')}
    />
  );
}

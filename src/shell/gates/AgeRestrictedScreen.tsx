/*
 * Blocks the app with a message and two ways on: asking for the age check again, or contacting
 * support. A passed check isn't acted on here, because Gatekeeper picks the gate from the same
 * hook's result.
 */
import { useUserAgeRestricted } from '@frontend/age-check-mobile';
import { Security } from '@frontend/design-system-mobile-illustrations';
import { Button, FullScreenMessage, ToastService } from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex } from '@frontend/hooks';
import { openSupportService } from '@frontend/linking';
import { useTranslation } from './texts';

/** Stands in the place of all screens while the store doesn't vouch for an adult. */
export function AgeRestrictedScreen() {
  const { t } = useTranslation();
  const { checkUserAgeRestricted } = useUserAgeRestricted({ enabled: true });
  // Runs the check under a lock and reports while it is running, which the first button shows as
  // loading.
  const { withMutex, isExecuting } = useAsyncMutex();
  async function check() {
    const { data, isError } = await checkUserAgeRestricted();
    if (!isError && !data?.isUserAgeRestricted) return;
    // Reached when the check failed or the user is still restricted; the two cases get different
    // texts, NO_ANSWER and SAME.
    ToastService.show({ tone: 'warning', text: t(`AGE_GATE.${isError ? 'NO_ANSWER' : 'SAME'}`) });
  }
  return (
    <FullScreenMessage
      body={t('AGE_GATE.BODY')}
      illustration={Security}
      testID="AgeRestrictedScreen"
      title={t('AGE_GATE.TITLE')}
    >
      <Button
        fullWidth
        loading={isExecuting}
        size="xxl"
        text={t('AGE_GATE.CHECK')}
        onPress={() => void withMutex(check)}
      />
      <Button
        emphasis="medium"
        fullWidth
        size="xxl"
        text={t('AGE_GATE.HELP')}
        onPress={() => void openSupportService.openSupport()}
      />
    </FullScreenMessage>
  );
}

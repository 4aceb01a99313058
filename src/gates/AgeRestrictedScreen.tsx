import { useUserAgeRestricted } from '@frontend/age-check-mobile';
import { Identity } from '@frontend/design-system-mobile-illustrations';
import { useAsyncMutex } from '@frontend/hooks';
import { openSupportService } from '@frontend/linking';
import { FullScreenMessage } from '../root/FullScreenMessage';
import { useTranslation } from './texts';

/** Stands in the place of all screens while the store doesn't vouch for an adult. */
export function AgeRestrictedScreen() {
  const { t } = useTranslation();
  const { checkUserAgeRestricted } = useUserAgeRestricted({ enabled: true });
  const { withMutex, isExecuting } = useAsyncMutex();
  return (
    <FullScreenMessage
      action={{
        text: t('AGE_GATE.CHECK'),
        loading: isExecuting,
        onPress: () => void withMutex(checkUserAgeRestricted),
      }}
      body={t('AGE_GATE.BODY')}
      illustration={Identity}
      secondAction={{
        text: t('AGE_GATE.HELP'),
        onPress: () => void openSupportService.openSupport(),
      }}
      testID="AgeRestrictedScreen"
      title={t('AGE_GATE.TITLE')}
    />
  );
}

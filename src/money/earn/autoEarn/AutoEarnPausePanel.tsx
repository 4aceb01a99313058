/*
 * Asks for confirmation before one auto-earn programme is switched off, then sends the change and
 * goes back to the screen below. The programme comes from the route's params, and the outcome is
 * told in a toast.
 */
import { PauseCircle } from '@frontend/design-system-icons';
import { InfoSheet, ToastService } from '@frontend/design-system-ui-kit-mobile';
import { RewardTypes, useAutoEarnMetadata } from '@frontend/earn-sdk';
import { useAsyncMutex } from '@frontend/hooks';
import { failureText } from '@frontend/monorepo-intl-legacy';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import type { ProgramType } from './programs';
import { hasPausedOptInRewards } from './storage';
import { useTranslation } from './texts';

export function AutoEarnPausePanel() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { source } = useRouteParams<'AutoEarnPausePanel'>();
  const { updateAutoEarnSourceAsync } = useAutoEarnMetadata();
  const { withMutex, isExecuting } = useAsyncMutex();

  async function pause() {
    try {
      // Names just the one source, so the request asks for no change to the others.
      await updateAutoEarnSourceAsync({ [source]: false });
    } catch (error) {
      const text = failureText(error, t('AUTOEARN.PAUSE.FAILED'));
      // Returning here leaves the panel open for another try, and the paused flag unset.
      return ToastService.show({ direction: 'inline', text, tone: 'negative' });
    }
    // Set only once the update has succeeded. The nudge on the settings screen reads this flag.
    if (source === RewardTypes.OptInRewards) hasPausedOptInRewards.set(true);
    ToastService.show({ direction: 'inline', text: t('AUTOEARN.PAUSE.DONE') });
    navigation.goBack();
  }
  return (
    <InfoSheet
      actions={[
        {
          keepsOpen: true,
          loading: isExecuting,
          // The mutex keeps a second tap from sending the update again while the first is running.
          onPress: () => void withMutex(pause),
          text: t('AUTOEARN.PAUSE.CONFIRM'),
        },
      ]}
      body={t('AUTOEARN.PAUSE.BODY')}
      closeText={t('AUTOEARN.PAUSE.KEEP')}
      icon={PauseCircle}
      testID="AutoEarnPausePanel"
      title={t(`AUTOEARN.PAUSE.TITLE.${source as ProgramType}`)}
    />
  );
}

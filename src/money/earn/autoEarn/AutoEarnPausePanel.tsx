import { PauseCircle } from '@frontend/design-system-icons';
import { InfoSheet, ToastService } from '@frontend/design-system-ui-kit-mobile';
import { RewardTypes, useAutoEarnMetadata } from '@frontend/earn-sdk';
import { useAsyncMutex } from '@frontend/hooks';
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
    const isPaused = await updateAutoEarnSourceAsync({ [source]: false }).then(
      () => true,
      () => false,
    );
    if (isPaused && source === RewardTypes.OptInRewards) hasPausedOptInRewards.set(true);
    ToastService.show({
      direction: 'inline',
      text: t(`AUTOEARN.PAUSE.${isPaused ? 'DONE' : 'FAILED'}`),
      tone: isPaused ? 'neutral' : 'negative',
    });
    if (isPaused) navigation.goBack();
  }
  return (
    <InfoSheet
      actions={[
        {
          keepsOpen: true,
          loading: isExecuting,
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

/*
 * Tells the user that the chosen asset will earn rewards, and on Continue stores that this was
 * acknowledged before moving the flow on.
 */
import { getCommonAssetName } from '@frontend/formatting-core';
import type { OneFundingScreenProps } from '../../../core/kit';
import {
  useFundingSDKContext,
  useFundingSDKState,
  useOneFundingDepComponents,
} from '../../context';
import {
  Body,
  InfoMessage,
  useOneFundingScreenCommonCallbacks,
  useOneFundingSend,
} from '../shared';
import { useTranslation } from './texts';

export function useAutoEarnAssetDisclaimerScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Illustrations } = useOneFundingDepComponents();
  const { sdkLocalStorage } = useFundingSDKContext();
  const send = useOneFundingSend();
  // The default gives getCommonAssetName a string even while no asset is chosen.
  const [asset = ''] = useFundingSDKState('asset');
  // The flag is written before NEXT is sent, so that whatever handles the event can already read
  // it. Only this button sets it: leaving the screen another way acknowledges nothing.
  function acknowledge() {
    sdkLocalStorage.setItem('isAutoEarnAssetDisclaimerAcknowledged', true);
    send({ type: 'NEXT' });
  }
  return {
    ...useOneFundingScreenCommonCallbacks(),
    variant: 'centered-info',
    bodyMiddleContent: (
      <InfoMessage
        picture={<Illustrations.Staking />}
        text={t('OneFunding.AutoEarnDisclaimer.Text')}
        title={t('OneFunding.AutoEarnDisclaimer.Title', { asset: getCommonAssetName(asset) })}
      />
    ),
    bodyBottomContent: (
      <Body.BottomButton onPress={acknowledge} text={t('OneFunding.AutoEarnDisclaimer.Continue')} />
    ),
  };
}

import type { OneFundingScreenProps } from '../../../core/kit';
import { useOneFundingDepComponents } from '../../context';
import { Body, useOneFundingScreenCommonCallbacks } from '../shared';
import { useTranslation } from './texts';

export function useWithdrawalAddressGslNotificationScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Text } = useOneFundingDepComponents();
  const { onBack } = useOneFundingScreenCommonCallbacks();
  return {
    hasInputs: false,
    title: t('OneFunding.Addresses.LockedTitle'),
    onBack,
    bodyMiddleContent: (
      <Text tone="neutral" type="body2">
        {t('OneFunding.Addresses.LockedText')}
      </Text>
    ),
    bodyBottomContent: <Body.BottomButton onPress={onBack} text={t('COMMON.GOT_IT')} />,
  };
}

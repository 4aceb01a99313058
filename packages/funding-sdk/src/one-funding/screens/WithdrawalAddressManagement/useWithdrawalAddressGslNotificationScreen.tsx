import type { OneFundingScreenProps } from '../../../core/kit';
import { useOneFundingDepComponents, useOneFundingDepHooks } from '../../context';
import { Body, useOneFundingScreenCommonCallbacks } from '../shared';
import { useTranslation } from './texts';

const SETTINGS_LOCK_ARTICLE = '201396877';

export function useWithdrawalAddressGslNotificationScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Text } = useOneFundingDepComponents();
  const { onBack } = useOneFundingScreenCommonCallbacks();
  const navigateToExitPoint = useOneFundingDepHooks().useNavigateToExitPoint();
  return {
    hasInputs: false,
    title: t('OneFunding.Addresses.LockedTitle'),
    onBack,
    bodyMiddleContent: (
      <Text tone="neutral" type="body2">
        {t('OneFunding.Addresses.LockedText')}
      </Text>
    ),
    bodyBottomContent: (
      <Body.BottomButtonsGroup
        buttons={[
          { text: t('COMMON.GOT_IT'), onPress: onBack },
          {
            emphasis: 'none',
            text: t('COMMON.LEARN_MORE'),
            onPress: () =>
              navigateToExitPoint({ type: 'supportArticle', articleId: SETTINGS_LOCK_ARTICLE }),
          },
        ]}
      />
    ),
  };
}

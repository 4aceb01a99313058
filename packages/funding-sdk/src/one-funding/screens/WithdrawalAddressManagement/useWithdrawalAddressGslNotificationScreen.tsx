/*
 * Builds a read-only notice with a lock icon, a title and a text, and two ways out. The first
 * button goes back, or closes the flow where there is nothing to go back to. The second passes a
 * support article's id to the exit-point navigation taken from the injected hooks.
 */
import { Lock } from '@frontend/design-system-icons';
import { lockTexts } from '../../../cards/texts';
import type { OneFundingScreenProps } from '../../../core/kit';
import { useOneFundingDepHooks } from '../../context';
import { Body, InfoMessage, useOneFundingScreenCommonCallbacks } from '../shared';

const SETTINGS_LOCK_ARTICLE = '201396877';

/** Stands in for every screen whose work the lock holds. */
export function useWithdrawalAddressGslNotificationScreen(): OneFundingScreenProps {
  const { t } = lockTexts.useTranslation();
  const { onBack, onClose } = useOneFundingScreenCommonCallbacks();
  const navigateToExitPoint = useOneFundingDepHooks().useNavigateToExitPoint();
  // onBack can be undefined, so the first button then falls back to onClose. The arrow function
  // around onClose keeps the press arguments from reaching it.
  return {
    variant: 'centered-info',
    onBack,
    onClose,
    bodyMiddleContent: (
      <InfoMessage
        icon={{ type: 'VDSIcon', vdsIcon: Lock, tone: 'neutral', circle: true }}
        text={t('OneFunding.Addresses.LockedText')}
        title={t('OneFunding.Addresses.LockedTitle')}
      />
    ),
    bodyBottomContent: (
      <Body.BottomButtonsGroup
        buttons={[
          { text: t('COMMON.GOT_IT'), onPress: onBack ?? (() => onClose()) },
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

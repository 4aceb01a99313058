/*
 * Builds the screen shown while a BLIK payment awaits the customer's approval. One flag,
 * `hasFailed`, picks the texts, the spinner and what the bottom button does, so these change
 * together when the wait fails.
 */
import type { OneFundingScreenProps } from '../../../core/kit';
import { useOneFundingDepComponents, useOneFundingDepHooks } from '../../context';
import { useAwaitedApproval } from '../deposits/useAwaitedApproval';
import { Body, InfoMessage, useOneFundingScreenCommonCallbacks } from '../shared';
import { useTranslation } from './texts';

export function useFiatPlnBlikPendingScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Spinner } = useOneFundingDepComponents();
  const { onClose, onHelp } = useOneFundingScreenCommonCallbacks();
  const notify = useOneFundingDepHooks().useNotification();
  const { hasFailed, openProvider } = useAwaitedApproval(() =>
    notify({ tone: 'negative', text: t('OneFunding.Blik.NotOpened') }),
  );
  const stage = hasFailed ? 'failed' : 'waiting';
  // After a failure the button closes the screen; until then it is `openProvider`. Where that is
  // undefined, `onPress && ...` below leaves the button out altogether.
  const onPress = hasFailed ? () => onClose() : openProvider;
  return {
    variant: 'centered-info',
    onClose,
    onHelp,
    bodyMiddleContent: (
      <InfoMessage
        icon={{ type: 'Blik' }}
        text={t(`OneFunding.Blik.${stage}.Text`)}
        title={t(`OneFunding.Blik.${stage}.Title`)}
      >
        {!hasFailed && <Spinner size="lg" />}
      </InfoMessage>
    ),
    bodyBottomContent: onPress && (
      <Body.BottomButton onPress={onPress} text={t(`OneFunding.Blik.${stage}.Button`)} />
    ),
  };
}

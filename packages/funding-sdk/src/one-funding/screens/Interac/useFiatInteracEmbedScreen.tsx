/*
 * Shows an Interac request while it waits for approval at the bank, and tells when it has failed.
 * useAwaitedApproval supplies both the failure flag and the action that opens the provider. A
 * single stage derived from the flag picks the icon, the texts and the button, so these can't
 * disagree.
 */
import { Bank, WarningCircle } from '@frontend/design-system-icons';
import type { OneFundingScreenProps } from '../../../core/kit';
import { useOneFundingDepHooks } from '../../context';
import { useAwaitedApproval } from '../deposits/useAwaitedApproval';
import { Body, InfoMessage, useOneFundingScreenCommonCallbacks } from '../shared';
import { useTranslation } from './texts';

/**
 * The keys are the stage names, which also occur in the text keys; a new stage needs an entry in
 * both places.
 */
const LOOKS = {
  waiting: { vdsIcon: Bank, tone: 'brand' },
  failed: { vdsIcon: WarningCircle, tone: 'negative' },
} as const;

export function useFiatInteracEmbedScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { onClose, onHelp } = useOneFundingScreenCommonCallbacks();
  const notify = useOneFundingDepHooks().useNotification();
  const { hasFailed, openProvider } = useAwaitedApproval(() =>
    notify({ tone: 'negative', text: t('OneFunding.Interac.NotOpened') }),
  );
  const stage = hasFailed ? 'failed' : 'waiting';
  // The button opens the provider while waiting and closes the screen after a failure. There is no
  // onBack in either stage.
  return {
    variant: 'centered-info',
    onClose,
    onHelp,
    bodyMiddleContent: (
      <InfoMessage
        icon={{ type: 'VDSIcon', circle: true, ...LOOKS[stage] }}
        text={t(`OneFunding.Interac.${stage}.Text`)}
        title={t(`OneFunding.Interac.${stage}.Title`)}
      />
    ),
    bodyBottomContent: (
      <Body.BottomButton
        onPress={hasFailed ? () => onClose() : openProvider}
        text={t(`OneFunding.Interac.${stage}.Button`)}
      />
    ),
  };
}

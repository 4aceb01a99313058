import { showAlert } from '@frontend/design-system-ui-kit-mobile';
import { FlowNames } from '@frontend/kyc-flows';
import { useLinkActions } from '../schema-components/actions/links';
import { useKycFlowCollectionContext } from '../schema-components/collectionContext';
import { useTranslation } from '../texts';
import { useFlowStep } from './FlowStep';

/** The way back to what an earlier step has taken. Later flows go by the account's own data. */
export function useCorrectDetails(): (() => void) | undefined {
  const { t } = useTranslation();
  const { flow, startOver, openLink } = useFlowStep();
  const { onReset } = useKycFlowCollectionContext();
  const { openSupport } = useLinkActions();
  if (flow.name !== FlowNames.Intermediate || flow.status !== 'open') return undefined;
  return () =>
    showAlert({
      title: t('kycFlows.Correct.title'),
      body: t('kycFlows.Correct.body'),
      buttons: [
        { text: t('kycFlows.Correct.again'), onPress: onReset },
        {
          text: t('kycFlows.Correct.country'),
          // What was entered for one country doesn't suit another.
          onPress: () => void startOver(() => openLink('COUNTRY')),
        },
        { text: t('COMMON.CONTACT_SUPPORT'), onPress: () => openSupport() },
        { text: t('COMMON.CANCEL'), style: 'cancel' },
      ],
    });
}

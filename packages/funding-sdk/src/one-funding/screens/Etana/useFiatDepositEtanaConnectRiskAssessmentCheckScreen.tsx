/*
 * Shows where the customer stands in Etana's assessment and lets them start it or check again. The
 * stage from useMethodActivation drives everything: it picks the texts and the button, and the two
 * final stages make the screen send an event that moves the flow on.
 */
import { useEffect } from 'react';
import type { OneFundingScreenProps } from '../../../core/kit';
import { useOneFundingDepComponents } from '../../context';
import { useMethodActivation } from '../../data/methodActivation/useMethodActivation';
import { useDepositFrame } from '../deposits';
import { Body, InfoMessage, OtherWays, useOneFundingLogger, useOneFundingSend } from '../shared';
import { useTranslation } from './texts';

/**
 * Maps each final stage to its event; the other stages stay on this screen.
 */
const NEXT_STEPS = { active: 'NEXT', rejected: 'METHOD_UNAVAILABLE' } as const;

/** Etana opens the account as it accepts the customer: the method is then active. */
export function useFiatDepositEtanaConnectRiskAssessmentCheckScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Notification } = useOneFundingDepComponents();
  const { logErrorWithExtras } = useOneFundingLogger();
  const send = useOneFundingSend();
  const { method, frame, loading } = useDepositFrame();
  const { stage, activate, hasFailed } = useMethodActivation(method, (error) =>
    logErrorWithExtras(error, 'Etana could not be asked'),
  );

  // Events are sent after rendering, since a render itself must have no side effects.
  useEffect(() => {
    if (stage === 'active' || stage === 'rejected') send({ type: NEXT_STEPS[stage] });
  }, [stage, send]);
  // Covers the moment between sending the event and leaving the screen. It also narrows the stage
  // to those that have texts, and has to stay below the hooks, which must run on every render.
  if (!method || stage === 'active' || stage === 'rejected') return loading;

  return {
    ...frame,
    variant: 'centered-info',
    bodyMiddleContent: (
      <InfoMessage
        icon={{ type: 'EtanaCustody' }}
        text={t(`OneFunding.Etana.RiskCheck.${stage}.Text`)}
        title={t(`OneFunding.Etana.RiskCheck.${stage}.Title`)}
      />
    ),
    bodyBottomContent: (
      <>
        {hasFailed && (
          <Notification text={t('OneFunding.Etana.RiskCheck.Failed')} tone="negative" />
        )}
        <Body.BottomButton
          loading={stage === 'running'}
          onPress={activate}
          text={t(`OneFunding.Etana.RiskCheck.${stage === 'pending' ? 'CheckAgain' : 'Start'}`)}
        />
        <OtherWays />
      </>
    ),
  };
}

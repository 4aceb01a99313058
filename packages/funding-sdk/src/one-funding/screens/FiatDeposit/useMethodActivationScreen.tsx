/*
 * Lets the customer activate a deposit method and follows it until it is ready. The stage from
 * useMethodActivation selects the texts and the button, and an active stage sends NEXT. A rejected
 * stage is shown on this very screen, with the other ways to deposit as the way out.
 */
import { useEffect } from 'react';
import type { OneFundingScreenProps } from '../../../core/kit';
import { useOneFundingDepComponents } from '../../context';
import { useMethodActivation } from '../../data/methodActivation/useMethodActivation';
import { useDepositFrame } from '../deposits';
import { Body, InfoMessage, OtherWays, useOneFundingLogger, useOneFundingSend } from '../shared';
import { useTranslation } from './texts';

/** Goes on by itself once the method's record says that it is active. */
export function useMethodActivationScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Illustrations, Notification } = useOneFundingDepComponents();
  const { logErrorWithExtras } = useOneFundingLogger();
  const send = useOneFundingSend();
  const { method, asset, frame, loading } = useDepositFrame();
  const { stage, activate, hasFailed } = useMethodActivation(method, (error) =>
    logErrorWithExtras(error, 'A method could not be activated'),
  );

  const isActive = stage === 'active';
  // Runs on arrival too, so a method that is active already passes straight through.
  useEffect(() => {
    if (isActive) send({ type: 'NEXT' });
  }, [isActive, send]);
  // An active stage has no texts, so the loading screen stands in until the flow has moved on. The
  // return comes after the hooks, whose order must not change between renders.
  if (!method || isActive) return loading;

  // Both "due" and "running" label the button Activate, while "pending" turns it into Check again;
  // the same activate function serves both.
  return {
    ...frame,
    variant: 'centered-info',
    bodyMiddleContent: (
      <InfoMessage
        picture={<Illustrations.FundAccount />}
        text={t(`OneFunding.Activation.${stage}.Text`, { asset })}
        title={t(`OneFunding.Activation.${stage}.Title`, { method: method.texts.displayName })}
      />
    ),
    bodyBottomContent: (
      <>
        {hasFailed && <Notification text={t('OneFunding.Activation.Failed')} tone="negative" />}
        {stage !== 'rejected' && (
          <Body.BottomButton
            loading={stage === 'running'}
            onPress={activate}
            text={t(`OneFunding.Activation.${stage === 'pending' ? 'CheckAgain' : 'Activate'}`)}
          />
        )}
        <OtherWays />
      </>
    ),
  };
}

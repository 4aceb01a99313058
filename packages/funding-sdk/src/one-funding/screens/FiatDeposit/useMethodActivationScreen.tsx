import { useAsyncMutex } from '@frontend/hooks';
import { useEffect, useState } from 'react';
import type { OneFundingScreenProps } from '../../../core/kit';
import { v1Helpers } from '../../../core/utils';
import { useOneFundingDepComponents } from '../../data/context';
import { useInvalidateFundingSDK } from '../../data/fundingData/useInvalidateFundingSDK';
import { useActivateFundingMethodIfNeeded } from '../../data/methodActivation/useActivateFundingMethodIfNeeded';
import { useDepositFrame } from '../deposits';
import { Body, InfoMessage, useOneFundingLogger, useOneFundingSend } from '../shared';
import { OtherAssetButton } from './OtherAssetButton';
import { useTranslation } from './texts';

/** Goes on by itself once the method's record says that it is active. */
export function useMethodActivationScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Illustrations, Notification } = useOneFundingDepComponents();
  const { logErrorWithExtras } = useOneFundingLogger();
  const invalidate = useInvalidateFundingSDK();
  const send = useOneFundingSend();
  const { method, asset, frame, loading } = useDepositFrame();
  const { activateFundingMethodIfNeeded } = useActivateFundingMethodIfNeeded(method);
  const { withMutex, isExecuting } = useAsyncMutex();
  const [hasFailed, setHasFailed] = useState(false);

  const record = method?.models.method;
  const isActive = record !== undefined && !v1Helpers.isMethodNeedsActivation(record);
  useEffect(() => {
    if (isActive) send({ type: 'NEXT' });
  }, [isActive, send]);
  if (!method || isActive) return loading;

  const activate = () =>
    withMutex(async () => {
      setHasFailed(false);
      await activateFundingMethodIfNeeded().catch((error) => {
        logErrorWithExtras(error, 'A method could not be activated');
        setHasFailed(true);
      });
      // The wait refreshes only the older API's list.
      await Promise.all([invalidate('METHODS'), invalidate('ADDRESSES')]);
    });

  const isPending = record?.activation_status === 'pending';
  const atRest = isPending ? 'pending' : 'due';
  const stage = isExecuting ? 'running' : atRest;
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
        {/* After a lost answer the record may say that the request has arrived after all. */}
        {hasFailed && stage === 'due' && (
          <Notification text={t('OneFunding.Activation.Failed')} tone="negative" />
        )}
        <Body.BottomButton
          loading={isExecuting}
          onPress={activate}
          text={t(`OneFunding.Activation.${isPending ? 'CheckAgain' : 'Activate'}`)}
        />
        {!frame.onBack && <OtherAssetButton />}
      </>
    ),
  };
}

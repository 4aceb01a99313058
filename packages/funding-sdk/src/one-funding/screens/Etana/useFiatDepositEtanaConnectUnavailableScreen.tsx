/*
 * Tells the customer that Etana opened no account and offers the way back to the list of methods.
 * It keeps no state and asks for nothing: the button just sends LIST_METHODS.
 */
import type { OneFundingScreenProps } from '../../../core/kit';
import { useOneFundingDepComponents } from '../../context';
import { useDepositFrame } from '../deposits';
import { Body, InfoMessage, OtherWays, useOneFundingSend } from '../shared';
import { useTranslation } from './texts';

export function useFiatDepositEtanaConnectUnavailableScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Illustrations } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  // The method is not read here, so there is no loading branch; the asset is needed for the text
  // alone, which names what can still be deposited.
  const { asset, frame } = useDepositFrame();
  return {
    ...frame,
    variant: 'centered-info',
    bodyMiddleContent: (
      <InfoMessage
        picture={<Illustrations.WarningExclMark />}
        text={t('OneFunding.Etana.Unavailable.Text', { asset })}
        title={t('OneFunding.Etana.Unavailable.Title')}
      />
    ),
    bodyBottomContent: (
      <>
        <Body.BottomButton
          onPress={() => send({ type: 'LIST_METHODS' })}
          text={t('OneFunding.Etana.Unavailable.OtherMethod')}
        />
        <OtherWays hasMethods />
      </>
    ),
  };
}

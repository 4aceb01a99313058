import { Body, useOneFundingSend } from '../shared';
import { useTranslation } from './texts';

/** A flow that chose the method by itself has no list to go back to. */
export function OtherAssetButton() {
  const { t } = useTranslation();
  const send = useOneFundingSend();
  return (
    <Body.BottomButton
      emphasis="none"
      onPress={() => send({ type: 'LIST_ASSETS' })}
      text={t('OneFunding.FiatDeposit.OtherAsset')}
    />
  );
}

import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { Body } from './Body';
import { useOneFundingSend } from './screenActions';

const { useTranslation } = defineTexts({ 'OneFunding.OtherMethod': 'Use another method' });

/** For a flow's first screen, whose method was chosen on the customer's behalf. */
export function OtherMethodButton() {
  const { t } = useTranslation();
  const send = useOneFundingSend();
  return (
    <Body.BottomButton
      emphasis="none"
      onPress={() => send({ type: 'LIST_METHODS' })}
      text={t('OneFunding.OtherMethod')}
    />
  );
}

import { useAsyncMutex } from '@frontend/hooks';
import type { OneFundingScreenProps } from '../../../core/kit';
import { directFundingDeleteAccount } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useInvalidateFundingSDK } from '../../data';
import {
  useOneFundingDepComponents,
  useOneFundingDepHooks,
  useOneFundingRouteParams,
} from '../../data/context';
import { Body, useOneFundingScreenCommonCallbacks, useOneFundingSend } from '../shared';
import { usePayPalAccounts } from './payPalAccounts';
import { useTranslation } from './texts';

export function useFiatDepositPayPalAccountDeleteConfirmationScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Text } = useOneFundingDepComponents();
  const { onBack } = useOneFundingScreenCommonCallbacks();
  const send = useOneFundingSend();
  const notify = useOneFundingDepHooks().useNotification();
  const invalidate = useInvalidateFundingSDK();
  const { reference } = usePayPalAccounts();
  const { account_id, name = '' } = useOneFundingRouteParams().payPalAccount ?? {};
  const { withMutex, isExecuting } = useAsyncMutex();

  async function remove() {
    await directFundingDeleteAccount({
      payload: { ...reference, payload: { account_id } },
      options: requestOptions,
    }).finally(() => invalidate('METHODS'));
    notify({ tone: 'positive', text: t('OneFunding.PayPal.Remove.Done') });
    send({ type: 'SUCCESS' });
  }
  const apologize = () => notify({ tone: 'negative', text: t('OneFunding.PayPal.Remove.Failed') });

  return {
    title: t('OneFunding.PayPal.Remove.Title'),
    onBack,
    bodyMiddleContent: (
      <Text tone="neutral" type="body2">
        {t('OneFunding.PayPal.Remove.Text', { name })}
      </Text>
    ),
    bodyBottomContent: (
      <Body.BottomButtonsGroup
        buttons={[
          {
            text: t('OneFunding.PayPal.Remove.Button'),
            tone: 'negative',
            loading: isExecuting,
            onPress: () => void withMutex(() => remove().catch(apologize)),
          },
          { text: t('COMMON.CANCEL'), emphasis: 'none', onPress: onBack },
        ]}
      />
    ),
  };
}

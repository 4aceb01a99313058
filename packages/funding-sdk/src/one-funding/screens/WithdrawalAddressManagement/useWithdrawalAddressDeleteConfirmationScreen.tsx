import { useAsyncMutex } from '@frontend/hooks';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import type { OneFundingScreenProps } from '../../../core/kit';
import { getFirstZwebError } from '../../../core/utils';
import {
  useFundingSDKState,
  useOneFundingDepComponents,
  useOneFundingDepHooks,
  useOneFundingRouteParams,
} from '../../data/context';
import { createZwebMutationOptions } from '../../data/fundingData/createZwebMutationOptions';
import { Body, useOneFundingScreenCommonCallbacks, useOneFundingSend } from '../shared';
import { useErrorToast } from './saving/submitWithdrawalAddress';
import { useTranslation } from './texts';

/** It is gone already: the answer to an earlier try was lost. */
const isGone = (error: unknown) => getFirstZwebError(error)?.type === 'Unknown address';

export function useWithdrawalAddressDeleteConfirmationScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Layout, Text } = useOneFundingDepComponents();
  const { onBack } = useOneFundingScreenCommonCallbacks();
  const send = useOneFundingSend();
  const notify = useOneFundingDepHooks().useNotification();
  const showError = useErrorToast();
  const [selectedUID] = useFundingSDKState('address');
  const {
    uid,
    name = '',
    asset,
    methodName,
    copyValue,
  } = useOneFundingRouteParams().sdkAddress ?? {};
  const deletion = useMutation(createZwebMutationOptions.deleteWithdrawalAddress(useQueryClient()));
  const { withMutex, isExecuting } = useAsyncMutex();

  function finish() {
    notify({ tone: 'positive', text: t('OneFunding.Addresses.Deleted', { name }) });
    send({ type: 'SUCCESS', data: uid === selectedUID ? { address: undefined } : undefined });
  }
  const remove = () =>
    deletion
      .mutateAsync({ path: { id: name }, query: { asset, method: methodName } })
      .then(finish, (error) => (isGone(error) ? finish() : showError(error)));

  return {
    hasInputs: false,
    title: t('OneFunding.Addresses.DeleteTitle', { name }),
    onBack,
    bodyMiddleContent: (
      <Layout gap={3}>
        <Text type="label2">{copyValue}</Text>
        <Text tone="neutral" type="body2">
          {t('OneFunding.Addresses.DeleteText')}
        </Text>
      </Layout>
    ),
    bodyBottomContent: (
      <Body.BottomButtonsGroup
        buttons={[
          {
            text: t('OneFunding.Addresses.Delete'),
            tone: 'negative',
            loading: isExecuting,
            onPress: () => void withMutex(remove),
          },
          { text: t('COMMON.CANCEL'), emphasis: 'none', onPress: onBack },
        ]}
      />
    ),
  };
}

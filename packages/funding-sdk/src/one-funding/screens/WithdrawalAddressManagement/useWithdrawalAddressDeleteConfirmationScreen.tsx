/*
 * Asks for confirmation before a saved address is deleted. useRemovalScreen gets the wording and
 * the `remove` action; once the backend has agreed, finish shows a notice and sends SUCCESS.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';
import type { OneFundingScreenProps } from '../../../core/kit';
import {
  useFundingSDKState,
  useOneFundingDepComponents,
  useOneFundingDepHooks,
  useOneFundingRouteParams,
} from '../../context';
import { createZwebMutationOptions } from '../../data/fundingData/createZwebMutationOptions';
import { useOneFundingSend, useRemovalScreen } from '../shared';
import { useTranslation } from './texts';

export function useWithdrawalAddressDeleteConfirmationScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Layout, Text } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  const notify = useOneFundingDepHooks().useNotification();
  const [selectedUID] = useFundingSDKState('address');
  const {
    uid,
    name = '',
    asset,
    methodName,
    copyValue,
  } = useOneFundingRouteParams().sdkAddress ?? {};
  const deletion = useMutation(createZwebMutationOptions.deleteWithdrawalAddress(useQueryClient()));

  function finish() {
    notify({ tone: 'positive', text: t('OneFunding.Addresses.Deleted', { name }) });
    // If the deleted address was the selected one, the event clears the selection, which would
    // otherwise point to something that is gone. Deleting another address sends no data.
    send({ type: 'SUCCESS', data: uid === selectedUID ? { address: undefined } : undefined });
  }

  return {
    hasInputs: false,
    ...useRemovalScreen({
      title: t('OneFunding.Addresses.DeleteTitle', { name }),
      content: (
        <Layout gap={3}>
          <Text type="label2">{copyValue}</Text>
          <Text tone="neutral" type="body2">
            {t('OneFunding.Addresses.DeleteText')}
          </Text>
        </Layout>
      ),
      buttonText: t('OneFunding.Addresses.Delete'),
      // Every failure gets the same text, whatever the backend said.
      describeFailure: () => t('OneFunding.Fail.SomethingWentWrong'),
      // The name is the id, as it is for updates, and goes with the asset and method. A failure
      // skips finish and is passed on to useRemovalScreen.
      remove: () =>
        deletion
          .mutateAsync({ path: { id: name }, query: { asset, method: methodName } })
          .then(finish),
    }),
  };
}

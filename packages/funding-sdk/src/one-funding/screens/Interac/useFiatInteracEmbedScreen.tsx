import { Bank, WarningCircle } from '@frontend/design-system-icons';
import { openProviderPage } from '@frontend/linking';
import { portfolioKeys } from '@frontend/money-action';
import { invalidateOperations, selectResult } from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { FundingSDKTransactionStatus as Status } from '../../../core/constants';
import type { OneFundingScreenProps } from '../../../core/kit';
import { useListDepositStatus } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import {
  FUNDING_QUERY_KEYS,
  useOneFundingDepComponents,
  useOneFundingDepHooks,
  useOneFundingRouteParams,
} from '../../data';
import {
  Body,
  InfoMessage,
  useOneFundingScreenCommonCallbacks,
  useOneFundingSend,
} from '../shared';
import { useTranslation } from './texts';

const POLL_INTERVAL_MS = 2000;

const LOOKS = {
  waiting: { vdsIcon: Bank, tone: 'brand' },
  failed: { vdsIcon: WarningCircle, tone: 'negative' },
} as const;

const isFinal = (status: string | undefined) =>
  status === Status.Success || status === Status.Failure;

/** Only the backend's word counts: not what the provider's page ends with. */
export function useFiatInteracEmbedScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { SDKIcon } = useOneFundingDepComponents();
  const { onClose, onHelp } = useOneFundingScreenCommonCallbacks();
  const notify = useOneFundingDepHooks().useNotification();
  const send = useOneFundingSend();
  const queryClient = useQueryClient();
  const { id: transactionId, payment_url: url } = useOneFundingRouteParams().transaction ?? {};
  const { data, refetch } = useListDepositStatus({
    params: { query: { tx_ids: [transactionId] }, options: requestOptions },
    options: {
      enabled: transactionId !== undefined,
      refetchInterval: ({ state }) =>
        !isFinal(state.data && selectResult(state.data)?.[0]?.status) && POLL_INTERVAL_MS,
    },
  });
  const status = data?.find(({ id }) => id === transactionId)?.status;

  useEffect(() => {
    if (!isFinal(status)) return;
    void invalidateOperations(queryClient, [...portfolioKeys(), ...FUNDING_QUERY_KEYS.MOVEMENTS]);
    if (status === Status.Success)
      send({ type: 'SUCCESS', routeParams: { transactionId, isPending: false } });
  }, [status, transactionId, queryClient, send]);

  const stage = status === Status.Failure ? 'failed' : 'waiting';
  const openProvider = () =>
    url &&
    openProviderPage(url).then(
      () => refetch(),
      () => notify({ tone: 'negative', text: t('OneFunding.Interac.NotOpened') }),
    );
  return {
    variant: 'centered-info',
    onClose,
    onHelp,
    bodyMiddleContent: (
      <InfoMessage
        picture={<SDKIcon icon={{ type: 'VDSIcon', circle: true, ...LOOKS[stage] }} size="xxl" />}
        text={t(`OneFunding.Interac.${stage}.Text`)}
        title={t(`OneFunding.Interac.${stage}.Title`)}
      />
    ),
    bodyBottomContent: (
      <Body.BottomButton
        onPress={stage === 'failed' ? () => onClose() : openProvider}
        text={t(`OneFunding.Interac.${stage}.Button`)}
      />
    ),
  };
}

/*
 * Tells the customer how a withdrawal is getting on. It starts from the transaction in the route's
 * params, asks for its status every three seconds, and stops once it is sent or has failed. The
 * stage that results picks the icon, the tone and both texts. Reaching an end also has the
 * portfolio and the movements read again, as those lists would otherwise still show the state
 * before.
 */
import { Check, Clock, WarningCircle } from '@frontend/design-system-icons';
import { getCommonAssetName } from '@frontend/formatting-core';
import { portfolioKeys } from '@frontend/money-action';
import {
  type FundingStatusEntry,
  invalidateOperations,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { AmountFormatPreset } from '../../../core/constants';
import type { OneFundingScreenProps } from '../../../core/kit';
import { getBig } from '../../../core/utils';
import { useGetWithdrawalStatus } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import {
  useFundingSDKFormatAmountFn,
  useFundingSDKState,
  useOneFundingDepHooks,
  useOneFundingRouteParams,
} from '../../context';
import { FUNDING_QUERY_KEYS } from '../../data';
import { Body, InfoMessage, useOneFundingScreenCommonCallbacks } from '../shared';
import { useTranslation } from './texts';

const POLL_INTERVAL_MS = 3000;

/**
 * The keys are the stages themselves, and also the middle part of the text keys, so a new stage
 * needs its texts as well.
 */
const LOOKS = {
  underWay: { vdsIcon: Clock, tone: 'brand' },
  onHold: { vdsIcon: Clock, tone: 'warning' },
  sent: { vdsIcon: Check, tone: 'positive' },
  failed: { vdsIcon: WarningCircle, tone: 'negative' },
} as const;
type Stage = keyof typeof LOOKS;

/**
 * A status that isn't listed, or none at all, counts as under way. That keeps the polling going
 * instead of announcing an end that hasn't come.
 */
const STAGES: Partial<Record<string, Stage>> = {
  Success: 'sent',
  Failure: 'failed',
  OnHold: 'onHold',
};

const stageOf = (entry: FundingStatusEntry | undefined) =>
  STAGES[entry?.status ?? ''] ?? 'underWay';
const isFinal = (stage: Stage) => stage === 'sent' || stage === 'failed';

/** Follows the withdrawal to its end, which changes the history, and the balance if it fails. */
function useWithdrawalStage(made: FundingStatusEntry | undefined): Stage {
  const queryClient = useQueryClient();
  // Without an id there is nothing to ask for: the query stays off, and the stage rests on the
  // transaction that was passed in.
  const { data } = useGetWithdrawalStatus({
    params: { query: { tx_ids: [made?.id] }, options: requestOptions },
    options: {
      enabled: Boolean(made?.id),
      // Here the data is the raw response, so the result has to be selected first. Returning false
      // ends the polling; before the first answer, the stage is underWay and the polling goes on.
      refetchInterval: ({ state }) =>
        !isFinal(stageOf(state.data && selectResult(state.data)?.[0])) && POLL_INTERVAL_MS,
    },
  });
  // Until an answer holds this id, the transaction from the route decides.
  const stage = stageOf(data?.find(({ id }) => id === made?.id) ?? made);
  const hasEnded = isFinal(stage);
  // Depends on whether it has ended and not on the stage, so polls that change nothing don't
  // invalidate again. A withdrawal that had already ended when the screen opened gets here too.
  useEffect(() => {
    if (hasEnded)
      void invalidateOperations(queryClient, [...portfolioKeys(), ...FUNDING_QUERY_KEYS.MOVEMENTS]);
  }, [hasEnded, queryClient]);
  return stage;
}

export function useWithdrawalStatusScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { onClose, onHelp } = useOneFundingScreenCommonCallbacks();
  const navigateToExitPoint = useOneFundingDepHooks().useNavigateToExitPoint();
  const formatAmountFn = useFundingSDKFormatAmountFn();
  const { transaction, amount: arriving } = useOneFundingRouteParams();
  const [selectedAsset = ''] = useFundingSDKState('asset');
  const stage = useWithdrawalStage(transaction);

  const { id, asset = selectedAsset, amount: total, fee } = transaction ?? {};
  // What arrives is the total less the fee: 10 with a fee of 0.5 gives 9.5. Without a fee in the
  // transaction, the net amount from the confirmation is used.
  const net = (fee && getBig(total)?.minus(fee).toFixed()) ?? arriving;
  const preset = AmountFormatPreset['$1,500 | 0.2002002 ETH'];
  // With no amount known, the sentence names just the asset.
  const amount = net
    ? formatAmountFn(net, asset, preset, 'formattedAmountWithAsset')
    : getCommonAssetName(asset);
  // Without an id there is no receipt to open, so the button is left out.
  const receipt = id && {
    emphasis: 'none' as const,
    text: t('OneFunding.WithdrawalStatus.ViewReceipt'),
    onPress: () => navigateToExitPoint({ type: 'transactions', transactionId: id }),
  };
  return {
    variant: 'centered-info',
    onClose,
    onHelp,
    bodyMiddleContent: (
      <InfoMessage
        icon={{ type: 'VDSIcon', circle: true, ...LOOKS[stage] }}
        text={t(`OneFunding.WithdrawalStatus.${stage}.Description`, { amount })}
        title={t(`OneFunding.WithdrawalStatus.${stage}.Title`)}
      />
    ),
    bodyBottomContent: (
      <Body.BottomButtonsGroup
        buttons={[
          { text: t('OneFunding.WithdrawalStatus.Done'), onPress: () => onClose() },
          ...(receipt ? [receipt] : []),
        ]}
      />
    ),
  };
}

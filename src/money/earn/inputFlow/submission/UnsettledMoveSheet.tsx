/*
 * Shows a customer how a move that was not seen to end is getting on. It takes the strategy from
 * the route, follows the move with the same options that followed it when it was sent, and hands
 * the action to the shared sheet with a text for each topic, and another where the money was only
 * converted.
 */
import { useMoneyAction } from '@frontend/money-action';
import { callbackOf, useRouteParams } from '../../../../base/navigation';
import { UnsettledSheet } from '../../../../components/UnsettledSheet';
import { useTranslation } from '../texts';
import { OnlyConvertedError } from './conversionOutcome';
import { followMove } from './strategyMove';

export function UnsettledMoveSheet() {
  const { t } = useTranslation();
  const { strategyId, onClosed } = useRouteParams<'UnsettledMoveSheet'>();
  const options = followMove(strategyId);
  // Sends nothing: the move is out already, and calling it pending leaves its end to the status
  // readings.
  const action = useMoneyAction({ ...options, submit: async () => ({ status: 'pending' }) });
  return (
    <UnsettledSheet
      action={action}
      historyText={t('EARN_INPUT_FLOW.UNSETTLED.HISTORY')}
      onClosed={callbackOf(onClosed)}
      isUnsettled={() => options.unsettled.get() !== null}
      tell={(topic) => ({
        title: t(`EARN_INPUT_FLOW.UNSETTLED.${topic}.TITLE`),
        body: t(`EARN_INPUT_FLOW.UNSETTLED.${topic}.BODY`),
      })}
      tellHalfway={(error) =>
        error instanceof OnlyConvertedError
          ? {
              title: t('EARN.HYBRID.FAILURE.CONVERTED_TITLE'),
              body: t('EARN_INPUT_FLOW.UNSETTLED.CONVERTED.BODY'),
            }
          : undefined
      }
    />
  );
}

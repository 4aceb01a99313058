/*
 * Shows a buy button for an airdrop's asset while its campaign runs. The status, the deadline and
 * the task list must each allow it, otherwise nothing is rendered.
 */
import { Actions, MainAction } from '@frontend/design-system-ui-kit-mobile';
import { type AirdropRecord, isTradeTask } from '@frontend/explore-content';
import { useDeadlineCheck } from '../discoverCards/airdrop/dates';
import { useAirdropStatusDetails } from '../discoverCards/airdrop/useAirdropTaskData';
import { useTradeCallbacks } from '../trade/router';
import { useTranslation } from './texts';

/** For as long as a trade still counts. */
export function AirdropTradeButton({ airdrop }: { airdrop: AirdropRecord }) {
  const { t } = useTranslation();
  const asset = airdrop.task_asset;
  const { buy } = useTradeCallbacks({ asset, asset_class: 'currency' });
  const hasStarted = useAirdropStatusDetails({ airdrop }) !== 'NOT_STARTED';
  const isOver = useDeadlineCheck(airdrop.deadline);
  // Stands below the hooks, since React needs them called in the same order on each render. One
  // trade task among several is enough.
  if (!hasStarted || isOver || !airdrop.tasks.some(isTradeTask)) return null;
  return (
    <Actions>
      <MainAction onPress={() => buy()} text={t('AIRDROP.BUY', { asset })} />
    </Actions>
  );
}

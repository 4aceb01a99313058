/*
 * Shows the buttons for a campaign: one to buy the task's asset, one to join the membership, both,
 * or nothing. The campaign's tasks decide which can come up; membership, the asset's uses, the
 * start and the deadline then rule them out. With both in view, joining steps back to low
 * emphasis.
 */
import { Actions, MainAction } from '@frontend/design-system-ui-kit-mobile';
import { type AirdropRecord, isSubscriptionTask, isTradeTask } from '@frontend/explore-content';
import { useOpenSubscriptionPlan } from '../../customer/membershipStatus';
import { useAssetUses } from '../../markets/markets';
import { useTradeCallbacks } from '../../trading/trade';
import { useDeadlineCheck } from '../content';
import { useAirdropStatusDetails } from '../discoverCards';

import { useTranslation } from './texts';

/** The ways to the tasks, for as long as these count. */
export function AirdropActions({ airdrop }: { airdrop: AirdropRecord }) {
  const { t } = useTranslation();
  const { tasks, deadline, task_asset: asset } = airdrop;
  const coin = { asset, asset_class: 'currency' };
  const { buy } = useTradeCallbacks(coin);
  const { canBuy } = useAssetUses(coin);
  const { openSubscriptionPlan, ...membership } = useOpenSubscriptionPlan();
  const hasStarted = useAirdropStatusDetails({ airdrop }) !== 'NOT_STARTED';
  const isOver = useDeadlineCheck(deadline);
  // While the membership loads, the customer counts as a member, so the join button doesn't flash
  // up for somebody who has joined already.
  const isMember = membership.hasActiveSubscriptionPlan || membership.isLoading;
  const mayJoin = tasks.some(isSubscriptionTask) && !isMember && !membership.hasNoSubscriptionOffer;
  // Only buying waits for the start; `mayJoin` leaves `hasStarted` out, so a campaign yet to start
  // can still offer to join.
  const mayTrade = canBuy && hasStarted && tasks.some(isTradeTask);
  if (isOver || !(mayJoin || mayTrade)) return null;
  return (
    <Actions>
      {mayTrade && <MainAction onPress={() => buy()} text={t('AIRDROP.BUY', { asset })} />}
      {mayJoin && (
        <MainAction
          emphasis={mayTrade ? 'low' : 'high'}
          onPress={openSubscriptionPlan}
          text={t('SUBSCRIPTIONS.JOIN_VORLAN_PLUS.CTA')}
        />
      )}
    </Actions>
  );
}

/*
 * Switches reward sources on through the SDK, one request at a time. Both returned functions run
 * turnOn behind the same mutex; one reports the outcome to its caller, the other shows it as a
 * toast.
 */
import { RewardTypes, useAutoEarnMetadata } from '@frontend/earn-sdk';
import { useAsyncMutex } from '@frontend/hooks';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { showAutoEarnToast } from '../../../trading/trade';
import { hasPausedOptInRewards, hasSeenOptInNudge } from './storage';

/** Turns programmes on, and forgets that the customer was reminded of them. */
export function useAutoEarnToggleWithNudge({ accessedFrom }: { accessedFrom: string }) {
  const { updateAutoEarnSourceAsync } = useAutoEarnMetadata();
  const { withMutex, isExecuting } = useAsyncMutex();

  async function turnOn(types: readonly RewardTypes[]): Promise<boolean> {
    void trackingPlan.elementClicked({
      displayedIn: accessedFrom,
      elementId: `Auto Earn - ${types.join(', ')}`,
      type: 'Button',
    });
    // Turns ['staking'] into { staking: true }, so sources that weren't asked for aren't
    // mentioned. A rejected update becomes false instead of an exception.
    const isOn = await updateAutoEarnSourceAsync(
      Object.fromEntries(types.map((type) => [type, true])),
    ).then(
      () => true,
      () => false,
    );
    // After a failure the flags stay, since the rewards are still paused.
    if (isOn && types.includes(RewardTypes.OptInRewards)) {
      hasPausedOptInRewards.reset();
      hasSeenOptInNudge.reset();
    }
    return isOn;
  }
  return {
    isToggling: isExecuting,
    /** Whether all are on now; nothing while an earlier change is under way. */
    turnOnSources: (types: readonly RewardTypes[]) => withMutex(() => turnOn(types)),
    async toggleAutoEarnSource(type: RewardTypes): Promise<void> {
      const isOn = await withMutex(() => turnOn([type]));
      // Undefined means that the mutex turned the call away, which gets no toast; a failed update
      // is false and does get one.
      if (isOn !== undefined) showAutoEarnToast(isOn);
    },
  };
}

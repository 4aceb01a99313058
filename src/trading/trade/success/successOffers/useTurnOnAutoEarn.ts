/*
 * Switches on earning for one asset and tells the customer the outcome in a toast. The hook picks
 * the yield source while rendering, and the function it returns sends the update, waits, shows the
 * toast and resolves to whether it worked.
 */
import { CheckCircle, WarningCircle } from '@frontend/design-system-icons';
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { useAssetAutoEarn, useAutoEarnMetadata, useAutoEarnStrategies } from '@frontend/earn-sdk';
import { t } from '../texts';

export const showAutoEarnToast = (isOn: boolean) =>
  ToastService.show({
    direction: 'inline',
    icon: isOn ? CheckCircle : WarningCircle,
    tone: isOn ? 'positive' : 'negative',
    title: t(`ENGAGE.PRODUCTS_UP_SELL.AUTO_EARN_UP_SELL.TOAST.${isOn ? 'SUCCESS' : 'FAILED'}`),
  });

/** Turns on the source from which the asset earns, staking without one, and says how that went. */
export function useTurnOnAutoEarn(asset?: string) {
  const { strategies } = useAutoEarnStrategies();
  const autoEarnOf = useAssetAutoEarn();
  const { isPending, updateAutoEarnSourceAsync } = useAutoEarnMetadata();
  const source = strategies.find((each) => each.asset === asset)?.yield_source.type ?? 'staking';

  async function turnOn(): Promise<boolean> {
    // A second press during an update resolves to false without a toast, so false does not always
    // mean a failed update.
    if (isPending) return false;
    // A rejected update becomes false here, so callers need no catch for it.
    const isOn = await updateAutoEarnSourceAsync({ [source]: true }).then(
      () => true,
      () => false,
    );
    showAutoEarnToast(isOn);
    return isOn;
  }

  return { isOn: autoEarnOf(asset) === 'earning', isPending, turnOn };
}

/*
 * Resolves a link to an asset's allocation: a loader stays up until the strategies are known, then
 * the customer is sent to the amount input or, with an error toast, to the home tab.
 */
import { WarningCircle } from '@frontend/design-system-icons';
import { FailureMessage, Screen, ToastService } from '@frontend/design-system-ui-kit-mobile';
import { EarnMode, useEarnStrategies } from '@frontend/earn-sdk';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { DeferredRouteLoader } from '../../components/DeferredRouteLoader';
import { useRootNavigation, useRouteParams } from '../../navigation';
import { useTranslation } from './texts';

/** A link to the allocation of an asset. Nothing is decided before the strategies are there. */
export function EarnAllocateByAssetDeepLinkScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // A link without an asset gives an empty name, which ends in the error toast.
  const { asset = '' } = useRouteParams<'EarnAllocateByAssetDeepLink'>();
  const { data, isError, refetch } = useEarnStrategies();
  const isKnown = data !== undefined;
  // One strategy that can be allocated is enough, even if others for the same asset can't.
  const hasTarget = data?.items.some((one) => one.asset === asset && one.can_allocate) === true;

  useFocusEffect(
    useCallback(() => {
      // The effect runs again when isKnown changes, so returning here merely puts the decision
      // off.
      if (!isKnown) return;
      if (asset && hasTarget) {
        navigation.popTo('EarnAmountInputFlow', {
          mode: EarnMode.allocate,
          asset,
          restaking: false,
          entryPoint: 'Deep Link',
        });
        return;
      }
      ToastService.show({
        direction: 'inline',
        icon: WarningCircle,
        text: t('EARN.DEEP_LINK.ALLOCATE.INVALID_ASSET.DESCRIPTION', { asset }),
        title: t('EARN.DEEP_LINK.ALLOCATE.INVALID_ASSET.TITLE'),
        tone: 'negative',
      });
      navigation.popTo('HomeTabs', { screen: 'Home' });
    }, [isKnown, asset, hasTarget, navigation, t]),
  );

  // Once data is there, a failed refetch no longer matters; the failure screen is for a first load
  // that went wrong.
  if (isKnown || !isError) return <DeferredRouteLoader />;
  return (
    <Screen header={<Screen.NavBar onClose={navigation.goBack} />}>
      <FailureMessage flex onRetry={() => void refetch()} size="screen" />
    </Screen>
  );
}

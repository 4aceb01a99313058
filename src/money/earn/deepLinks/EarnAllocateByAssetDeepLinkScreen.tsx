/*
 * Resolves a link that names an asset into the allocation flow. It waits behind a loader for the
 * strategies; then a match opens the amount input, and anything else leads to the home tab with a
 * toast. If the strategies can't be fetched, a message offers another try.
 */
import { WarningCircle } from '@frontend/design-system-icons';
import { FailureMessage, Screen, ToastService } from '@frontend/design-system-ui-kit-mobile';
import { EarnMode, useEarnStrategies } from '@frontend/earn-sdk';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { DeferredRouteLoader } from '../../../components/DeferredRouteLoader';
import { isSameCode } from '../../../markets/markets';

import { useTranslation } from './texts';

/** A link to the allocation of an asset. Nothing is decided before the strategies are there. */
export function EarnAllocateByAssetDeepLinkScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { asset: code = '' } = useRouteParams<'EarnAllocateByAssetDeepLink'>();
  const { data, isError, refetch } = useEarnStrategies();
  const isKnown = data !== undefined;
  // One strategy has to match the code and accept allocations. The asset is then spelled as the
  // strategy has it, not as the link did.
  const asset = data?.items.find((one) => isSameCode(one.asset, code) && one.can_allocate)?.asset;

  // The callback is memoized so that an ordinary render doesn't navigate again; it runs on focus
  // and when one of its dependencies changes.
  useFocusEffect(
    useCallback(() => {
      if (!isKnown) return;
      if (asset) {
        navigation.popTo('EarnAmountInputFlow', {
          mode: EarnMode.allocate,
          asset,
          restaking: false,
          entryPoint: 'Deep Link',
        });
        return;
      }
      // No strategy was found to take a name from, so the toast uses the link's own code.
      ToastService.show({
        direction: 'inline',
        icon: WarningCircle,
        text: t('EARN.DEEP_LINK.ALLOCATE.INVALID_ASSET.DESCRIPTION', {
          asset: code.toUpperCase(),
        }),
        title: t('EARN.DEEP_LINK.ALLOCATE.INVALID_ASSET.TITLE'),
        tone: 'negative',
      });
      navigation.popTo('HomeTabs', { screen: 'Home' });
    }, [isKnown, asset, code, navigation, t]),
  );

  // An error counts only while there is no data; once there is, the effect above leaves this
  // screen.
  if (isKnown || !isError) return <DeferredRouteLoader />;
  return (
    <Screen header={<Screen.NavBar onClose={navigation.goBack} />}>
      <FailureMessage flex onRetry={() => void refetch()} size="screen" />
    </Screen>
  );
}

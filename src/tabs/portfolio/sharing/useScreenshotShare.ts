/*
 * Listens for screenshots while the calling screen is visible, the customer is signed in and the
 * caller allows it. The effect asks for permission first, then subscribes, and its cleanup
 * unsubscribes.
 */
import { useVisibleEffect } from '@frontend/hooks';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { CommonActions, useNavigation } from '@react-navigation/native';
import { useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { onScreenshot, requestScreenshotPermission } from '../../../base/platform';

interface ScreenshotShare {
  enabled: boolean;
  shareSheetRoute: string;
  shareSheetRouteParams?: object;
}

/** Opens a share sheet when the customer takes a screenshot of the calling screen. */
export function useScreenshotShare({
  enabled,
  shareSheetRoute,
  shareSheetRouteParams,
}: ScreenshotShare): void {
  const navigation = useNavigation();
  const isActive = useSelector(isAuthenticatedSelector) && enabled;
  // As an effect event this sees the latest route and parameters, so they needn't be dependencies
  // that restart the subscription.
  const openShareSheet = useEffectEvent(() =>
    navigation.dispatch(CommonActions.navigate(shareSheetRoute, shareSheetRouteParams)),
  );

  useVisibleEffect(() => {
    if (!isActive) return;
    // Permission may be answered after the cleanup has run. Without this flag the listener would
    // then start with nothing left to stop it.
    let isLeft = false;
    let stop: (() => void) | undefined;
    // A failed request counts as a refusal.
    void requestScreenshotPermission()
      .catch(() => false)
      .then((isGranted) => {
        if (isGranted && !isLeft) stop = onScreenshot(() => openShareSheet());
      });
    return () => {
      isLeft = true;
      stop?.();
    };
  }, [isActive]);
}

import { useAreSettingsLocked } from '@frontend/accounts-sdk';
import { type ChunkWaitProps, useRetries } from '@frontend/app-core';
import { FailureMessage } from '@frontend/design-system-ui-kit-mobile';
import {
  getSyncRouteUtilsSync,
  INITIALIZATION_SCREEN,
  OneFundingRouteContext,
  type OneFundingScreenProps,
  type RouteDescriptor,
  type ScreenHook,
  useLoadingScreen,
  useOneFundingInternal,
  useOneFundingScreenCommonCallbacks,
} from '@frontend/funding-sdk';
import { useLeaveGuard } from '@frontend/hooks';
import { type ComponentType, useState } from 'react';
import type { OneFundingScreenParams } from '../provider/routes';
import { ScreenLayoutMainLayer, ScreenLayoutSecondaryLayer } from '../ui-kit';
import { useMonitorScreenMount } from './useMonitorScreenMount';
import { useScreenHook } from './useScreenHook';
import { withErrorBoundary } from './withErrorBoundary';

const LAYOUTS = { Main: ScreenLayoutMainLayer, Secondary: ScreenLayoutSecondaryLayer };

interface LayerProps {
  Layer: ComponentType<OneFundingScreenProps>;
}

const stay = () => {};

function Drawn({ Layer, useScreen }: LayerProps & { useScreen: ScreenHook }) {
  'use no memo';
  const { onStepBack, isSending, settingsLock, ...props } = useScreen();
  const isLocked = useAreSettingsLocked();
  useLeaveGuard({ onBack: isSending ? stay : onStepBack });
  if (settingsLock === 'refused' || (settingsLock && isLocked))
    return <LoadedScreen Layer={Layer} screenName="WithdrawalAddressGslNotification" />;
  return <Layer {...props} onBack={isSending ? undefined : (onStepBack ?? props.onBack)} />;
}

/** For a part of the flow that could not be fetched. */
export function LoadFailure({
  Layer = ScreenLayoutMainLayer,
  isRetrying,
  retry,
}: Partial<LayerProps> & Omit<ChunkWaitProps, 'hasFailed'>) {
  const { onBack, onClose } = useOneFundingScreenCommonCallbacks();
  useRetries(retry, isRetrying);
  const message = <FailureMessage isRetrying={isRetrying} onRetry={retry} size="screen" />;
  return <Layer {...{ onBack, onClose }} bodyMiddleContent={message} variant="centered-info" />;
}

function LoadedScreen({ screenName, ...given }: RouteDescriptor & Partial<LayerProps>) {
  const { hook, hasFailed, ...retrying } = useScreenHook(screenName);
  const { layer = 'Main' } =
    getSyncRouteUtilsSync()?.getScreenDefinition.ByScreenName(screenName) ?? {};
  const { Layer = LAYOUTS[layer] } = given;
  useMonitorScreenMount(screenName);
  if (hook) return <Drawn key="screen" Layer={Layer} useScreen={hook} />;
  if (hasFailed) return <LoadFailure {...retrying} Layer={Layer} />;
  // A sheet would rise twice, once with the spinner and once with its content.
  if (layer === 'Secondary') return null;
  return <Drawn key="loading" Layer={Layer} useScreen={useLoadingScreen} />;
}

/** The flow's stack opens with it, before the machine is there to ask for it. */
export const FIRST_SCREEN_PARAMS: OneFundingScreenParams = { uid: INITIALIZATION_SCREEN, order: 0 };

const FIRST_ROUTE = { screenName: INITIALIZATION_SCREEN, uid: INITIALIZATION_SCREEN };

/** One route of the flow. It keeps its descriptor, which leaves the history before it slides out. */
export const OneFundingScreen = withErrorBoundary(
  ({ route: { params } }: { route: { params: OneFundingScreenParams } }) => {
    const { history } = useOneFundingInternal().routingDriver;
    const [route] = useState(() =>
      [...history.getStack(), FIRST_ROUTE].find(({ uid }) => uid === params.uid),
    );
    if (!route) return null;
    return (
      <OneFundingRouteContext value={route}>
        <LoadedScreen {...route} />
      </OneFundingRouteContext>
    );
  },
);

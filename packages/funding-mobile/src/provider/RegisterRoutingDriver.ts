import { useOneFundingInternal } from '@frontend/funding-sdk';
import { useLatestCallback } from '@frontend/hooks';
import type { NavigationState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { createNavigatorHost, type FlowNavigator } from './navigatorHost';

interface RegisterRoutingDriverProps {
  /** Of the stack that shows the flow's screens. */
  navigation: FlowNavigator;
  state: NavigationState;
  /** Takes the whole stack away. */
  onClose: () => void;
}

export function RegisterRoutingDriver({ navigation, state, onClose }: RegisterRoutingDriverProps) {
  const { routingDriver, stopOneFunding } = useOneFundingInternal();
  const [host] = useState(() => createNavigatorHost(navigation, routingDriver));
  const close = useLatestCallback(onClose);
  useEffect(() => routingDriver.register({ show: host.show, close }), [routingDriver, host, close]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs after each move of the navigator
  useEffect(() => host.followNavigator(stopOneFunding), [host, state, stopOneFunding]);
  return null;
}

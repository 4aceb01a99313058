import { useNetInfo } from '@react-native-community/netinfo';
import { useState } from 'react';
import { createRequiredContext } from '../createRequiredContext';
import { connectivityStatusOf } from './connectivityStatusOf';
import { useIndicatorVisibility } from './useIndicatorVisibility';

function useConnectivityRecord() {
  const network = useNetInfo();
  const connectivityStatus = connectivityStatusOf(network);
  const [wasConnected, setWasConnected] = useState(false);
  if (connectivityStatus === 'connected' && !wasConnected) setWasConnected(true);
  // First answers that are late are no lost connection; one that never came is.
  const isStarting =
    connectivityStatus === 'connecting' && network.isInternetReachable === null && !wasConnected;
  const isIndicatorVisible = useIndicatorVisibility(connectivityStatus, isStarting);
  return { connectivityStatus, isIndicatorVisible };
}

export const { ConnectivityStatusProvider, useConnectivityStatus } = createRequiredContext(
  'ConnectivityStatus',
  useConnectivityRecord,
);

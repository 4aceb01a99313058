import { useNetInfo } from '@react-native-community/netinfo';
import { useState } from 'react';
import { createRequiredContext } from '../createRequiredContext';
import { connectivityStatusOf } from './connectivityStatusOf';
import { useIndicatorVisibility } from './useIndicatorVisibility';

function useConnectivityRecord() {
  const connectivityStatus = connectivityStatusOf(useNetInfo());
  const [wasConnected, setWasConnected] = useState(false);
  if (connectivityStatus === 'connected' && !wasConnected) setWasConnected(true);
  // First answers that are late are no lost connection.
  const isStarting = connectivityStatus === 'connecting' && !wasConnected;
  const isIndicatorVisible = useIndicatorVisibility(connectivityStatus, isStarting);
  return { connectivityStatus, isIndicatorVisible };
}

export const { ConnectivityStatusProvider, useConnectivityStatus } = createRequiredContext(
  'ConnectivityStatus',
  useConnectivityRecord,
);

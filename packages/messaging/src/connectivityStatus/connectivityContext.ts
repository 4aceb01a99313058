import { useNetInfo } from '@react-native-community/netinfo';
import { createRequiredContext } from '../createRequiredContext';
import { connectivityStatusOf } from './connectivityStatusOf';
import { useIndicatorVisibility } from './useIndicatorVisibility';

function useConnectivityRecord() {
  const connectivityStatus = connectivityStatusOf(useNetInfo());
  const isIndicatorVisible = useIndicatorVisibility(connectivityStatus);
  return { connectivityStatus, isIndicatorVisible };
}

export const { ConnectivityStatusProvider, useConnectivityStatus } = createRequiredContext(
  'ConnectivityStatus',
  useConnectivityRecord,
);

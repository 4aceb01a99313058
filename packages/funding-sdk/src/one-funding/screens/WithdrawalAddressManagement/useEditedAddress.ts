import { useFundingSDKMethods, useIsFocused, useOneFundingRouteParams } from '../../context';

/** The saved address that a screen was opened for, and its method, which need not be the selected one. */
export function useEditedAddress() {
  const { sdkAddress } = useOneFundingRouteParams();
  const sdkMethods = useFundingSDKMethods(useIsFocused());
  return { sdkAddress, sdkMethod: sdkMethods?.find(({ name }) => name === sdkAddress?.methodName) };
}

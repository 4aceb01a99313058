import { Warning } from '@frontend/design-system-icons';
import { getFundingNetworkStatusNotificationTexts } from '../../../core/utils';
import {
  useFundingSDKPrivateStore,
  useFundingSDKTranslation,
  useFundingSelectedSDKMethod,
  useOneFundingDepComponents,
} from '../../context';
import {
  useSelectedItemCardForAddress,
  useSelectedItemCardForMethod,
  useSelectedItemCardForNetwork,
} from './selectedItemCards';

/** A card without its handler can't be pressed. */
export interface SelectedItemParams {
  /** For the network, where the method has one. */
  onPressMethod?: () => void;
  onPressAddress?: () => void;
}

/** The network or method, and the address; the warning is the network's delay, or else the editors' first. */
export function useSelectedItemDescriptors({ onPressMethod, onPressAddress }: SelectedItemParams) {
  const { Notification } = useOneFundingDepComponents();
  const { t: translateFn } = useFundingSDKTranslation();
  const sdkMethod = useFundingSelectedSDKMethod();
  const isLoading = useFundingSDKPrivateStore(({ sdkQueries: { isLoading } }) =>
    Boolean(isLoading.methods || isLoading.addresses || isLoading.listFundingAddressesV1),
  );
  const network = useSelectedItemCardForNetwork(onPressMethod);
  const method = useSelectedItemCardForMethod(onPressMethod);
  const address = useSelectedItemCardForAddress(onPressAddress);

  const delay = sdkMethod && getFundingNetworkStatusNotificationTexts({ sdkMethod, translateFn });
  const text = delay?.body ?? sdkMethod?.networkWarnings?.[0];
  return {
    isLoading,
    selectedItemDescriptors: [sdkMethod?.crypto ? network : method, ...(address ? [address] : [])],
    warningContent: text ? (
      <Notification tone="warning" icon={Warning} title={delay?.title} text={text} />
    ) : undefined,
  };
}

import { useCheckDeviceTrust } from './operations';
import { requestOptions } from './requestOptions';

export function useCheckDeviceTrustOnDemand() {
  const { refetch, isFetching } = useCheckDeviceTrust({ params: { options: requestOptions } });

  /** A check that fails throws: an earlier answer must not stand in for it. */
  const checkDeviceTrustAsync = async (): Promise<boolean> => {
    const { data, error } = await refetch({ cancelRefetch: false });
    if (error) throw error;
    return Boolean(data);
  };
  return { checkDeviceTrustAsync, isCheckingDeviceTrust: isFetching };
}

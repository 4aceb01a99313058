import { useFundingSDKPrivateStore } from '@frontend/funding-sdk';

interface Entry {
  models: { address: object };
}

const recordOf = ({
  models,
}: Entry): { address?: unknown; is_new?: unknown; expire_time?: unknown } => models.address;

/** The chosen address; else one that was never used; else one that doesn't expire. */
export const selectCryptoDepositAddress = <Address extends Entry>(
  addresses: readonly Address[],
  chosen?: string,
) =>
  addresses.find((entry) => chosen && recordOf(entry).address === chosen) ??
  addresses.find((entry) => recordOf(entry).is_new) ??
  addresses.find((entry) => !Number(recordOf(entry).expire_time));

export const useSelectedCryptoDepositAddress = (chosen?: string) =>
  selectCryptoDepositAddress(
    useFundingSDKPrivateStore((store) => store.sdkAddressesOfMethod) ?? [],
    chosen,
  );

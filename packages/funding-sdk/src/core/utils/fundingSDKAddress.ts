import type { FundingMode } from '../constants/fundingMode';
import type { FundingAddressModel, FundingMethodModel, FundingSDKAddress } from '../types';
import { v1Helpers } from './v1Helpers';

interface AddressSource {
  addressModel: FundingAddressModel;
  /** A V1 address names its method only by id, so it needs this. */
  methodModel?: FundingMethodModel;
}

const getMethodName = ({ addressModel, methodModel }: AddressSource) =>
  ('method' in addressModel ? addressModel.method : undefined) ?? methodModel?.name;

/** The name that the customer gave a withdrawal address, by which requests name it. */
function getName(model: FundingAddressModel): string | undefined {
  if (v1Helpers.isAddressV1(model)) return model.name;
  return 'info' in model ? model.id : undefined;
}

/**
 * The same for one address in both generations of the API: one that was just saved through the
 * older is then found in the list of the newer.
 */
export function getFundingSDKAddressUID(source: AddressSource): string {
  const { address, memo, tag } = v1Helpers.getAddressInfoFields(source.addressModel);
  // On a network with memos, several deposit addresses differ in nothing else.
  const depositId = address && [address, memo || tag].filter(Boolean).join('#');
  const id =
    getName(source.addressModel) || depositId || v1Helpers.getAddressId(source.addressModel);
  return `${getMethodName(source) ?? ''}:${id}`;
}

export function getFundingSDKAddress({
  mode,
  asset,
  ...source
}: AddressSource & { mode: FundingMode; asset: string }): FundingSDKAddress {
  const { addressModel } = source;
  const fields = v1Helpers.getAddressInfoFields(addressModel);
  return {
    uid: getFundingSDKAddressUID(source),
    mode,
    asset,
    methodName: getMethodName(source),
    name: getName(addressModel),
    copyValue:
      fields.iban || fields.account || fields.bankaccount || fields.email || fields.address || '',
    isVerified: !('verified' in addressModel) || addressModel.verified !== false,
    models: { address: addressModel },
  };
}

import type {
  FundingAddressModel,
  FundingAddressV1,
  FundingMethodModel,
  FundingMethodV0,
  FundingMethodV1,
  FundingNetworkInfo,
} from '../types';

const isMethodV1 = (method: FundingMethodModel | undefined): method is FundingMethodV1 =>
  method !== undefined && 'method_id' in method;

const isAddressV1 = (address: FundingAddressModel | undefined): address is FundingAddressV1 =>
  address !== undefined && 'address_details' in address;

/** Takes the field's place in a V0 record, then its place in a V1 record. */
const field =
  <Value>(
    v0: (method: FundingMethodV0) => Value,
    v1: (method: FundingMethodV1) => NoInfer<Value>,
  ) =>
  (method: FundingMethodModel): Value =>
    isMethodV1(method) ? v1(method) : v0(method);

/** The values of an address's form: `address`, `tag`, `iban` and so on. */
function getAddressInfoFields(model: FundingAddressModel): Record<string, string | undefined> {
  if (isAddressV1(model)) return { ...model.address_details.crypto, ...model.address_details.fiat };
  return 'info' in model
    ? model.info
    : { address: model.address, memo: model.memo, tag: model.tag };
}

/** A V0 deposit address has no id but itself. */
function getAddressId(model: FundingAddressModel): string {
  if (isAddressV1(model)) return model.address_id;
  return 'info' in model ? model.id : model.address;
}

/** Reads a record of either generation of the funding API. */
export const v1Helpers = {
  isMethodV1,
  isAddressV1,
  /** For the fields that only V0 has. */
  asMethodV0: (method: FundingMethodModel | undefined): FundingMethodV0 | undefined =>
    isMethodV1(method) ? undefined : method,

  getMethodId: (method: FundingMethodModel) => (isMethodV1(method) ? method.method_id : undefined),
  getMethodName: (method: FundingMethodModel) => method.name,
  getMethodNameDisplayField: (method: FundingMethodModel) => method.name_display,
  getSortWeight: (method: FundingMethodModel) => method.sort_weight,
  isMethodNeedsActivation: (method: FundingMethodModel) => Boolean(method.needs_activation),
  getMethodAsset: field(
    (v0) => v0.asset,
    (v1) => v1.asset.name,
  ),
  getMethodAssetClass: field(
    (v0) => v0.asset_class,
    (v1) => v1.asset.class,
  ),
  getFixedFee: field(
    (v0) => v0.fee,
    (v1) => v1.fee?.amount,
  ),
  getNetworkId: field(
    (v0) => v0.network_id ?? (v0.deposit_network_info ?? v0.withdrawal_network_info)?.id,
    (v1) => v1.network?.id,
  ),
  getMethodFields: field(
    (v0) => v0.fields,
    (v1) => v1.withdrawal?.fields,
  ),
  getAddressVerificationMethod: field(
    (v0) => v0.address_verification_method,
    (v1) => v1.withdrawal?.address_verification_method,
  ),
  getBeneficiary: field(
    (v0) => v0.beneficiary,
    (v1) => v1.withdrawal?.beneficiary,
  ),

  getNetworkName: (network: FundingNetworkInfo | undefined) => network?.name,
  getAddressId,
  getAddressInfoFields,
};

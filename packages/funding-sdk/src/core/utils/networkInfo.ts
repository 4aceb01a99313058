import { NETWORK_NAMES_BY_IDS } from '../constants/general';
import type { FundingNetworkInfo } from '../types';
import { getMethodModel, isDepositMethod, type MethodOrModel } from './sdkHelpers';
import { v1Helpers } from './v1Helpers';

/** A V0 withdrawal record may name its network by id alone. There are some dozens of networks. */
const lastSeenById = new Map<string, FundingNetworkInfo>();

export function getNetworkInfo(method: MethodOrModel | undefined): FundingNetworkInfo | undefined {
  if (!method) return undefined;
  const model = getMethodModel(method);
  if (v1Helpers.isMethodV1(model)) return model.network;

  const field = isDepositMethod(model) ? 'deposit_network_info' : 'withdrawal_network_info';
  const network = model[field] ?? undefined;
  const id = v1Helpers.getNetworkId(model);
  if (!id) return network;
  if (network) lastSeenById.set(id, network);
  return lastSeenById.get(id);
}

/** A network of which only the id is known goes by that at worst, or else nobody could choose it. */
export function getMethodNetworkName(method: MethodOrModel | undefined): string | undefined {
  if (!method) return undefined;
  const model = getMethodModel(method);
  const id = v1Helpers.getNetworkId(model);
  return (
    v1Helpers.getNetworkName(getNetworkInfo(method)) ??
    (id && (NETWORK_NAMES_BY_IDS[id] ?? model.type_name ?? id))
  );
}

/** The backend gives a text such as "~90 minutes", or only a number. */
export const getConfirmationTime = (method: MethodOrModel | undefined): string | undefined =>
  getNetworkInfo(method)?.confirmation_time;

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

export const getMethodNetworkName = (method: MethodOrModel | undefined): string | undefined =>
  v1Helpers.getNetworkName(getNetworkInfo(method));

/** The backend gives a text such as "~90 minutes", or only a number. */
export function getConfirmationTime(method: MethodOrModel | undefined): string | undefined {
  const time = getNetworkInfo(method)?.confirmation_time;
  return time === undefined || time === null ? undefined : String(time);
}

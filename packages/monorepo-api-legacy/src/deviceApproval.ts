import { type ApiError, isZwebRequest2025Error } from '@frontend/zweb-request';
import { getApiErrors } from './getApiErrors';

const MANDATORY_DEVICE_APPROVAL = 'Mandatory device approval';
const DEVICE_APPROVAL_TYPES = ['Unapproved device', MANDATORY_DEVICE_APPROVAL];

export const checkForMandatoryDeviceApprovalError = (errors: readonly ApiError[]): boolean =>
  errors.some(({ type }) => type === MANDATORY_DEVICE_APPROVAL);

/** These entries carry the token of the device check in `msg`, which nobody else may see. */
export const isDeviceApprovalError = ({ type }: ApiError): boolean =>
  type !== undefined && DEVICE_APPROVAL_TYPES.includes(type);

/** The device-check tokens that a failure holds, for whoever must cut them out of a report. */
export function getDeviceCheckTokens(error: unknown): string[] {
  const entries = [
    ...(getApiErrors(error) ?? []),
    ...(isZwebRequest2025Error(error) ? error.zwebData.errors : []),
  ];
  const tokens = entries.filter(isDeviceApprovalError).flatMap(({ msg }) => msg || []);
  return [...new Set(tokens)];
}

/*
 * Connects security actions to backend calls and turns the results into actions for the security
 * state. Approving a device and failing to remove one both request the device list again, so the
 * list follows the backend. Removing the current device ends in a logout instead.
 */
import { getApiErrorCode } from '@frontend/monorepo-api-legacy';
import { logout, readHasSessionEnded, whileSignedIn } from '@frontend/monorepo-auth-native-legacy';
import { createLoadingStateEpic } from '@frontend/monorepo-user-account-legacy';
import * as backend from '@frontend/zweb-internal-handlers';
import {
  approveDevice,
  deleteApprovedDevice,
  getAccountHolds,
  getApprovedDevices,
  OUTCOME_UNKNOWN,
  removeDevice,
  resendApproval,
  setAccountHolds,
  setApprovedDevices,
  setSecurityError,
} from '../../base/appLoading';

/**
 * An unknown outcome gets its own code, since the change may have happened despite the error.
 * Values that are not Error objects are turned into strings for the message.
 */
const onFailure = (error: unknown) => [
  setSecurityError(
    error instanceof Error ? error.message : String(error),
    error instanceof backend.UnknownOutcomeError ? OUTCOME_UNKNOWN : getApiErrorCode(error),
  ),
];

const loadApprovedDevices$ = createLoadingStateEpic(
  getApprovedDevices,
  () => backend.listApprovedDevices(),
  ({ data }) => [setApprovedDevices(data.result)],
  { ...whileSignedIn, isNeeded: true },
);

/**
 * setSecurityError without arguments clears the error left by an earlier attempt.
 */
const approveDevice$ = createLoadingStateEpic(
  approveDevice,
  ({ payload }) => backend.approveDevice({ payload: { token: payload.code } }),
  () => [setSecurityError(), getApprovedDevices()],
  { onFailure },
);

const resendApproval$ = createLoadingStateEpic(
  resendApproval,
  ({ payload }) => backend.resendDeviceApproval({ payload }),
  () => [setSecurityError()],
  { onFailure },
);

/**
 * Asks for a fresh list, since the one in the store may predate the removal.
 */
const isRemoved = async (id: string) =>
  !backend.selectResult(await backend.listApprovedDevices()).devices.some((each) => each.id === id);

/** A customer who removes the device in their hand has no session on it any more. */
const removeDevice$ = createLoadingStateEpic(
  removeDevice,
  async ({ payload }) => {
    const { id, currentId } = payload;
    // The second callback finds out whether the removal took effect. For the device in hand the
    // evidence is an ended session, because the list could no longer be read without one.
    await backend.sendOnce(
      () => backend.removeDevice({ path: { id } }),
      () => (id === currentId ? readHasSessionEnded() : isRemoved(id)),
    );
    // Passed on so that the success step can compare the two ids.
    return payload;
  },
  ({ id, currentId }) => [
    deleteApprovedDevice(id),
    id === currentId ? logout() : setSecurityError(),
  ],
  { ...whileSignedIn, onFailure: (error) => [...onFailure(error), getApprovedDevices()] },
);

const loadAccountHolds$ = createLoadingStateEpic(
  getAccountHolds,
  ({ payload }) => backend.getAccountHolds({ query: payload }),
  ({ data }) => [setAccountHolds(data.result)],
  { ...whileSignedIn, onFailure },
);

export const securityEffects = [
  loadApprovedDevices$,
  approveDevice$,
  resendApproval$,
  removeDevice$,
  loadAccountHolds$,
];

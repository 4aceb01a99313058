import { operation, query } from '../operation';
import { payload } from '../row';
import { resultOf, selectResult } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';
import type { PasskeyRequest } from './security';

const approvedDevices = shape.record({
  current_id: shape.optional(shape.text),
  devices: shape.list(
    shape.record({ id: shape.text, name: shape.optional(shape.text), last_login: shape.number }),
  ),
});
export type ApprovedDevices = TypeOf<typeof approvedDevices>;

export const { approveDevice, approveDeviceCacheKeys } = operation(
  'approveDevice',
  {
    module: 'devices',
    method: 'POST',
    route: '/devices/approved',
    security: false,
    body: payload<{ token: string }>(),
    select: selectResult<unknown>,
  },
  'early',
);

/** Takes the `token` that a refused sign-in carried. It can ask, but never approve. */
export const { checkDeviceApproval, checkDeviceApprovalCacheKeys } = operation(
  'checkDeviceApproval',
  {
    module: 'devices',
    method: 'POST',
    route: '/devices/approval/status',
    security: false,
    body: payload<{ token: string }>(),
    select: resultOf(shape.record({ status: shape.oneOf<'pending' | 'approved' | 'expired'>() })),
  },
);

/** Takes the same `token`. The link of the earlier e-mail stops working. */
export const { resendDeviceApproval, resendDeviceApprovalCacheKeys } = operation(
  'resendDeviceApproval',
  {
    module: 'devices',
    method: 'POST',
    route: '/devices/approval/email',
    security: false,
    body: payload<{ token?: string; username?: string }>(),
    select: selectResult<unknown>,
  },
);

export const { listApprovedDevices, listApprovedDevicesCacheKeys } = operation(
  'listApprovedDevices',
  {
    module: 'devices',
    method: 'GET',
    route: '/devices/approved',
    select: resultOf(approvedDevices),
  },
);

/** Whether the customer's device is verified. */
export const {
  checkDeviceTrust,
  checkDeviceTrustCacheKeys,
  createCheckDeviceTrustQueryOptions,
  useCheckDeviceTrust,
} = query('checkDeviceTrust', {
  module: 'devices',
  method: 'GET',
  route: '/devices/trust',
  select: resultOf(shape.boolean),
});

/** A passkey of the account that can vouch for a device. */
export interface DeviceTrustFactor {
  id: string;
  type: string;
  description?: string;
}

/** An ultimate beneficial owner of a company. */
export interface Ubo {
  id: string;
  name: string;
}

export type DeviceTrustOption =
  | { type: 'tfa'; factors: DeviceTrustFactor[] }
  | { type: 'persona'; ubos: Ubo[] }
  | { type: 'manual' };

export interface DeviceTrustProcess {
  device_id: string;
  process_type: { type: string };
  /** The first two are open: one waits for the customer, the other for its review. */
  status: 'initialized' | 'ready' | 'completed' | 'failed';
}

export interface DeviceTrustProcesses {
  current_device_id: string;
  /** The oldest first. */
  processes: DeviceTrustProcess[];
}

export const { beginDeviceTrust, beginDeviceTrustCacheKeys } = operation('beginDeviceTrust', {
  module: 'devices',
  method: 'POST',
  route: '/devices/trust',
  csrf: 'SECURITYTFA',
  select: selectResult<DeviceTrustOption[]>,
});

export const {
  listDeviceTrustProcesses,
  listDeviceTrustProcessesCacheKeys,
  createListDeviceTrustProcessesQueryOptions,
  useListDeviceTrustProcesses,
} = query(
  'listDeviceTrustProcesses',
  {
    module: 'devices',
    method: 'GET',
    route: '/devices/trust/processes',
    select: selectResult<DeviceTrustProcesses>,
  },
  'early',
);

export const { createDeviceTrustProcess } = operation('createDeviceTrustProcess', {
  module: 'devices',
  method: 'POST',
  route: '/devices/trust/processes',
  body: payload<
    | { type: 'manual' }
    | { type: 'persona'; ubo_id?: string }
    // Without an assertion, it asks for the challenge to sign.
    | { type: 'tfa'; assertion?: string }
  >(),
  select: selectResult<{
    status: DeviceTrustProcess['status'];
    inquiry_id?: string;
    challenge?: PasskeyRequest;
  }>,
});

export const { removeDevice, removeDeviceCacheKeys } = operation('removeDevice', {
  module: 'devices',
  method: 'DELETE',
  route: '/devices/{id}',
  select: selectResult<unknown>,
});

/** Takes the device's push `token` for the customer, from whoever had it before. */
export const { registerPushToken, registerPushTokenCacheKeys } = operation('registerPushToken', {
  module: 'devices',
  method: 'POST',
  route: '/devices/push-token',
  body: payload<{ token: string }>(),
  select: selectResult<unknown>,
});

/** Takes the same `token`, and no session: by then the customer has none. */
export const { releasePushToken, releasePushTokenCacheKeys } = operation('releasePushToken', {
  module: 'devices',
  method: 'POST',
  route: '/devices/push-token/release',
  security: false,
  body: payload<{ token: string }>(),
  select: selectResult<unknown>,
});

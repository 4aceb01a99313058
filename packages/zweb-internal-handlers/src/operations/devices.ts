import { operation, query } from '../operation';
import { payload } from '../row';
import { resultOf, withoutContent } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';
import { passkeyRequest } from './security';

const approvedDevices = shape.record({
  current_id: shape.optional(shape.text, 'none'),
  devices: shape.list(
    shape.record({
      id: shape.text,
      name: shape.optional(shape.text),
      last_login: shape.optional(shape.unixSeconds),
    }),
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
    select: withoutContent,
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
    select: withoutContent,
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
const deviceTrustFactor = shape.record({
  id: shape.text,
  type: shape.optional(shape.text),
  description: shape.optional(shape.text),
});

/** An ultimate beneficial owner of a company. */
const ubo = shape.record({ id: shape.text, name: shape.text });

const deviceTrustOption = shape.either(
  shape.record({ type: shape.exactly('tfa'), factors: shape.list(deviceTrustFactor) }),
  shape.either(
    shape.record({
      type: shape.exactly('persona'),
      /** Of a company; a person answers for themselves. */
      ubos: shape.optional(shape.list(ubo), 'none'),
    }),
    shape.record({ type: shape.exactly('manual') }),
  ),
);
export type DeviceTrustOption = TypeOf<typeof deviceTrustOption>;

const DEVICE_TRUST_KINDS: unknown[] = [
  'tfa',
  'persona',
  'manual',
] satisfies DeviceTrustOption['type'][];

/** The first two are open: one waits for the customer, the other for its review. */
const deviceTrustStatus = shape.oneOf<'initialized' | 'ready' | 'completed' | 'failed'>();

const deviceTrustProcess = shape.record({
  device_id: shape.text,
  process_type: shape.record({ type: shape.text }),
  status: deviceTrustStatus,
});
export type DeviceTrustProcess = TypeOf<typeof deviceTrustProcess>;

const deviceTrustProcesses = shape.record({
  current_device_id: shape.text,
  processes: shape.list(deviceTrustProcess),
});
export type DeviceTrustProcesses = TypeOf<typeof deviceTrustProcesses>;

export const { beginDeviceTrust, beginDeviceTrustCacheKeys } = operation('beginDeviceTrust', {
  module: 'devices',
  method: 'POST',
  route: '/devices/trust',
  csrf: 'SECURITYTFA',
  select: resultOf(shape.list(deviceTrustOption, ({ type }) => DEVICE_TRUST_KINDS.includes(type))),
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
    select: resultOf(deviceTrustProcesses),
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
  select: resultOf(
    shape.record({
      status: deviceTrustStatus,
      inquiry_id: shape.optional(shape.text, 'none'),
      challenge: shape.optional(passkeyRequest, 'none'),
    }),
  ),
});

export const { removeDevice, removeDeviceCacheKeys } = operation('removeDevice', {
  module: 'devices',
  method: 'DELETE',
  route: '/devices/{id}',
  select: withoutContent,
});

/** Takes the device's push `token` for the customer, from whoever had it before. */
export const { registerPushToken, registerPushTokenCacheKeys } = operation('registerPushToken', {
  module: 'devices',
  method: 'POST',
  route: '/devices/push-token',
  body: payload<{ token: string }>(),
  select: withoutContent,
});

/** Takes the same `token`, and no session: by then the customer has none. */
export const { releasePushToken, releasePushTokenCacheKeys } = operation('releasePushToken', {
  module: 'devices',
  method: 'POST',
  route: '/devices/push-token/release',
  security: false,
  body: payload<{ token: string }>(),
  select: withoutContent,
});

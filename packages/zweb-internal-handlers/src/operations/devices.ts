import { operation, query } from '../operation';
import { selectResult } from '../selectors';

export interface ApprovedDevices {
  current_id?: string;
  devices: { id: string; name?: string; last_login: number }[];
}

export const { approveDevice, approveDeviceCacheKeys } = operation(
  'approveDevice',
  {
    module: 'devices',
    method: 'POST',
    route: '/devices/approved',
    security: false,
    body: true,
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
    body: true,
    select: selectResult<{ status: 'pending' | 'approved' | 'expired' }>,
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
    body: true,
    select: selectResult<unknown>,
  },
);

export const { listApprovedDevices, listApprovedDevicesCacheKeys } = operation(
  'listApprovedDevices',
  {
    module: 'devices',
    method: 'GET',
    route: '/devices/approved',
    select: selectResult<ApprovedDevices>,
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
  select: selectResult<boolean>,
});

export const { beginDeviceTrust, beginDeviceTrustCacheKeys } = operation('beginDeviceTrust', {
  module: 'devices',
  method: 'POST',
  route: '/devices/trust',
  csrf: 'SECURITYTFA',
  select: selectResult<unknown>,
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
  body: true,
  select: selectResult<unknown>,
});

/** Takes the same `token`, and no session: by then the customer has none. */
export const { releasePushToken, releasePushTokenCacheKeys } = operation('releasePushToken', {
  module: 'devices',
  method: 'POST',
  route: '/devices/push-token/release',
  security: false,
  body: true,
  select: selectResult<unknown>,
});

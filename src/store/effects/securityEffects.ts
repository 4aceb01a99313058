import { createLoadingStateEpic } from '@frontend/monorepo-user-account-legacy';
import { listApprovedDevices } from '@frontend/zweb-internal-handlers';
import { getApprovedDevices, setApprovedDevices } from '../../security/securityActions';
import { whileSignedIn } from './whileSignedIn';

const loadApprovedDevices$ = createLoadingStateEpic(
  getApprovedDevices,
  () => listApprovedDevices(),
  ({ data }) => [setApprovedDevices(data.result)],
  whileSignedIn,
);

export const securityEffects = [loadApprovedDevices$];

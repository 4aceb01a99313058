/*
 * Runs the security effects against a sandboxed store, for a removal that fails and one that
 * succeeds.
 */
import '../../../testing/actionLog';
import { signedOutSelector } from '@frontend/monorepo-auth-native-legacy';
import { runStore } from '../../../testing/runStore';
import { removeDevice } from '../../base/appLoading/securityActions';

const app = runStore();

test('a device that could not be removed stays in the list, with the reason', async () => {
  await app.signIn();
  await app.sandbox.fault({ route: 'DELETE /devices/{id}', errors: [{ type: 'User Locked' }] });
  // Both ids are equal, so success would sign out. The failure must keep the session and the
  // device, and record the error code.
  app.dispatch(removeDevice('device-demo', 'device-demo'));
  await app.settle();
  expect(app.getState().security).toMatchObject({
    approvedDevices: [{ id: 'laptop-demo' }, { id: 'device-demo' }],
    securityError: { errorCode: 'User Locked' },
  });
});

test('removing the device in hand signs the customer out', async () => {
  await app.signIn();
  app.dispatch(removeDevice('device-demo', 'device-demo'));
  // Signing out follows from the removal alone; no logout is dispatched here.
  await app.until(signedOutSelector);
});

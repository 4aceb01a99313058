import { getLogger } from '@frontend/logger';
import type { SetupOptions } from './fraudVendor';
import { vendor } from './vendor';
import { Environment } from './vocabulary';

/** Never rejects: the app carries on without telemetry. */
export async function telemetricsSetup(
  clientId: string,
  sessionKey: string,
  { vendorOptions }: { vendorOptions?: Partial<SetupOptions> } = {},
): Promise<void> {
  try {
    await vendor.setupSDK({
      clientId,
      sessionKey,
      environment: Environment.Sandbox,
      enableBehaviorBiometrics: true,
      enableClipboardTracking: true,
      enableFieldTracking: true,
      ...vendorOptions,
    });
  } catch (error) {
    getLogger('telemetrics').error('Failed to setup Sardine SDK', { error });
  }
}

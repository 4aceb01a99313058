import { setDexPortfolioFailureMode } from '@frontend/dex-trading';
import { initE2eExperimentOverridesFromLaunchArgs } from '@frontend/statsig';
import { setupMaestroNetworkUtils, stopMaestroNetworkUtils } from '../../base/networkRecording';
import { readLaunchArguments } from '../../base/platform';

declare global {
  /** For browser tests and the console of a test build. */
  var stopNetworkMode: typeof stopMaestroNetworkUtils | undefined;
}

// Before anything is sent. Recordings hold sessions, so no release may make any: it
// drops this with all that it imports.
if (process.env.EXPO_PUBLIC_CATALOGUE === '1' || process.env.EXPO_PUBLIC_BUILD_PURPOSE === 'e2e') {
  setupMaestroNetworkUtils();
  const launchArguments = readLaunchArguments();
  initE2eExperimentOverridesFromLaunchArgs(launchArguments);
  setDexPortfolioFailureMode(launchArguments.DEX_PORTFOLIO_FAILURE_MODE);
  globalThis.stopNetworkMode = stopMaestroNetworkUtils;
}

import { getAppBuildNumber, getAppVersion } from '@frontend/device-info';
import { OtaUpdatesScreen as UpdatesScreen } from '@frontend/ota-updates-manager';
import { useRootNavigation } from '../navigation';

export const OtaUpdatesScreen = () => (
  <UpdatesScreen
    scriptBundleBuildNumber={getAppBuildNumber()}
    scriptBundleVersion={getAppVersion()}
    onBack={useRootNavigation().goBack}
  />
);

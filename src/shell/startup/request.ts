import './modules';
import { assetListParam, VORLAN_IAPI_URL } from '@frontend/app-core';
import { preloadFormattingData } from '@frontend/formatting-core';
import { csrfAuthTokenSelector, sessionService } from '@frontend/monorepo-auth-native-legacy';
import { getAssetInfoCacheKeys } from '@frontend/zweb-internal-handlers';
import { setZwebRequestConfig } from '@frontend/zweb-request';
import { followOtherWindows, waitForIdle } from '../../base/platform';
import { queryClient } from '../../base/queryClient';
import { store } from '../../base/store';
import { askForPasscode, askOwner } from '../../customer/security';

setZwebRequestConfig({
  domain: VORLAN_IAPI_URL,
  getCsrfAuthToken: () => csrfAuthTokenSelector(store.getState()),
});

void sessionService.restoreSession(askForPasscode, askOwner);

// More may have been listed since the device stored this.
const assetList = { queryKey: getAssetInfoCacheKeys({ query: assetListParam }) };
queryClient.getQueryCache().find(assetList)?.invalidate();

async function preload(): Promise<void> {
  // A visitor's first screen shows no amount, and must not share its time with this.
  if (!(await sessionService.hasSession())) await waitForIdle();
  preloadFormattingData(queryClient, { preloadAssets: true });
}
void preload();
followOtherWindows(store.dispatch);

import './modules';
import { VORLAN_IAPI_URL } from '@frontend/app-core';
import { preloadFormattingData } from '@frontend/formatting-core';
import { csrfAuthTokenSelector, sessionService } from '@frontend/monorepo-auth-native-legacy';
import { setZwebRequestConfig } from '@frontend/zweb-request';
import { restartOnCustomerChangeElsewhere } from '../platform/otherWindows';
import { waitForIdle } from '../platform/waitForIdle';
import { queryClient } from '../queryClient';
import { askForPasscode } from '../security/passcode/passcodePrompt';
import { store } from '../store';

setZwebRequestConfig({
  domain: VORLAN_IAPI_URL,
  getCsrfAuthToken: () => csrfAuthTokenSelector(store.getState()),
});

void sessionService.restoreSession(askForPasscode);

async function preload(): Promise<void> {
  // A visitor's first screen shows no amount, and must not share its time with this.
  if (!(await sessionService.hasSession())) await waitForIdle();
  preloadFormattingData(queryClient, { preloadAssets: true });
}
void preload();
restartOnCustomerChangeElsewhere();

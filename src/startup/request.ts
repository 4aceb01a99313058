import './modules';
import { VORLAN_IAPI_URL } from '@frontend/app-core';
import { preloadFormattingData } from '@frontend/formatting-core';
import { csrfAuthTokenSelector, sessionService } from '@frontend/monorepo-auth-native-legacy';
import { setZwebRequestConfig } from '@frontend/zweb-request';
import { restartOnCustomerChangeElsewhere } from '../platform/otherWindows';
import { queryClient } from '../queryClient';
import { askForPasscode } from '../security/passcode/passcodePrompt';
import { store } from '../store';

setZwebRequestConfig({
  domain: VORLAN_IAPI_URL,
  getCsrfAuthToken: () => csrfAuthTokenSelector(store.getState()),
});

preloadFormattingData(queryClient, { preloadAssets: true });

void sessionService.restoreSession(askForPasscode);
restartOnCustomerChangeElsewhere();

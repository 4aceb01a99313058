import { VORLAN_IAPI_URL } from '@frontend/app-core';
import { csrfAuthTokenSelector, sessionService } from '@frontend/monorepo-auth-native-legacy';
import { setZwebRequestConfig } from '@frontend/zweb-request';
import { streamingFetch } from '../platform/streamingFetch';
import { store } from '../store';

setZwebRequestConfig({
  domain: VORLAN_IAPI_URL,
  getCsrfAuthToken: () => csrfAuthTokenSelector(store.getState()),
  streamingFetch,
});

void sessionService.restoreSession();

import { VORLAN_IAPI_URL } from '@frontend/app-core';
import { configureContentSdk } from '@frontend/content-sdk';
import { csrfAuthTokenSelector, sessionService } from '@frontend/monorepo-auth-native-legacy';
import { setZwebRequestConfig } from '@frontend/zweb-request';
import { streamingFetch } from '../platform/streamingFetch';
import { store } from '../store';

setZwebRequestConfig({
  domain: VORLAN_IAPI_URL,
  getCsrfAuthToken: () => csrfAuthTokenSelector(store.getState()),
  streamingFetch,
});

// The development backend serves the content beside its routes.
configureContentSdk({ baseUrl: process.env.EXPO_PUBLIC_CONTENT_URL || VORLAN_IAPI_URL });

void sessionService.restoreSession();

/*
 * Declares the flow that connects another app to a customer's account over OAuth: its routes with
 * their params, its screens, and the link that opens it. The link's query becomes the params of
 * the root route, and the nested stack under that route then runs the request.
 */
import type { OAuthRequest } from '@frontend/zweb-internal-handlers';
import { StackActions } from '@react-navigation/native';
import { navigationRef } from '../../../base/navigation';
import { defineFeature, screen, sheet, stack } from '../../../base/registry';

interface OAuthAuthorizeParams {
  queryParams: OAuthRequest;
  /**
   * Reaches the redirect screen only when the app was already connected; there it decides whether
   * the screen closes itself.
   */
  closeOnAlreadyAuthorized?: boolean;
}

export const routes = {
  root: { OAuthAuthorize: stack<OAuthAuthorizeParams>() },
  OAuthAuthorize: {
    OAuthAuthorizeLoading: screen<OAuthAuthorizeParams>(),
    OAuthAuthorizeConnect: screen(),
    OAuthAuthorizeConnectBottomSheet: sheet(),
    OAuthAuthorizeConfirm: screen(),
    OAuthAuthorizeConfirmBottomSheet: sheet(),
    OAuthAuthorizeRedirect: screen<{ closeOnRedirectCompleted?: boolean } | undefined>(),
    OAuthAuthorizeFailure: screen(),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  preload: false,
  links: {
    oauth: {
      route: 'OAuthAuthorize',
      needsAccount: true,
      // Pushed, so that a second link never changes a request that the customer is reading.
      open: ({ query }) =>
        navigationRef.current?.dispatch(
          StackActions.push('OAuthAuthorize', {
            queryParams: Object.fromEntries(query),
            closeOnAlreadyAuthorized: true,
          }),
        ),
    },
  },
});

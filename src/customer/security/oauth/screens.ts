/*
 * Maps each route name of the OAuth flow to its component. The feature loads this module through a
 * dynamic import, so the views come with it.
 */
import * as views from './views';

export const screens = {
  OAuthAuthorize: views.OAuthAuthorizeRouter,
  OAuthAuthorizeLoading: views.OAuthAuthorizeLoading,
  OAuthAuthorizeConnect: views.OAuthAuthorizeConnect,
  OAuthAuthorizeConnectBottomSheet: views.OAuthAuthorizeConnectBottomSheet,
  OAuthAuthorizeConfirm: views.OAuthAuthorizeConfirm,
  OAuthAuthorizeConfirmBottomSheet: views.OAuthAuthorizeConfirmBottomSheet,
  OAuthAuthorizeRedirect: views.OAuthAuthorizeRedirect,
  OAuthAuthorizeFailure: views.OAuthAuthorizeFailure,
};

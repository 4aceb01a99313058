/*
 * Registers the sign-in feature with the app: its routes, screens, startup, link, effects and
 * context providers. Screens and startup are loaded by dynamic import, so this registration does
 * not pull them in.
 */
import {
  type IdentityProvider,
  SignInTfaProvider,
  SignInVerifyDeviceProvider,
} from '@frontend/security-mobile';
import { VerifyEmailProvider } from '@frontend/social-sign-in-mobile';
import { openRoute, type SignInParams, type SignInTfaParams } from '../../base/navigation';
import { defineFeature, screen, sheet, stack } from '../../base/registry';

import { sessionEffects } from './sessionEffects';

/**
 * Split by the navigator that holds each route: `root` has the stack itself and the sign-out
 * sheet, `SignInRouter` the steps inside. The type arguments are the params a caller has to pass,
 * and `undefined` in them allows opening without any.
 */
export const routes = {
  root: {
    SignInRouter: stack({ access: 'visitor', address: '/sign-in' }),
    SignOutSheet: sheet(),
  },
  SignInRouter: {
    SignIn: screen<SignInParams | undefined>(),
    SignInTfa: screen<SignInTfaParams>(),
    SignInTfaChangeMethodPanel: sheet<SignInTfaParams>(),
    SignInVerifyDevice: screen<SignInParams | undefined>(),
    SignInMandatoryVerifyDevice: screen<SignInParams | undefined>(),
    SignInVerifyDeviceExit: sheet(),
    VerifyDeviceLinkExpired: screen(),
    SignInForgotPassword: screen(),
    SignInForgotPasswordSuccess: screen(),
    SignInForgotUsername: screen(),
    SignInForgotUsernameSuccess: screen(),
    /** `key` is the code in the link of the e-mail. */
    CreateNewPasswordLoading: screen<{ key: string }>(),
    CreateNewPassword: screen<{ key: string }>(),
    CreateNewPasswordMasterKey: screen(),
    CreateNewPasswordInvalidLink: screen(),
    CreateNewPasswordSuccess: screen(),
    SignInSharedSession: screen<SignInParams | undefined>(),
    SignInSharedSessionAvailable: sheet(),
    SignInAccountAlreadyExists: screen<{ provider: IdentityProvider }>(),
    SessionBlocked: screen(),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  startup: () => import('./Startup'),
  links: {
    'reset-password': {
      route: 'SignInRouter',
      // The first segment after the link's name is the code: `reset-password/abc` opens
      // CreateNewPasswordLoading with `key` "abc". The default keeps `key` a string when the
      // segment is absent.
      open: ({ segments: [key = ''] }) =>
        openRoute('SignInRouter', { screen: 'CreateNewPasswordLoading', params: { key } }),
    },
  },
  effects: { sessionEffects },
  providers: [SignInTfaProvider, SignInVerifyDeviceProvider, VerifyEmailProvider],
});

/*
 * Declares the routes of the security pages with their kinds and param types, and registers them
 * together with a link and their screens. Root routes are opened by name, while those of the
 * nested stack are reached from outside through SecuritySettings with a screen name. The views
 * navigate by these same names.
 */
import type { IdentityProvider, MethodParams } from '@frontend/security-mobile';
import { defineFeature, screen, sheet, stack } from '../../../base/registry';
import type { GuardedParams } from '../stepUp/params';

/** Without a slot, the authenticator is that of the sign-in. */
type SlotParams = { slot?: 'funds' | 'trade' };
/**
 * Removal panels need the method to remove and also make a step-up request, so they take both
 * types. The edit panels take the method alone.
 */
type RemovalParams = MethodParams & GuardedParams;

/**
 * Where undefined is part of the type, a route can be opened without params, as SetMasterKey is,
 * and its view must allow for their absence. The two steps for adding an authenticator take an
 * object, though the slot in it may be undefined.
 */
export const routes = {
  root: {
    SecurityScreen: screen({ address: '/account/security' }),
    SecurityAboveEverything: screen(),
    SignInWithAppleConnectedPanel: sheet<GuardedParams | undefined>(),
    SignInWithAppleNotConnectedPanel: sheet<GuardedParams | undefined>(),
    SignInWithGoogleConnectedPanel: sheet<GuardedParams | undefined>(),
    SignInWithGoogleNotConnectedPanel: sheet<GuardedParams | undefined>(),
    /** Opened at one of its routes, over "SecurityScreen". */
    SecuritySettings: stack(),
  },
  SecuritySettings: {
    Passkeys: screen<GuardedParams | undefined>(),
    AuthenticatorApp: screen<(SlotParams & GuardedParams) | undefined>(),
    AddAuthenticatorAppQRCode: screen<SlotParams>(),
    AddAuthenticatorAppEnterCode: screen<SlotParams>(),
    YubiKey: screen(),
    StaticPassword: screen(),
    MasterKey: screen(),
    SetMasterKey: screen<GuardedParams | undefined>(),
    EditPasskeyPanel: sheet<MethodParams>(),
    EditAuthenticatorAppPanel: sheet<MethodParams>(),
    EditYubiKeyPanel: sheet<MethodParams>(),
    RemovePasskeyPanel: sheet<RemovalParams>(),
    RemoveAuthenticatorAppPanel: sheet<RemovalParams>(),
    RemoveYubiKeyPanel: sheet<RemovalParams>(),
    RemoveStaticPasswordPanel: sheet<RemovalParams>(),
    RemoveMasterKeyPanel: sheet<RemovalParams>(),
    CannotRemoveLast2FAMethodPanel: sheet(),
    ChangePassword: screen<GuardedParams | undefined>(),
    SetPassword: screen<({ idpProvider?: IdentityProvider } & GuardedParams) | undefined>(),
    SetUpYourEmailAddress: screen(),
    ChangeEmailNewEmail: screen<GuardedParams | undefined>(),
    ChangeEmailVerification: screen(),
    ApprovedDevices: screen(),
    RemoveDevicePanel: sheet<{ id: string; name: string }>(),
    SignOutEverywherePanel: sheet(),
  },
};

export const feature = defineFeature({
  links: { security: { route: 'SecurityScreen' } },
  routes,
  // The import runs when this function is called, so the routes can be read without loading the
  // views.
  screens: () => import('./screens'),
});

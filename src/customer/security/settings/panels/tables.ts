/** The prefix of each panel's texts. */
export const EDITS = {
  EditPasskeyPanel: 'EDIT_PASSKEY',
  EditAuthenticatorAppPanel: 'EDIT_AUTHENTICATOR_APP',
  EditYubiKeyPanel: 'EDIT_YUBIKEY',
} as const;
export type EditRoute = keyof typeof EDITS;

/** A method that can't be added again leaves no screen to come back to. */
export const REMOVALS = {
  RemovePasskeyPanel: { prefix: 'REMOVE_PASSKEY', isForGood: false },
  RemoveAuthenticatorAppPanel: { prefix: 'REMOVE_AUTHENTICATOR_APP', isForGood: false },
  RemoveMasterKeyPanel: { prefix: 'REMOVE_MASTER_KEY', isForGood: false },
  RemoveYubiKeyPanel: { prefix: 'REMOVE_YUBIKEY', isForGood: true },
  RemoveStaticPasswordPanel: { prefix: 'REMOVE_STATIC_PASSWORD', isForGood: true },
} as const;
export type RemovalRoute = keyof typeof REMOVALS;

/** The scope of all changes to the security settings. Only here does the master key vouch. */
export const TWO_FACTOR_SCOPE = 'two-factor';

export type StepUpSuccessAction =
  | 'stepup/remove2FA'
  | 'stepup/addAuthenticatorApp2FA'
  | 'stepup/addPasskey2FA'
  | 'stepup/setMasterKey'
  | 'stepup/setPassword'
  | 'stepup/changePassword'
  | 'stepup/changeEmail'
  | 'stepup/signInWithApple'
  | 'stepup/signInWithAppleDisconnect'
  | 'stepup/signInWithGoogle'
  | 'stepup/signInWithGoogleDisconnect';

/** What the app hands a screen whose change needs a step-up. */
export interface StepUpProps {
  onPressOpenStepUp: () => void;
  /** Absent until the customer is back from the step-up. */
  stepUpTokenSuccessAction?: StepUpSuccessAction;
}

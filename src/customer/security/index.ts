export { PasscodeGate } from './passcode/PasscodeGate';
export { askForPasscode, askOwner } from './passcode/passcodePrompt';
export { askForSlotCode, askForStepUp, type SlotCodeAnswer, waitForRoute } from './stepUp/prompts';
export { useUnlessLocked } from './stepUp/useStepUpRequest';
export { useTfaMethod } from './useTfaMethodId';

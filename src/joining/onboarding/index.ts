export { useContinueVerification } from './verification/useContinueVerification';

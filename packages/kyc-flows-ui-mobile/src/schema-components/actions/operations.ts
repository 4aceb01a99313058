/*
 * Turns a schema's operation, a bare name or an object that carries data, into the function a
 * button runs. The handlers come from the form's and the flow's contexts.
 */
import { type Operation, useFlowContext } from '@frontend/kyc-flows';
import { useKycFlowCollectionContext } from '../collectionContext';

type Handler = (() => void) | undefined;
type GenerateHandler = (operation: Operation) => Handler;

export const getOperationName = (operation: Operation | undefined) =>
  typeof operation === 'string' ? operation : operation?.name;

export function useGenerateHandleOperationFunction(): GenerateHandler {
  const form = useKycFlowCollectionContext();
  const { openFlow, signOut, exit } = useFlowContext();
  const plain = new Map<string | undefined, Handler>([
    ['submit', form.onSubmit],
    ['back', form.onBack],
    ['reset', form.onReset],
    ['reset-and-logout', form.onResetAndLogout],
    ['sign-out', signOut],
    ['exit', exit],
  ]);
  return (operation) => {
    const handler = plain.get(getOperationName(operation));
    // A bare name without a handler gives undefined, which lets the button use its own `onPress`.
    // The wrapper passes no arguments on to the handler.
    if (handler || typeof operation === 'string') return handler && (() => handler());
    // These operations carry data, so they exist only as objects. A name that isn't listed here
    // either gives undefined.
    switch (operation.name) {
      case 'set-and-submit':
        return () => form.onSetAndSubmit(operation.values);
      case 'submit-and-open-link':
        return () => form.onSubmitAndOpenLink(operation.linkName);
      case 'submit-and-open-flow':
        return () => form.onSubmitAndOpenFlow(operation.flowName);
      case 'open-flow':
        return () => openFlow(operation.flowName);
    }
  };
}

export const useHandleOperation = (
  generate: GenerateHandler,
  operation: Operation | undefined,
): Handler => operation && generate(operation);

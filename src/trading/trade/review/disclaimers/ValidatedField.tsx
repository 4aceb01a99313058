import { FieldError, Layout } from '@frontend/design-system-ui-kit-mobile';
import { createContext, type ReactNode, use, useEffect, useState } from 'react';

interface ValidatedFields {
  /** `validate` shows the field's error, if it has one, and says whether it is valid. */
  register: (id: string, validate: () => boolean) => void;
  unregister: (id: string) => void;
}

export const ValidatedScrollViewContext = createContext<ValidatedFields | undefined>(undefined);

const UNWATCHED: ValidatedFields = { register() {}, unregister() {} };

export const useValidatedScrollView = () => use(ValidatedScrollViewContext) ?? UNWATCHED;

/** The value of the context, for the screen that submits the fields. */
export function createValidatedFields() {
  const fields = new Map<string, () => boolean>();
  return {
    register: (id: string, validate: () => boolean) => void fields.set(id, validate),
    unregister: (id: string) => void fields.delete(id),
    validate: () => [...fields.values()].map((validate) => validate()).every(Boolean),
  };
}

interface ValidatedFieldProps {
  id: string;
  isValid: boolean;
  errorMessage: string;
  children: ReactNode;
}

/** Says what is wrong only once the customer has tried to go on. */
export function ValidatedField({ id, isValid, errorMessage, children }: ValidatedFieldProps) {
  const { register, unregister } = useValidatedScrollView();
  const [wasValidated, setWasValidated] = useState(false);

  useEffect(() => {
    register(id, () => {
      setWasValidated(true);
      return isValid;
    });
    return () => unregister(id);
  }, [id, isValid, register, unregister]);

  return (
    <Layout gap={2}>
      <FieldError text={wasValidated && !isValid ? errorMessage : undefined}>{children}</FieldError>
    </Layout>
  );
}

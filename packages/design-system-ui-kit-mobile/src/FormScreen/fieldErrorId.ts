import { createContext } from 'react';

/** Of the text that says what is wrong with the field inside. */
export const FieldErrorId = createContext<string | undefined>(undefined);

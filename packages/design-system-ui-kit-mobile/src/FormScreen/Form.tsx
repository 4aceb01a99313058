import type { ReactNode } from 'react';

/** Groups fields that are sent together. Phones need no such group. */
export const Form = ({ children }: { onSubmit?: () => void; children: ReactNode }) => children;

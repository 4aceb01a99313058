import type { ReactNode } from 'react';

/** On a phone, the app has the whole window. */
export const AppColumn = ({ children }: { children: ReactNode }) => children;

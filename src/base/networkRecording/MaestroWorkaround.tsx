import type { ReactNode } from 'react';

/** The place for what a test tool needs around a screen; at present that is nothing. */
export const MaestroWorkaround = ({ children }: { children: ReactNode }) => children;

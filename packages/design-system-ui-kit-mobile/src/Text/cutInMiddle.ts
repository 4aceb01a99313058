import type { ReactNode } from 'react';

/** Phones cut a line in its middle by themselves. */
export const cutInMiddle = (text: string): ReactNode => text;

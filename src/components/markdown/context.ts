import { createContext } from 'react';
import { openWebAddress } from './links';

export interface MarkdownLook {
  selectable: boolean;
  /** Gets web addresses only. */
  onLinkPress: (address: string) => void;
}

export const MarkdownContext = createContext<MarkdownLook>({
  selectable: true,
  onLinkPress: openWebAddress,
});

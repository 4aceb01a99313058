import type { RefObject } from 'react';
import type { OneFundingScreenProps } from '../../core/kit';

export const INLINE_SECONDARY = 'InlineSecondary';

export type InlineSecondaryConfig = Partial<OneFundingScreenProps>;

/** A sheet that only explains, and so needs no state of the machine. */
export interface InlineSecondaryScreen {
  open(config: InlineSecondaryConfig): void;
  close(): void;
  _configRef: RefObject<InlineSecondaryConfig | undefined>;
}

import type { ReactNode } from 'react';

export type OneFundingScreenVariant =
  'scrollable-content' | 'centered-info' | 'centered-info-with-keyboard';

/** What a screen hook returns, and the host's layer draws. The layer gives the body its margins. */
export interface OneFundingScreenProps {
  title?: string;
  /** A sheet shows it only when it is a text. */
  subtitle?: ReactNode;
  /** "scrollable-content" unless given. */
  variant?: OneFundingScreenVariant;
  /** The body holds text fields: the layer makes room for the device's keyboard. */
  hasInputs?: boolean;
  /** The body shows the kit's own number keyboard. */
  hasVirtualKeyboard?: boolean;
  onBack?: () => void;
  /** To the step before, where several share the screen. Every way back then leads there. */
  onStepBack?: () => void;
  /** Meanwhile no way back leads to a form that could send the same again. */
  isSending?: boolean;
  /**
   * Whether the global settings lock holds what the screen does, or the backend has refused it for
   * that. Who has the lock reads of it in place of the screen.
   */
  settingsLock?: 'holds' | 'refused';
  onClose?: () => void;
  onHelp?: () => void;
  bodyTopContent?: ReactNode;
  bodyMiddleContent?: ReactNode;
  bodyBottomContent?: ReactNode;
  /** The middle takes all free height and scrolls by itself, as a long list does. */
  middleContentFullSize?: boolean;
  isDizezTheme?: boolean;
}

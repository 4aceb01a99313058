import type { ReactNode } from 'react';

export interface AccountClosureScreenProps {
  route: string;
  /** A key; without one, the route's ".NEXT". */
  primaryButtonText?: string;
  onPrimaryPress: () => void;
  onSecondaryPress?: () => void;
  isPrimaryDisabled?: boolean;
  isLoading?: boolean;
  isDestructive?: boolean;
  error?: string;
  /** Below the title; without it, the route's ".BODY", if it has one. */
  text?: string;
  children: ReactNode;
}

/** What the app's frame gets. The buttons' texts are keys. */
export interface AccountClosureFrameProps extends AccountClosureScreenProps {
  section: 'ACCOUNT_CLOSURE';
  intlPrefix: string;
  primaryButtonText: string;
  secondaryButtonText?: string;
  onBack: () => void;
}

export interface AccountClosureMultipleSelectProps {
  data: readonly string[];
  selectedData: readonly string[];
  onSelect: (text: string) => void;
}

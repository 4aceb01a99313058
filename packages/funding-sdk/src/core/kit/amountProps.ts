import type { TextType, Tone } from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import type { FundingAssetInfo } from '../types';
import type { TextDecorationLine } from './infoProps';

export interface AmountJumboInputProps {
  /** The typed text, with "." as its point in every locale; "" while nothing is typed. */
  value: string;
  /** Of the currency that is typed in. */
  assetInfo: FundingAssetInfo | undefined;
  /** Holding the figure pastes an amount. */
  onChange?: (amount: string) => void;
  /** Under the figure, as a rule an `InputSwitchToggle`. */
  toggle?: ReactNode;
  /** Below that, while there is no error: the limit or the balance. */
  info?: ReactNode;
  error?: ReactNode;
}

export interface AmountJumboInputKeyboardProps {
  value: string;
  assetInfo: FundingAssetInfo | undefined;
  onChange: (amount: string) => void;
  /** Above the keys, as a rule `QuickAmountButtons`. */
  keyboardOptions?: ReactNode;
}

export interface QuickAmountButtonsProps {
  /** `value` is the amount's text, as the keyboard would have typed it. */
  options: readonly { label: string; value: string; selected?: boolean; disabled?: boolean }[];
  onPress: (value: string, label: string, index: number) => void;
}

export interface CurrencyValueProps {
  value?: number | string;
  /** Without the asset when `assetInfo` is given, and with it otherwise. */
  formattedValue: string;
  assetInfo?: FundingAssetInfo;
  type?: TextType;
  tone?: Tone;
  /** The asset is as strong as the number. */
  useSameColor?: boolean;
  textDecorationLine?: TextDecorationLine;
}

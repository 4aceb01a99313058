import type { Emphasis, Tone } from '@frontend/design-system-core';
import type {
  ButtonProps,
  CheckboxProps,
  IconButtonProps,
  TextInputProps,
} from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode, Ref } from 'react';
import type { FundingSDKMethod } from '../types';

export interface ButtonsGroupProps {
  /** The main action last. */
  buttonPropsList: readonly ButtonProps[];
  /** Further actions, in a menu beside the buttons. */
  dropdownProps?: Pick<IconButtonProps, 'emphasis' | 'size' | 'tone'> & {
    items: readonly { id: string; label: string; action: () => void }[];
  };
  buttonAlignment?: 'stacked' | 'inline';
}

export interface KitCheckboxProps extends Omit<CheckboxProps, 'label'> {
  label?: ReactNode;
}

export interface KitCodeInputProps {
  length: number;
  onChange: (code: string) => void;
  value?: string;
  error?: string | boolean;
  disabled?: boolean;
  autoFocus?: boolean;
  type?: 'text' | 'password';
}

export interface KitIconButtonProps extends IconButtonProps {
  label?: string;
}

export interface PasteButtonProps {
  onPaste: (text: string) => void;
  label?: string;
  disabled?: boolean;
}

export interface DropdownInputProps {
  items: readonly { id: string; label: string }[];
  onChange: (id: string) => void;
  value?: string;
  label?: string;
  disabled?: boolean;
  error?: boolean;
  position?: 'top' | 'bottom' | TextInputProps['groupPosition'];
}

export interface CountryInputProps extends Pick<DropdownInputProps, 'disabled' | 'label'> {
  /** `code` has two letters. */
  countries: readonly { code: string; name: string }[];
  value?: string;
  onChange: (code: string) => void;
  error?: boolean;
}

export interface InputSwitchToggleProps extends Pick<ButtonProps, 'iconStart' | 'size' | 'text'> {
  emphasis?: Emphasis;
  tone?: Tone;
  onPress: () => void;
}

export interface FormProps {
  /** The keyboard's done key, where no field or button takes it. */
  onSubmit?: () => void;
  children: ReactNode;
}

export interface ScannedAddress {
  address: string;
  tagOrMemo?: string;
}

export interface QRCodeScannerHandle {
  open(): void;
}

export interface QRCodeScannerByRefProps {
  /** A code that names another asset is passed over; "" takes any. */
  asset: string;
  /** A Lightning withdrawal takes a request of any kind. */
  method?: Pick<FundingSDKMethod, 'flowKey'>;
  onScan: (scanned: ScannedAddress) => void;
  ref?: Ref<QRCodeScannerHandle>;
}

export interface GainTrustContentProps {
  onSuccess: () => void;
  onClose: (result?: { fallback: 'email' }) => void;
}

import { useState } from 'react';
import type { TfaMethodType } from './methods';
import { TfaMethod, type TfaMethodProps } from './TfaMethod';

/** Saves developers the typing; no other build may hold a second factor. */
const DEFAULT_TFA = __DEV__ ? process.env.EXPO_PUBLIC_DEFAULT_TFA : undefined;

interface SlotEntryProps
  extends Pick<
    TfaMethodProps,
    'onComplete' | 'onPressTfaError' | 'translations' | 'isModal' | 'isError' | 'isSafeArea'
  > {
  method: TfaMethodType;
  isSubmitButtonLoading?: boolean;
  onClose?: () => void;
  onPressSubmit: (code: string) => void;
}

/** The entry of the second factor that guards deposits and withdrawals. */
export function FundingTfaMethod({
  method,
  isSubmitButtonLoading,
  onClose,
  onPressSubmit,
  isSafeArea = false,
  ...entry
}: SlotEntryProps) {
  const [code, setCode] = useState(DEFAULT_TFA ?? '');
  return (
    <TfaMethod
      {...entry}
      isLoading={isSubmitButtonLoading}
      isSafeArea={isSafeArea}
      onPressBack={onClose}
      onPressSubmit={() => onPressSubmit(code)}
      setTfa={setCode}
      tfa={code}
      tfaMethod={method}
    />
  );
}

/** The same for trading, which offers no way out of a refused code. */
export const TradingTfaMethod = (props: Omit<SlotEntryProps, 'onPressTfaError'>) => (
  <FundingTfaMethod {...props} />
);

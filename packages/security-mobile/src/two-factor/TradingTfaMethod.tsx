import { useState } from 'react';
import { TfaMethod, type TfaMethodProps } from './TfaMethod';

/** Saves developers the typing; no other build may hold a second factor. */
const DEFAULT_TFA = __DEV__ ? process.env.EXPO_PUBLIC_DEFAULT_TFA : undefined;

interface TradingTfaMethodProps
  extends Pick<
    TfaMethodProps,
    | 'method'
    | 'onComplete'
    | 'translations'
    | 'isModal'
    | 'isError'
    | 'isSafeArea'
    | 'isSubmitButtonLoading'
  > {
  onClose?: () => void;
  onPressSubmit: (code: string) => void;
}

/** The entry of the second factor that guards trading. */
export function TradingTfaMethod({
  onClose,
  onPressSubmit,
  isSafeArea = false,
  ...entry
}: TradingTfaMethodProps) {
  const [code, setCode] = useState(DEFAULT_TFA ?? '');
  return (
    <TfaMethod
      {...entry}
      code={code}
      isSafeArea={isSafeArea}
      onPressBack={onClose}
      onPressSubmit={() => onPressSubmit(code)}
      setCode={setCode}
    />
  );
}

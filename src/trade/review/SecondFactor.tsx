/*
 * Asks for the second factor of a trade and shows whether the last code was wrong. It holds no
 * state: the parent owns the code and gets each change through `onChange`. The customer's method
 * decides the wording, the keyboard and whether the input is hidden.
 */
import { Layout, Text, TextInput } from '@frontend/design-system-ui-kit-mobile';
import { useTfaMethod } from '../../security/useTfaMethodId';
import { useTranslation } from './texts';

interface SecondFactorProps {
  code: string;
  /**
   * Swaps the request for an error text in the same alert element, so a screen reader can announce
   * the change.
   */
  isWrong: boolean;
  onChange: (code: string) => void;
}

/** For a customer whose trades need a second factor. The backend asks when the order arrives. */
export function SecondFactor({ code, isWrong, onChange }: SecondFactorProps) {
  const { t } = useTranslation();
  const method = useTfaMethod('trade');
  // These two can contain letters, so they need the full keyboard, and they are masked. Other
  // methods get a numeric keyboard and a visible code.
  const isTyped = method === 'password' || method === 'yubikey';
  return (
    <Layout gap={3}>
      <Text accessibilityRole="alert" tone={isWrong ? 'negative' : 'neutral'} type="body2">
        {isWrong ? t('PTL.CONFIRM.CODE.WRONG') : t('PTL.CONFIRM.CODE.ASK', { context: method })}
      </Text>
      <TextInput
        autoComplete="one-time-code"
        autoFocus
        inputMode={isTyped ? 'text' : 'numeric'}
        label={t('PTL.CONFIRM.CODE.LABEL')}
        onChange={onChange}
        secureTextEntry={isTyped}
        value={code}
      />
    </Layout>
  );
}

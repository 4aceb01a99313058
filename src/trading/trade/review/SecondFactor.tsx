import { Layout, Text, TextInput } from '@frontend/design-system-ui-kit-mobile';
import { useTfaMethod } from '../../../customer/security';
import type { CodeRefusal } from './failures';
import { useTranslation } from './texts';
import type { TradeCode } from './useTradeCode';

interface SecondFactorProps {
  code: string;
  step: 'asked' | CodeRefusal;
  onChange: (code: string) => void;
}

/** For a customer whose trades need a second factor. The backend asks when the order arrives. */
export function SecondFactor({ code, step, onChange }: SecondFactorProps) {
  const { t } = useTranslation();
  const method = useTfaMethod('trade');
  const isTyped = method === 'password' || method === 'yubikey';
  return (
    <Layout gap={3}>
      <Text accessibilityRole="alert" tone={step === 'asked' ? 'neutral' : 'negative'} type="body2">
        {step === 'asked'
          ? t('PTL.CONFIRM.CODE.ASK', { context: method })
          : t(`PTL.CONFIRM.CODE.${step}`)}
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

/** Above the button of a review; nothing until a code has been asked for. */
export const TradeCodeField = ({ factor, isBusy }: { factor: TradeCode; isBusy: boolean }) =>
  factor.step && (
    <SecondFactor
      code={factor.code}
      onChange={factor.setCode}
      step={isBusy ? 'asked' : factor.step}
    />
  );

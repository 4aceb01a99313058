import { useState } from 'react';
import type { OneFundingScreenProps } from '../../../core/kit';
import { useIsFocused, useOneFundingDepComponents } from '../../context';
import { Body, useOneFundingScreenCommonCallbacks, useOneFundingSend } from '../shared';
import { useTranslation } from './texts';

const CODE_LENGTH = 6;

export function useFiatPlnBlikCodeEntryScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { CodeInput, Layout, SDKIcon, Text } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  const isFocused = useIsFocused();
  const [code, setCode] = useState('');
  const [wasFocused, setWasFocused] = useState(isFocused);
  // Whoever comes back needs a new one: a code is good for one payment.
  if (wasFocused !== isFocused) {
    setWasFocused(isFocused);
    if (isFocused) setCode('');
  }
  const isComplete = code.length === CODE_LENGTH;
  return {
    ...useOneFundingScreenCommonCallbacks(),
    hasInputs: true,
    title: t('OneFunding.Blik.CodeEntry.Title'),
    bodyMiddleContent: (
      <Layout gap={6}>
        <Layout align="center" gap={5}>
          <SDKIcon icon={{ type: 'Blik' }} size="xxl" />
          <Text textAlign="center" tone="neutral" type="body2">
            {t('OneFunding.Blik.CodeEntry.Text')}
          </Text>
        </Layout>
        <CodeInput autoFocus length={CODE_LENGTH} onChange={setCode} value={code} />
      </Layout>
    ),
    bodyBottomContent: (
      <Body.BottomButton
        disabled={!isComplete}
        onPress={() => send({ type: 'NEXT', routeParams: { blikCode: code } })}
        text={t('OneFunding.Blik.CodeEntry.Continue')}
      />
    ),
  };
}

/*
 * Asks how many shares of each picked stock to move, as step 4. The fields have no state of their
 * own: each keystroke goes into equitiesAcatsState$ and comes back through useTap, so the numbers
 * are still there after going back to the selection.
 */
import { useTap } from '@frontend/app-core';
import { FieldError, FormScreen, Layout, TextInput } from '@frontend/design-system-ui-kit-mobile';
import { equitiesAcatsState$, sanitizeWholeNumberInput } from '@frontend/equities-acats';
import { useState } from 'react';
import { useStackNavigation } from '../../../base/navigation';
import { StepHeader } from './StepHeader';
import { useTranslation } from './texts';

/** Brokers hand over whole shares only. */
export function EquitiesAcatsShares() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'EquitiesAcatsStack'>();
  const { assets = [] } = useTap(equitiesAcatsState$);
  const [wasSubmitted, setWasSubmitted] = useState(false);

  // Cleans the text before storing it and changes only the matching stock; the others keep their
  // objects and their order.
  const change = (asset: string, text: string) =>
    equitiesAcatsState$.assets.set((old = []) =>
      old.map((one) =>
        one.asset === asset ? { ...one, shares: sanitizeWholeNumberInput(text) } : one,
      ),
    );
  // One stock with a missing or empty number keeps the customer here. The press is noted first, so
  // each such field shows its error, which goes away once a number is typed.
  function goOn() {
    setWasSubmitted(true);
    if (!assets.every(({ shares }) => shares)) return;
    navigation.navigate('EquitiesAcatsReview');
  }
  return (
    <FormScreen
      buttonText={t('EQUITIES.ACATS.CONTINUE')}
      header={<StepHeader step={4} />}
      isSubmitting={false}
      onSubmit={goOn}
      testID="EquitiesAcatsShares"
      text={t('EQUITIES.ACATS.SHARES.BODY')}
      title={t('EQUITIES.ACATS.SHARES.TITLE')}
    >
      {assets.map(({ asset, name, shares = '' }) => (
        <Layout key={asset} gap={1}>
          <FieldError text={wasSubmitted && !shares ? t('EQUITIES.ACATS.SHARES.ERROR') : undefined}>
            <TextInput
              error={wasSubmitted && !shares}
              format={{ maxDecimals: 0 }}
              inputMode="formattedNumber"
              label={t('EQUITIES.ACATS.SHARES.LABEL', { name })}
              maxLength={11}
              onChange={(text) => change(asset, text)}
              value={shares}
            />
          </FieldError>
        </Layout>
      ))}
    </FormScreen>
  );
}

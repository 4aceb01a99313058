/*
 * Takes the name and number of the customer's account at the other broker, as step 2 of the
 * transfer. It starts from what the shared equitiesAcatsState$ holds, checks the input against a
 * schema, writes it back and moves on to the choice of stocks. The broker must be in the state by
 * then, since the text and the example number come from it.
 */
import { FormScreen, TextLink } from '@frontend/design-system-ui-kit-mobile';
import {
  equitiesAcatsState$,
  MAX_ACCOUNT_NUMBER_LENGTH,
  MIN_ACCOUNT_NUMBER_LENGTH,
  transliterateToASCII,
} from '@frontend/equities-acats';
import { TextField, useZodForm } from '@frontend/forms';
import { z } from 'zod';
import { useStackNavigation } from '../../../base/navigation';
import { StepHeader } from './StepHeader';
import { t, useTranslation } from './texts';

/**
 * One object serves both the checks and the error text, so the limits the customer reads are the
 * ones applied.
 */
const LIMITS = { min: MIN_ACCOUNT_NUMBER_LENGTH, max: MAX_ACCOUNT_NUMBER_LENGTH };

/**
 * Built on call and not at module load, so the error texts are looked up when the form is drawn. A
 * name fails if nothing is left of it after transliteration, though the state keeps it as typed
 * and the review transliterates it again. The number is trimmed before its length is measured, so
 * outer spaces don't count; inside it only letters, digits and hyphens pass, as in 'HB-1234567'.
 */
function createSchema() {
  const numberError = t('EQUITIES.ACATS.ACCOUNT.NUMBER_ERROR', LIMITS);
  return z.object({
    name: z
      .string()
      .refine((name) => transliterateToASCII(name) !== '', t('EQUITIES.ACATS.ACCOUNT.NAME_ERROR')),
    number: z
      .string()
      .trim()
      .min(LIMITS.min, numberError)
      .max(LIMITS.max, numberError)
      .regex(/^[A-Za-z\d-]+$/, numberError),
  });
}

export function EquitiesAcatsAccount() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'EquitiesAcatsStack'>();
  // A single read without a subscription: the fields own the text while it is edited, and the
  // state only changes on submit.
  const form = equitiesAcatsState$.peek();
  const { control, submit, isSubmitting } = useZodForm({
    schema: createSchema(),
    defaultValues: { name: form.accountName, number: form.accountNumber },
    onSubmit({ name, number }) {
      equitiesAcatsState$.set((old) => ({ ...old, accountName: name, accountNumber: number }));
      navigation.navigate('EquitiesAcatsSelectAssets');
    },
  });
  return (
    <FormScreen
      buttonText={t('EQUITIES.ACATS.CONTINUE')}
      header={<StepHeader step={2} />}
      isSubmitting={isSubmitting}
      onSubmit={submit}
      testID="EquitiesAcatsAccount"
      text={t('EQUITIES.ACATS.ACCOUNT.BODY', { broker: form.brokerName })}
      title={t('EQUITIES.ACATS.ACCOUNT.TITLE')}
    >
      <TextField
        autoComplete="name"
        control={control}
        label={t('EQUITIES.ACATS.ACCOUNT.NAME')}
        name="name"
      />
      <TextField
        autoComplete="off"
        control={control}
        label={t('EQUITIES.ACATS.ACCOUNT.NUMBER')}
        name="number"
        placeholder={
          form.accountNumberValidationPlaceholder &&
          t('EQUITIES.ACATS.ACCOUNT.NUMBER_EXAMPLE', {
            example: form.accountNumberValidationPlaceholder,
          })
        }
      />
      <TextLink
        onPress={() => navigation.navigate('EquitiesAcatsAccountNamePanel')}
        text={t('EQUITIES.ACATS.ACCOUNT.NAME_HELP')}
      />
    </FormScreen>
  );
}

/*
 * Lets the customer type a broker's name and its four-digit number by hand. It shares step 1 with
 * the broker list, which may have put a name into equitiesAcatsState$ beforehand, and it goes on
 * to the same account form as a picked broker does.
 */
import { FormScreen } from '@frontend/design-system-ui-kit-mobile';
import { equitiesAcatsState$ } from '@frontend/equities-acats';
import { TextField, useZodForm } from '@frontend/forms';
import { z } from 'zod';
import { useStackNavigation } from '../../../base/navigation';
import { StepHeader } from './StepHeader';
import { t, useTranslation } from './texts';

/**
 * Both fields are trimmed first, so a name of spaces alone becomes empty and is refused. The
 * number stays a string because leading zeros count: '0512' passes, while '512' has three digits
 * and does not.
 */
const createSchema = () =>
  z.object({
    name: z.string().trim().min(1, t('EQUITIES.ACATS.ENTER_BROKER.NAME_ERROR')),
    number: z
      .string()
      .trim()
      .regex(/^\d{4}$/, t('EQUITIES.ACATS.ENTER_BROKER.NUMBER_ERROR')),
  });

/** For a broker that isn't in the list, or whose number the list lacks. */
export function EquitiesAcatsEnterBroker() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'EquitiesAcatsStack'>();
  const { brokerName, brokerNumber } = equitiesAcatsState$.peek();
  const { control, submit, isSubmitting } = useZodForm({
    schema: createSchema(),
    defaultValues: { name: brokerName, number: brokerNumber },
    onSubmit({ name, number }) {
      // The example number belongs to a broker picked earlier from the list, so it is cleared, or
      // the account form would show it for this one. The spread keeps any account and stocks
      // already entered.
      equitiesAcatsState$.set((form) => ({
        ...form,
        accountNumberValidationPlaceholder: '',
        brokerName: name,
        brokerNumber: number,
        isBrokerNumberManuallyEntered: true,
      }));
      navigation.navigate('EquitiesAcatsAccount');
    },
  });
  return (
    <FormScreen
      buttonText={t('EQUITIES.ACATS.CONTINUE')}
      header={<StepHeader step={1} />}
      isSubmitting={isSubmitting}
      onSubmit={submit}
      testID="EquitiesAcatsEnterBroker"
      text={t('EQUITIES.ACATS.ENTER_BROKER.BODY')}
      title={t('EQUITIES.ACATS.ENTER_BROKER.TITLE')}
    >
      <TextField
        autoComplete="off"
        control={control}
        label={t('EQUITIES.ACATS.ENTER_BROKER.NAME')}
        name="name"
      />
      <TextField
        autoComplete="off"
        control={control}
        inputMode="numeric"
        label={t('EQUITIES.ACATS.ENTER_BROKER.NUMBER')}
        maxLength={4}
        name="number"
      />
    </FormScreen>
  );
}

/*
 * Builds a small form whose fields, rules and submit handler meet in one form hook. Fields bind
 * through the control and a name, which must match a key of the schema.
 */
import { MainAction, ToastService } from '@frontend/design-system-ui-kit-mobile';
import { CheckboxField, TextField, useZodForm } from '@frontend/forms';
import { z } from 'zod';
import { Example } from '../Example';

/**
 * A password of 7 characters fails and one of 8 passes; the refinement turns an unticked box into
 * an error.
 */
const schema = z.object({
  email: z.email('Enter an e-mail address'),
  password: z.string().min(8, 'Use at least 8 characters'),
  agrees: z.boolean().refine(Boolean, 'Please accept the terms'),
});

export default function FormSection() {
  const { control, submit, isSubmitting } = useZodForm({
    schema,
    defaultValues: { email: '', password: '', agrees: false },
    // Takes the e-mail alone, so the password stays out of the toast.
    onSubmit: ({ email }) => ToastService.show({ tone: 'positive', text: `Sent for ${email}` }),
  });
  return (
    <Example title="Checked at the first submit">
      <TextField control={control} inputMode="email" label="E-mail" name="email" />
      <TextField control={control} isSecret label="Password" name="password" />
      <CheckboxField control={control} label="I accept the terms" name="agrees" />
      <MainAction loading={isSubmitting} onPress={submit} text="Continue" />
    </Example>
  );
}

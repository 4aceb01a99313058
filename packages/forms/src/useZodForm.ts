import { useAsyncMutex } from '@frontend/hooks';
import { standardSchemaResolver } from '@hookform/resolvers/standard-schema';
import { type DefaultValues, type FieldValues, useForm } from 'react-hook-form';
import type { ZodType } from 'zod';

export interface ZodFormOptions<Input extends FieldValues, Output> {
  /** Its messages are shown as they are: write them with `t`. */
  schema: ZodType<Output, Input>;
  defaultValues: DefaultValues<Input>;
  /** Gets what the schema makes of the fields. A refusal of one field goes to `setError`. */
  onSubmit: (values: Output) => unknown;
}

/**
 * Fields are checked at the first submit, which focuses the first wrong one, and from then on as
 * they are edited. A submit while another runs does nothing.
 */
export function useZodForm<Input extends FieldValues, Output>({
  schema,
  defaultValues,
  onSubmit,
}: ZodFormOptions<Input, Output>) {
  const form = useForm<Input, unknown, Output>({
    defaultValues,
    resolver: standardSchemaResolver(schema),
  });
  const { withMutex, isExecuting } = useAsyncMutex();
  // `watch` and `formState` are left out: compiled components miss their changes. Use `useWatch`.
  const { control, getValues, reset, setError, setFocus, setValue } = form;
  return {
    control,
    getValues,
    reset,
    setError,
    setFocus,
    setValue,
    isSubmitting: isExecuting,
    submit: () => withMutex(form.handleSubmit((values) => onSubmit(values))),
  };
}

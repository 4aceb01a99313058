/*
 * Lets the customer change the description of one two-factor method. The form trims and checks the
 * text, then `describeMethod` runs the update and gives back a problem if there was one. That
 * result decides which of the two callbacks is called, so the caller shows the outcome.
 */
import { type MutationCallbacks, SECRET_MUTATION } from '@frontend/accounts-sdk';
import { Layout, MainAction, Text } from '@frontend/design-system-ui-kit-mobile';
import { TextField, useZodForm } from '@frontend/forms';
import { useMutation } from '@tanstack/react-query';
import { z } from 'zod';
import { requestOptions } from '../initiator';
import { updateTwoFactorConfiguration } from '../operations';
import type { SecurityProblem } from '../problems';
import type { MethodParams } from './MethodList';
import { useSettingsChange } from './useSettingsChange';

/** In characters. */
export const MAX_DESCRIPTION_LENGTH = 256;

interface Update {
  id: string;
  variant: string;
  description?: string;
}

/**
 * `callbacks` may override the shared mutation options, but not `mutationFn`, which is spelled out
 * last.
 */
export const useUpdateTwoFactorConfiguration = (
  callbacks: MutationCallbacks<unknown, Update> = {},
) =>
  useMutation({
    ...SECRET_MUTATION,
    ...callbacks,
    // `id` and `variant` go into the path. What remains, the description, is the payload.
    mutationFn: ({ id, variant, ...payload }: Update) =>
      updateTwoFactorConfiguration({ path: { id, variant }, payload, options: requestOptions }),
  });

interface Edit2FADescriptionProps extends MethodParams {
  onPressSaveSuccess: () => void;
  onPressSaveError: (problem: SecurityProblem) => void;
  translations: {
    text: string;
    descriptionLabel: string;
    saveButtonText: string;
    getDescriptionLengthError: (length: number, maxLength: number) => string;
  };
}

export function Edit2FADescription({
  id,
  tfaType,
  translations,
  ...props
}: Edit2FADescriptionProps) {
  const { mutateAsync: update } = useUpdateTwoFactorConfiguration();
  const { describeMethod } = useSettingsChange();
  // Spreading counts code points, where `length` counts UTF-16 units. An emoji such as a plain
  // smiley counts as 1 and not 2, so 256 of them still fit although their `length` is 512.
  const lengthOf = (text: unknown) => [...String(text)].length;
  const { control, submit, isSubmitting } = useZodForm({
    schema: z.object({
      description: z
        .string()
        .trim()
        .refine((text) => lengthOf(text) <= MAX_DESCRIPTION_LENGTH, {
          // `input` has no known type here, which is why `lengthOf` takes unknown and converts it.
          error: ({ input }) =>
            translations.getDescriptionLengthError(lengthOf(input), MAX_DESCRIPTION_LENGTH),
        }),
    }),
    defaultValues: { description: props.description ?? '' },
    // Runs only with text that passed the schema. Spaces alone are trimmed to an empty string,
    // which passes because no minimum is set, and is sent as such.
    async onSubmit({ description }) {
      // `describeMethod` gets the new text as well as the call that saves it.
      const problem = await describeMethod(id, description, () =>
        update({ id, variant: tfaType, description }),
      );
      // A failure arrives here as a returned value, so it has to be checked before success is
      // reported.
      if (problem) props.onPressSaveError(problem);
      else props.onPressSaveSuccess();
    },
  });
  return (
    <Layout gap={3}>
      <Text spacingBottom={2} tone="neutral">
        {translations.text}
      </Text>
      <TextField
        control={control}
        label={translations.descriptionLabel}
        name="description"
        onSubmitEditing={submit}
        returnKeyType="done"
      />
      <MainAction
        loading={isSubmitting}
        onPress={submit}
        spacingTop={4}
        text={translations.saveButtonText}
      />
    </Layout>
  );
}

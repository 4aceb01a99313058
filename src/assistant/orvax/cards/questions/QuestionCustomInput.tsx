/*
 * Wraps the text field for a typed answer and adds the question's id to its changes, so one
 * handler can serve several questions. Autocorrection and spell checking are off.
 */
import { TextInput } from '@frontend/design-system-ui-kit-mobile';

interface QuestionCustomInputProps {
  questionId: string;
  value: string;
  placeholder: string;
  readOnly: boolean;
  accessibilityLabel: string;
  onChangeValue: (questionId: string, text: string) => void;
}

/** For an answer in the customer's own words. */
export const QuestionCustomInputComponent = ({
  questionId,
  onChangeValue,
  ...field
}: QuestionCustomInputProps) => (
  <TextInput
    {...field}
    autoCapitalize="sentences"
    autoCorrect={false}
    size="sm"
    spellCheck={false}
    variant="on-background"
    onChange={(text) => onChangeValue(questionId, text)}
  />
);

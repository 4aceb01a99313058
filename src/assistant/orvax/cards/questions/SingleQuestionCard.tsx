/*
 * Shows one question with its options on a card and submits the pressed option as the tool result.
 * The item's status and its earlier choice decide whether the options can be pressed. A mutex
 * guards the submission, and its running state locks the options meanwhile.
 */
import { readColor, useTheme } from '@frontend/design-system-core';
import { Card, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex } from '@frontend/hooks';
import { useOrvaxChatUi } from '../../projection/chatUi';
import { buildQuestionSubmitResult } from '../../projection/questions';
import type { QuestionnaireItem } from '../../projection/types';
import { QUESTION_MAP_KEY } from '../../tools/mapKeys';
import { QuestionOptionButtonComponent } from './QuestionOptionButton';
import { isChosen } from './selection';
import { useTranslation } from './texts';

/** A question that the customer has passed over. A press answers it after all. */
export function SingleQuestionCard({ item }: { item: QuestionnaireItem }) {
  const { t } = useTranslation();
  const { questionId, question, options, status, isClosed } = item;
  const { submitToolResult } = useOrvaxChatUi();
  const { withMutex, isExecuting } = useAsyncMutex();
  const borderColor = readColor('divider', useTheme(), 'DEFAULT');
  // An answered option takes precedence over one that was only submitted.
  const chosen = item.answeredOptionId ?? item.submittedOptionId;
  // After a failure the options open again even if one was submitted before, so the customer can
  // retry. While running, they are open only until a choice exists. A closed question stays locked
  // in both cases.
  const isOpen =
    !isClosed && (status === 'failed' || (status === 'running' && chosen === undefined));

  // The id from the button is ignored, as this card has one question and takes the id from its
  // item.
  const select = (_id: string, value: string) =>
    void withMutex(() =>
      submitToolResult(
        QUESTION_MAP_KEY,
        questionId,
        buildQuestionSubmitResult({ sourceKind: 'questionnaire', questionId }, value),
      ),
    );

  return (
    <Card fullWidth gap={3} variant="on-background">
      {question !== '' && <Text type="label2">{question}</Text>}
      {options.map((option) => (
        <QuestionOptionButtonComponent
          borderColor={borderColor}
          isInteractive={isOpen && !isExecuting}
          key={option.id}
          option={option}
          questionId={questionId}
          questionLabel={question}
          selected={isChosen(option, chosen)}
          onSelect={select}
        />
      ))}
      {isClosed && (
        <Text tone="neutral" type="label3">
          {t('ORVAX_CHAT.QUESTION.CLOSED')}
        </Text>
      )}
    </Card>
  );
}

/*
 * Shows several questions on one card and sends their answers together. Each question reports a
 * chosen option or typed text to the card, which collects them by question id until the button
 * submits them. Answers that come with the item take the place of these local picks. Whether the
 * card can be edited follows from the item's pending state and from a submission that may be
 * running.
 */
import { readColor, useTheme } from '@frontend/design-system-core';
import { Button, Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex } from '@frontend/hooks';
import { useState } from 'react';
import { useOrvaxChatUi } from '../../projection/chatUi';
import type { QuestionAnswers, QuestionCardItem } from '../../projection/types';
import { ASK_USER_QUESTIONS_MAP_KEY } from '../../tools/mapKeys';
import { QuestionCustomInputComponent } from './QuestionCustomInput';
import { QuestionOptionButtonComponent } from './QuestionOptionButton';
import { isChosen } from './selection';
import { useTranslation } from './texts';

interface QuestionProps {
  asked: QuestionCardItem['questions'][number];
  answer: string | undefined;
  isInteractive: boolean;
  onAnswer: (questionId: string, answer: string) => void;
}

/**
 * Options and typed text share a single answer, so a new one replaces the other. The empty default
 * lets an unanswered question go through the same comparisons.
 */
function Question({ asked, answer = '', isInteractive, onAnswer }: QuestionProps) {
  const { t } = useTranslation();
  const borderColor = readColor('divider', useTheme(), 'DEFAULT');
  const { id, question, options, allowCustom } = asked;
  const isOffered = options.some((option) => isChosen(option, answer));
  // While being typed, an amount may pass through one that is offered.
  const [typed, setTyped] = useState('');
  // While the card is open, only what was typed here counts as own words. If someone types 100 on
  // the way to 1000 and 100 is offered, the text stays in the field and the option isn't marked.
  // Once locked, the answer is shown as text only if no option matches it.
  const ownWords = isInteractive ? typed : isOffered ? '' : answer;
  return (
    <Layout gap={3}>
      <Text type="label2">{question}</Text>
      {options.map((option) => (
        <QuestionOptionButtonComponent
          borderColor={borderColor}
          isInteractive={isInteractive}
          key={option.id}
          option={option}
          questionId={id}
          questionLabel={question}
          selected={ownWords === '' && isChosen(option, answer)}
          onSelect={(questionId, value) => {
            // The typed text must go first, as an option is marked only while there are no own
            // words.
            setTyped('');
            onAnswer(questionId, value);
          }}
        />
      ))}
      {allowCustom && (isInteractive || ownWords !== '') && (
        <QuestionCustomInputComponent
          accessibilityLabel={t('ORVAX_CHAT.QUESTION.CUSTOM_LABEL', { question })}
          placeholder={t(`ORVAX_CHAT.QUESTION.${options.length > 0 ? 'CUSTOM' : 'CUSTOM_ONLY'}`)}
          questionId={id}
          readOnly={!isInteractive}
          value={ownWords}
          onChangeValue={(questionId, text) => {
            // Kept here as well as in the card's picks, since the answer alone doesn't tell typing
            // from choosing.
            setTyped(text);
            onAnswer(questionId, text);
          }}
        />
      )}
    </Layout>
  );
}

/** Several questions, answered together. */
export function MultiQuestionCard({ item }: { item: QuestionCardItem }) {
  const { t } = useTranslation();
  const { submitToolResult } = useOrvaxChatUi();
  const { withMutex, isExecuting } = useAsyncMutex();
  // Holds only the changes made on this card. Updates build on the current picks, so an answer to
  // one question keeps those to the others.
  const [picks, setPicks] = useState<QuestionAnswers>({});
  const { questionCardId, questions, isPendingResolution } = item;
  // Final answers win over submitted ones, and both win over the local picks. The sources aren't
  // merged: the first that exists is used whole.
  const given = item.answers ?? item.submittedAnswers ?? picks;
  // Also locks the questions while sending, so the answers can't change under a running
  // submission.
  const isInteractive = isPendingResolution && !isExecuting;
  // An answer of mere spaces doesn't count, as nothing would be left of it after trimming.
  const isComplete = questions.every(({ id }) => given[id]?.trim());
  // The closing note appears only if no question has an answer. With one answered, the card shows
  // that answer instead.
  const isClosed = !isPendingResolution && !questions.some(({ id }) => given[id]);

  const submit = () =>
    void withMutex(() => {
      // Turns the answers into one object by question id: a typed " yes " for q1 is sent as { q1:
      // 'yes' }. The button is disabled until the card is complete, so the values here hold text.
      const answers = questions.map(({ id }) => [id, given[id]?.trim()]);
      return submitToolResult(
        ASK_USER_QUESTIONS_MAP_KEY,
        questionCardId,
        Object.fromEntries(answers),
      );
    });

  return (
    <Card fullWidth gap={6} variant="on-background">
      {questions.map((asked) => (
        <Question
          answer={given[asked.id]}
          asked={asked}
          isInteractive={isInteractive}
          key={asked.id}
          onAnswer={(id, answer) => setPicks((current) => ({ ...current, [id]: answer }))}
        />
      ))}
      {isPendingResolution && (
        <Button
          disabled={!isComplete}
          fullWidth
          loading={isExecuting}
          size="md"
          text={t('ORVAX_CHAT.QUESTION.SUBMIT')}
          onPress={submit}
        />
      )}
      {isClosed && (
        <Text tone="neutral" type="label3">
          {t('ORVAX_CHAT.QUESTION.CLOSED')}
        </Text>
      )}
    </Card>
  );
}

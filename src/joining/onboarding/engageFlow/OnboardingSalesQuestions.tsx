/*
 * Asks the sales questions one after another and tracks each answer that is submitted. The
 * position lives in storage and the answers in component state, so a remount can resume at the
 * second question but has no answer marked. Continuing past the last question and skipping both
 * end in `handleNavigateToNextModule`.
 */
import {
  Container,
  FormScreen,
  ListItem,
  OtherAction,
  Radio,
} from '@frontend/design-system-ui-kit-mobile';
import { useBackPress } from '@frontend/hooks';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useStoredValue } from '@frontend/storage';
import { useState } from 'react';
import { questionPlace } from '../../../customer/onboardingFlow';
import { useTranslation } from './texts';
import { useOnboardingFlowEmailVerificationSuccess } from './useOnboardingFlowEmailVerification';

/**
 * These names go into the tracking events and into the text keys, so renaming one changes both.
 */
const QUESTIONS = [
  { question: 'goal', answers: ['invest', 'trade', 'earn', 'explore'] },
  { question: 'experience', answers: ['none', 'some', 'regular'] },
] as const;

/** One question at a time. The answers tell us who signs up, and change nothing of the account. */
export function OnboardingSalesQuestions() {
  const { t } = useTranslation();
  const { handleNavigateToNextModule } =
    useOnboardingFlowEmailVerificationSuccess('salesQuestionsSeparated');
  const [place, setPlace] = useStoredValue(questionPlace);
  const [given, setGiven] = useState<Record<string, string>>({});
  // A stored position may lie outside the list, for example 2 when there are two questions; the
  // first is shown then.
  const { question, answers } = QUESTIONS[place] ?? QUESTIONS[0];
  const chosen = given[question];
  const onBack = place > 0 ? () => setPlace(place - 1) : undefined;
  // Going back moves to the previous question, whose answer is still marked because `given` keeps
  // one per question. On the first there is nowhere to go, and the handler returns false to say
  // that it did nothing.
  useBackPress(() => {
    onBack?.();
    return onBack !== undefined;
  });

  function submit() {
    if (!chosen) return;
    trackingPlan.onboardingSalesQuestionAnswered({ question, answer: chosen });
    // With two questions, position 0 gives 1 < 2 and moves on; position 1 gives 2 < 2, which is
    // false, and leaves for the next module. Skipping goes there at once and tracks nothing.
    if (place + 1 < QUESTIONS.length) setPlace(place + 1);
    else handleNavigateToNextModule();
  }

  return (
    <FormScreen
      buttonText={t('ONBOARDING.ENGAGE.CONTINUE')}
      isSubmitDisabled={!chosen}
      isSubmitting={false}
      onBack={onBack}
      onSubmit={submit}
      otherActions={
        <OtherAction onPress={handleNavigateToNextModule} text={t('ONBOARDING.ENGAGE.SKIP')} />
      }
      testID="OnboardingSalesQuestions"
      text={t('ONBOARDING.ENGAGE.QUESTIONS.PLACE', { place: place + 1, total: QUESTIONS.length })}
      title={t(`ONBOARDING.ENGAGE.QUESTIONS.${question}`)}
    >
      <Container horizontalPaddingSize="md" verticalPaddingSize="none">
        {answers.map((answer) => (
          <ListItem
            key={answer}
            accessibilityRole="radio"
            accessibilityState={{ checked: answer === chosen }}
            onPress={() => setGiven({ ...given, [question]: answer })}
            verticalPaddingSize="xl"
          >
            <ListItem.Left>
              <ListItem.LeftPrimaryLabel wrap>
                {t(`ONBOARDING.ENGAGE.ANSWERS.${answer}`)}
              </ListItem.LeftPrimaryLabel>
            </ListItem.Left>
            <Radio selected={answer === chosen} />
          </ListItem>
        ))}
      </Container>
    </FormScreen>
  );
}

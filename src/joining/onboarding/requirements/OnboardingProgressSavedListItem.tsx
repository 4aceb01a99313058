/*
 * Draws one row of a requirements list, with a tick or a cross before the text.
 */
import { CheckSmall, CloseSmall } from '@frontend/design-system-icons';
import { CircleIcon, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from './texts';

export interface RequirementRow {
  text: string;
  isComplete: boolean;
}

/**
 * The icon carries the state only visually, so a finished row gets a spoken label that says it is
 * done. An open row passes undefined, and its plain text is read out.
 */
export function OnboardingProgressSavedListItem({ text, isComplete }: RequirementRow) {
  const { t } = useTranslation();
  return (
    <Layout align="start" gap={0} horizontal spacingVertical={2}>
      <CircleIcon
        emphasis="low"
        icon={isComplete ? CheckSmall : CloseSmall}
        size="xs"
        spacingEnd={3}
        spacingTop={2}
        tone={isComplete ? 'positive' : 'neutral'}
      />
      <Layout flex spacingTop={2}>
        <Text
          accessibilityLabel={isComplete ? t('ONBOARDING.REQUIREMENTS.DONE', { text }) : undefined}
          tone="neutral"
          type="body1"
        >
          {text}
        </Text>
      </Layout>
    </Layout>
  );
}

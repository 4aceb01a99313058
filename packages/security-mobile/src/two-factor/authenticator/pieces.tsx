/*
 * Draws the parts that frame adding an authenticator: a navigation bar with progress, and a
 * numbered instruction with an optional link. Both take what they show from props and hold no
 * state.
 */
import {
  CircleIconText,
  Layout,
  ProgressBar,
  Screen,
  Text,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../../settings/texts';

/**
 * Counts the screens of the flow, not the numbered instructions, of which a single screen may list
 * more. The bar and its spoken label share it, so step 1 fills half the bar.
 */
const STEPS = 2;

export function AddAuthenticatorHeader({ step, onBack }: { step: number; onBack: () => void }) {
  const { t } = useTranslation();
  return (
    <Screen.NavBar onBack={onBack} title={t('ADD_AUTHENTICATOR_APP.TITLE')}>
      <ProgressBar
        accessibilityLabel={t('ADD_AUTHENTICATOR_APP.PROGRESS', { step, steps: STEPS })}
        max={STEPS}
        size="sm"
        value={step}
      />
    </Screen.NavBar>
  );
}

export interface StepTranslations {
  title: string;
  text: string;
  linkText?: string;
}

interface AddAuthenticatorStepItemProps {
  number: number;
  /**
   * The link needs this and `linkText` together; with either one missing, no link is drawn.
   */
  onPressLink?: () => void;
  translations: StepTranslations;
}

export const AddAuthenticatorStepItem = ({
  number,
  onPressLink,
  translations: { title, text, linkText },
}: AddAuthenticatorStepItemProps) => (
  <Layout align="start" gap={4} horizontal>
    <CircleIconText emphasis="low" size="xs" text={String(number)} tone="brand" />
    <Layout align="start" flex gap={1}>
      <Text type="label2">{title}</Text>
      <Text tone="neutral" type="body2">
        {text}
      </Text>
      {linkText && onPressLink && <TextLink onPress={onPressLink} text={linkText} />}
    </Layout>
  </Layout>
);

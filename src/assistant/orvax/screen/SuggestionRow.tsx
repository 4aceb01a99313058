/*
 * Draws suggestions as small outlined buttons in two arrangements: a row that scrolls sideways,
 * and a group that wraps onto further lines. Both share SuggestionButtons, so looks and press
 * behaviour are changed in one place.
 */
import { readColor, useTheme } from '@frontend/design-system-core';
import {
  Button,
  type ButtonBackgroundProps,
  ButtonBorder,
  Layout,
  ScrollRow,
} from '@frontend/design-system-ui-kit-mobile';
import type { OrvaxSuggestion } from '../controller/suggestions';
import { useTranslation } from '../texts';

/**
 * A component of its own because it calls useTheme: the hook then belongs to Outline and not to
 * whatever calls renderBackground.
 */
const Outline = ({ borderRadius }: ButtonBackgroundProps) => (
  <ButtonBorder
    borderColor={readColor('divider', useTheme(), 'DEFAULT')}
    borderRadius={borderRadius}
  />
);

interface SuggestionsProps {
  suggestions: readonly OrvaxSuggestion[];
  /**
   * Receives the actionPayload of the pressed suggestion and not its label.
   */
  onSelect: (actionPayload: string) => void;
}

/**
 * The ids serve as React keys, so they must be unique within one list.
 */
function SuggestionButtons({ suggestions, onSelect }: SuggestionsProps) {
  const { t } = useTranslation();
  return suggestions.map(({ id, label, actionPayload }) => (
    <Button
      accessibilityLabel={t('ORVAX_CHAT.QUICK_PROMPTS.A11Y_LABEL', { label })}
      emphasis="low"
      key={id}
      renderBackground={(look) => <Outline {...look} />}
      size="sm"
      text={label}
      tone="neutral"
      onPress={() => onSelect(actionPayload)}
    />
  ));
}

/** What the customer can say with one press, above the field to write in. */
export const SuggestionRow = (props: SuggestionsProps) => (
  <ScrollRow gap={3}>
    <SuggestionButtons {...props} />
  </ScrollRow>
);

/** The same right under an answer. */
export const SuggestionGroup = (props: SuggestionsProps) => (
  <Layout gap={3} horizontal spacingTop={3} wrap>
    <SuggestionButtons {...props} />
  </Layout>
);

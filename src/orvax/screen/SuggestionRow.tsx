/*
 * Shows suggestions as a scrolling row of small outlined buttons. A press reports the suggestion's
 * payload to the parent, while the label serves only for display and the accessibility text.
 */
import { readColor, useTheme } from '@frontend/design-system-core';
import {
  Button,
  type ButtonBackgroundProps,
  ScrollRow,
} from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';
import type { OrvaxSuggestion } from '../controller/suggestions';
import { useTranslation } from '../texts';

/**
 * Draws the border as a layer that fills the button, with the radius the button passes in, so that
 * both follow the same curve.
 */
function Outline({ borderRadius }: ButtonBackgroundProps) {
  const borderColor = readColor('divider', useTheme(), 'DEFAULT');
  // The color depends on the theme and is added at render; the static style holds just the width.
  return <View style={[StyleSheet.absoluteFill, styles.outline, { borderColor, borderRadius }]} />;
}

/** What the customer can say with one press. */
export function SuggestionRow({
  suggestions,
  onSelect,
}: {
  suggestions: readonly OrvaxSuggestion[];
  onSelect: (actionPayload: string) => void;
}) {
  const { t } = useTranslation();
  return (
    <ScrollRow gap={3}>
      {suggestions.map(({ id, label, actionPayload }) => (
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
      ))}
    </ScrollRow>
  );
}

const styles = StyleSheet.create({ outline: { borderWidth: 1 } });

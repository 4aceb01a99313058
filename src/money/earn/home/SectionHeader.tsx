/*
 * Draws the heading above a section: a title with an optional badge, an optional action at the
 * other end and an optional description below. It also provides the button that leads to a full
 * list, which fits in the place of that action.
 */
import type { SpacingStep, TextType } from '@frontend/design-system-core';
import { ChevronForwardSmall } from '@frontend/design-system-icons';
import { Button, Layout, Skeleton, Text } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from './texts';

interface SectionHeaderProps {
  title: string;
  /** After the title. */
  titleBadge?: ReactNode;
  /** At the other end. */
  rightCta?: ReactNode;
  /**
   * An empty text counts as none. The ternary below turns it into null, as React Native can't draw
   * a bare string outside a Text.
   */
  description?: string;
  /**
   * Step 6 when left out, so a section whose content is inset by 5 has to pass 5 to line up with
   * it.
   */
  spacingHorizontal?: SpacingStep;
  spacingTop?: SpacingStep;
  spacingBottom?: SpacingStep;
  textSize?: TextType;
  /**
   * Stands in for the action and the description only; title and badge are drawn at once. The
   * placeholder of the action appears even if no action was passed.
   */
  skeleton?: boolean;
}

export const SectionHeader = ({
  title,
  titleBadge,
  rightCta,
  description,
  spacingHorizontal = 6,
  spacingTop,
  spacingBottom = 3,
  textSize = 'heading6',
  skeleton = false,
}: SectionHeaderProps) => (
  <Layout gap={1} {...{ spacingHorizontal, spacingTop, spacingBottom }}>
    <Layout align="center" horizontal justify="between">
      <Layout align="center" gap={2} horizontal shrink wrap>
        <Text accessibilityRole="header" type={textSize}>
          {title}
        </Text>
        {titleBadge}
      </Layout>
      {skeleton ? <Skeleton style={styles.cta} /> : rightCta}
    </Layout>
    {description ? (
      <Text skeleton={skeleton} tone="neutral" type="body2">
        {description}
      </Text>
    ) : null}
  </Layout>
);

export function SeeAllCta({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Button
      emphasis="none"
      flush="end"
      iconEnd={ChevronForwardSmall}
      onPress={onPress}
      size="md"
      text={t('BALANCES.RECOMMENDATION.SEE_ALL')}
      tone="neutral"
    />
  );
}

/**
 * Fixed, because the placeholder can't take its size from a button that isn't drawn yet.
 */
const styles = StyleSheet.create({ cta: { width: 40, height: 20 } });

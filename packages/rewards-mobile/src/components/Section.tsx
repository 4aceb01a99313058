/*
 * Draws a heading row above its children, with a button at the row's end only when `onPressSeeAll`
 * is given. The defaults follow the app: Pro insets the title and the button by a step of 5, while
 * the others keep both flush with the edges.
 */
import { isConsumer, isPro, type SpacingStep } from '@frontend/design-system-core';
import { ChevronForwardSmall } from '@frontend/design-system-icons';
import { Button, Layout, Text, type TextProps } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { useTranslation } from './texts';

export interface SectionProps {
  /**
   * Also part of the button's accessibility label, as in "See all: Offers", so that the buttons of
   * several sections can be told apart by ear.
   */
  title: string;
  onPressSeeAll?: () => void;
  /**
   * Only undefined falls back to the app's default, so 0 removes Pro's inset.
   */
  titleSpacingStart?: SpacingStep;
  titleTone?: TextProps['tone'];
  titleType?: TextProps['type'];
  children: ReactNode;
}

/** A titled block of the hub or of a details screen. */
export function Section({
  title,
  onPressSeeAll,
  titleSpacingStart = isPro ? 5 : 0,
  titleTone = isPro ? 'neutral' : 'primary',
  titleType = isPro ? 'body1' : 'heading5',
  children,
}: SectionProps) {
  const { t } = useTranslation();
  return (
    <Layout gap={4}>
      <Layout align="center" horizontal justify="between">
        <Text
          accessibilityRole="header"
          flexShrink={1}
          spacingStart={titleSpacingStart}
          tone={titleTone}
          type={titleType}
        >
          {title}
        </Text>
        {onPressSeeAll && (
          <Button
            accessibilityLabel={`${t('rewardsHub.sections.seeAll')}: ${title}`}
            emphasis="none"
            flush={isPro ? undefined : 'end'}
            iconEnd={isConsumer ? ChevronForwardSmall : undefined}
            onPress={() => onPressSeeAll()}
            size="md"
            spacingEnd={isPro ? 5 : 0}
            text={t('rewardsHub.sections.seeAll')}
            tone={isPro ? 'brand' : 'neutral'}
          />
        )}
      </Layout>
      {children}
    </Layout>
  );
}

/*
 * Draws the common frame of a section: an optional header row with title, button and draft badge,
 * and the content below it. Attributes from SectionFrameContext go onto the outermost view, so a
 * parent can set its test id, layout handler or style without wrapping it. The test id helper
 * derives a stable id from the title or the kind.
 */
import { ChevronForwardSmall } from '@frontend/design-system-icons';
import { Button, type ButtonProps, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { type ReactNode, use } from 'react';
import { DraftBadge } from '../featured/DraftBadge';
import { useTranslation } from '../texts';
import { SectionFrameContext } from './sectionFrame';

interface ExploreSectionProps {
  title?: string;
  /** The content scrolls sideways, to the edges of the screen. */
  overflowContent?: boolean;
  /** The title is not known yet. */
  skeleton?: boolean;
  /** Of the button that shows more. */
  rightText?: string;
  rightTextIcon?: ButtonProps['iconEnd'];
  /**
   * Has no effect without rightText, since that text is what makes the button appear.
   */
  onRightPress?: () => void;
  draft?: boolean;
  /**
   * Leaves out the visible title and its skeleton, but the group keeps the title as its label.
   */
  hideTitle?: boolean;
  children?: ReactNode;
}

/** The frame of every section: a group that screen readers name by its title. */
export function ExploreSection({
  title,
  overflowContent = false,
  skeleton = false,
  rightText,
  rightTextIcon = ChevronForwardSmall,
  onRightPress,
  draft,
  hideTitle = false,
  children,
}: ExploreSectionProps) {
  const { t } = useTranslation();
  // A skeleton counts as a title, so the header row is there before the text is known.
  const hasTitle = Boolean(title || skeleton) && !hideTitle;
  // Content that scrolls to the edges needs a frame without margin. The header then takes the 5
  // itself, so titles line up across both sorts of section.
  const margin = overflowContent ? 0 : 5;
  // The context is spread first, so the props after it win over any of the same name. With no
  // title, an empty Layout holds the left place and keeps the button and badge at the end.
  return (
    <Layout
      {...use(SectionFrameContext)}
      aria-label={title}
      gap={4}
      role="group"
      spacingHorizontal={margin}
    >
      {(hasTitle || rightText || draft) && (
        <Layout
          align="center"
          horizontal
          justify="between"
          spacingHorizontal={overflowContent ? 5 : 0}
        >
          {hasTitle ? (
            <Text
              accessibilityRole="header"
              flexShrink={1}
              skeleton={skeleton}
              skeletonWidth={80}
              tone="primary"
              type="heading6"
            >
              {title}
            </Text>
          ) : (
            <Layout />
          )}
          <Layout align="center" gap={2} horizontal>
            {rightText && (
              <Button
                accessibilityHint={t('ACCESSIBILITY.EXPLORE.SEE_ALL_HINT')}
                accessibilityLabel={t('ACCESSIBILITY.EXPLORE.SEE_ALL_LABEL', {
                  title: title ?? '',
                })}
                emphasis="none"
                flush="end"
                iconEnd={rightTextIcon}
                onPress={onRightPress}
                size="sm"
                text={rightText}
                tone="neutral"
              />
            )}
            {draft && <DraftBadge inline size="sm" />}
          </Layout>
        </Layout>
      )}
      {children}
    </Layout>
  );
}

/** By which tests find a section. */
export const getCmsSectionTestId = ({ title = '', kind }: { title?: string; kind: string }) => {
  // ' Top Movers! ' becomes '-top-movers-' and then 'top-movers'. Runs collapse first, so one dash
  // at each end is the most to remove. A title without a-z or digits leaves nothing, and the kind
  // is used.
  const slug = title
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');
  return `cms-section-${slug || kind.toLowerCase()}`;
};

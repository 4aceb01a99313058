/*
 * Shows a text about a plan, plain or rich, and makes it expandable when it is to be cut short or
 * has more to read. useTextSectionContent prepares the pieces, and the expandable components get
 * callbacks for the layout of the open and the closed form. The two measured heights then decide
 * whether a link is needed and how tall the text is, so the first render has to do without them.
 */
import type { RichText } from '@frontend/rewards-core';
import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { Section } from '../../components';
import { useTranslation } from '../texts';
import { NonTruncatedContent, TruncatedContent } from './expandableContent';
import type { CustomComponents } from './PortableTextRenderer';
import { ReadMoreLink } from './ReadMoreLink';
import { useTextSectionContent } from './useTextSectionContent';

const EXPANDING = { transitionProperty: 'height', transitionDuration: 250 } as const;

interface TextSectionProps {
  hideTitle?: boolean;
  isEnrolled: boolean;
  cmsSubtitle?: string;
  cmsSubtitleRich?: RichText;
  cmsReadMore?: RichText;
  /** Three lines until it is opened. */
  cmsTruncation?: boolean;
  /** Who has joined has read it. */
  cmsExpandedForNotEnrolled?: boolean;
  customComponents?: CustomComponents;
}

/**
 * Holds one height, undefined until the first layout; calling it twice keeps the open and the
 * closed form apart.
 */
function useMeasuredHeight() {
  const [height, setHeight] = useState<number>();
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
  return [height, measure] as const;
}

/** What editors wrote about a plan; nothing where they wrote nothing. */
export function TextSection({
  hideTitle = false,
  isEnrolled,
  cmsSubtitle = '',
  cmsSubtitleRich = [],
  cmsReadMore = [],
  cmsTruncation = false,
  cmsExpandedForNotEnrolled = false,
  customComponents,
}: TextSectionProps) {
  const { t } = useTranslation();
  // The starting value is read only at mount, so joining while the screen is open doesn't fold the
  // text.
  const [isExpanded, setIsExpanded] = useState(cmsExpandedForNotEnrolled && !isEnrolled);
  const [expandedHeight, handleExpandedLayout] = useMeasuredHeight();
  const [collapsedHeight, handleCollapsedLayout] = useMeasuredHeight();
  const isStill = useReducedMotion();
  const hasRich = cmsSubtitleRich.length > 0;
  const hasReadMore = cmsReadMore.length > 0;
  const content = useTextSectionContent({
    bodyText: cmsSubtitle,
    hasRich,
    hasReadMore,
    cmsSubtitleRich,
    cmsReadMore,
    customComponents,
  });
  // Has to stay below the hooks, which must run on each render even when there is nothing to show.
  if (!hasRich && !cmsSubtitle && !hasReadMore) return null;

  const text = content.baseRichContent ?? content.baseText;
  const height = isExpanded ? expandedHeight : collapsedHeight;
  // The link needs both heights: 60 closed and 180 open give one, while 60 and 60 give none, as
  // there is nothing to unfold. The transition also waits for both, and is left out for customers
  // who prefer reduced motion.
  const isMeasured = expandedHeight !== undefined && collapsedHeight !== undefined;
  const shared = {
    readMoreContent: content.readMoreContent,
    handleExpandedLayout,
    handleCollapsedLayout,
    animatedStyle: [{ height }, isMeasured && !isStill && EXPANDING],
    expanded: isExpanded,
    readMoreLinkButton: isMeasured && expandedHeight > collapsedHeight && (
      <ReadMoreLink
        onPress={() => setIsExpanded((isOpen) => !isOpen)}
        variant={isExpanded ? 'less' : 'more'}
      />
    ),
  };
  // Either reason is enough, but truncation decides the component: with both, TruncatedContent
  // gets the further content through the shared props.
  const isExpandable = cmsTruncation || hasReadMore;
  const expandable = cmsTruncation ? (
    <TruncatedContent
      {...shared}
      collapsedText={content.collapsedRichContent ?? content.collapsedText}
      expandedText={text}
    />
  ) : (
    <NonTruncatedContent {...shared} text={text} />
  );
  const body = isExpandable ? expandable : text;
  if (hideTitle) return body;
  return <Section title={t('rewardsHub.incentivesDetails.description.title')}>{body}</Section>;
}

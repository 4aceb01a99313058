/*
 * Turns a description's plain and rich text into ready elements, so that the caller has only to
 * pick which ones to show. The plain text and the rich text each come whole and cut short, while
 * the read-more part comes whole only. The rich and read-more elements are undefined unless their
 * flag is set, even if a value was passed.
 */
import { isPro } from '@frontend/design-system-core';
import { Text } from '@frontend/design-system-ui-kit-mobile';
import type { RichText } from '@frontend/rewards-core';
import { type CustomComponents, PortableTextRenderer } from './PortableTextRenderer';

const COLLAPSED_LINES = 3;

interface TextSectionContent {
  bodyText: string;
  hasRich: boolean;
  hasReadMore: boolean;
  cmsSubtitleRich?: RichText;
  cmsReadMore?: RichText;
  customComponents?: CustomComponents;
}

/** The pieces of a description, whole and cut to three lines. */
export function useTextSectionContent({
  bodyText,
  hasRich,
  hasReadMore,
  cmsSubtitleRich = [],
  cmsReadMore = [],
  customComponents,
}: TextSectionContent) {
  // Both plain texts share this look, so they differ in their line limit alone.
  const look = { tone: 'neutral', type: isPro ? 'body2' : 'body1' } as const;
  return {
    baseText: <Text {...look}>{bodyText}</Text>,
    collapsedText: (
      <Text {...look} numberOfLines={COLLAPSED_LINES}>
        {bodyText}
      </Text>
    ),
    readMoreContent: hasReadMore ? (
      <PortableTextRenderer customComponents={customComponents} value={cmsReadMore} />
    ) : undefined,
    baseRichContent: hasRich ? (
      <PortableTextRenderer customComponents={customComponents} value={cmsSubtitleRich} />
    ) : undefined,
    collapsedRichContent: hasRich ? (
      <PortableTextRenderer
        clampLines={COLLAPSED_LINES}
        customComponents={customComponents}
        value={cmsSubtitleRich.slice(0, 1)}
      />
    ) : undefined,
  };
}

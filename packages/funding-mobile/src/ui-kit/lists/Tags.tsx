/*
 * Draws tags as a wrapping row of badges, in a small or a medium size.
 */
import type { SpacingProps, Tone } from '@frontend/design-system-core';
import { Badge, Layout } from '@frontend/design-system-ui-kit-mobile';
import type { FundingSDKTag } from '@frontend/funding-sdk';

interface TagsProps extends Pick<SpacingProps, 'spacingBottom' | 'spacingTop'> {
  tags: readonly FundingSDKTag[] | undefined;
  isCompact?: boolean;
  defaultTone?: Tone;
}

export function Tags({ tags, isCompact = false, defaultTone = 'neutral', ...spacing }: TagsProps) {
  // Just a missing list draws nothing; an empty one still draws the row with its spacing.
  if (!tags) return null;
  return (
    <Layout {...spacing} gap={3} horizontal wrap>
      {tags.map((tag) => {
        // A plain string is short for a badge with that text, which then gets the default tone.
        const badge = typeof tag === 'string' ? { text: tag } : tag;
        return (
          <Badge
            key={badge.text}
            emphasis={badge.emphasis}
            size={isCompact ? 'sm' : 'md'}
            text={badge.text}
            tone={badge.tone ?? defaultTone}
          />
        );
      })}
    </Layout>
  );
}

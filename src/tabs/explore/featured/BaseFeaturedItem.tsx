/*
 * Draws the frame that the featured cards share, in layers: the picture or gradient, then the
 * backdrop, then the shade, then the content and the draft badge. The order matters, as the shade
 * has to darken a film as much as a picture for the words to stay legible.
 */
import { ColorThemeProvider, Foundation, type SpacingStep } from '@frontend/design-system-core';
import { GradientView, Layout } from '@frontend/design-system-ui-kit-mobile';
import { getCardGradient, transformImageSource } from '@frontend/explore-content';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { FeaturedSize } from '../../content';
import { DraftBadge } from './DraftBadge';
import { useFeaturedItemDimensions } from './measures';
import type { FeaturedCmsItem } from './model';

/**
 * The default shade pairs its four colors with four locations by position, so both arrays must
 * keep the same length.
 */
const { black } = Foundation.color;
/** Under the text, whatever the picture shows there. */
const SHADE = {
  default: {
    colors: [black['opacity-4'], black['opacity-8'], black['opacity-56'], black['opacity-72']],
    locations: [0, 0.35, 0.6, 1],
  },
  compact: { colors: [black['opacity-56'], black['opacity-4']], end: { x: 1, y: 0 } },
};

export interface BaseFeaturedItemProps {
  item: FeaturedCmsItem;
  /**
   * A step of the design system's spacing scale, not a number of points.
   */
  contentGap?: SpacingStep;
  size?: FeaturedSize;
  /** Over the picture, such as a film. */
  backdrop?: ReactNode;
  children?: ReactNode;
}

/** The picture of a card with its content on it, which is light in both themes. */
export function BaseFeaturedItem({
  item,
  contentGap = 2,
  size = 'default',
  backdrop,
  children,
}: BaseFeaturedItemProps) {
  // Only the height is fixed here; the width comes from what holds the card.
  const { height } = useFeaturedItemDimensions({ size });
  const isCompact = size === 'compact';
  // A compact card without a wide picture falls back to the ordinary one, and a card without
  // either gets its gradient.
  const uri = transformImageSource((isCompact && item.image_wide) || item.image);
  return (
    <View style={[styles.card, { height }]}>
      <Image
        aria-hidden
        resizeMode="cover"
        source={uri ? { uri } : getCardGradient(item.gradient)}
        style={styles.picture}
      />
      {backdrop}
      <GradientView {...SHADE[isCompact ? 'compact' : 'default']} style={StyleSheet.absoluteFill} />
      <ColorThemeProvider theme="trade-dark">
        <Layout gap={contentGap} grow justify="end" spacingHorizontal={5} spacingVertical={5}>
          {children}
        </Layout>
        {item.draft && <DraftBadge end={10} top={10} />}
      </ColorThemeProvider>
    </View>
  );
}

/**
 * The clipping makes the picture, film and shade follow the rounded corners.
 */
const styles = StyleSheet.create({
  card: { borderRadius: Foundation.borderRadius[7], overflow: 'hidden' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
});

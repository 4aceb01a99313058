/*
 * Maps the size of a featured card to its typography, buttons, spacing and icon placement. The
 * card's parts look their values up here instead of testing the size themselves, which keeps them
 * in step.
 */
import type { ButtonSize, SpacingStep, TextType } from '@frontend/design-system-core';
import type { ButtonProps } from '@frontend/design-system-ui-kit-mobile';
import type { FeaturedSize } from '../../content';

export interface FeaturedSizeConfig {
  /**
   * The compact size limits title and description to half the width, which keeps the words off the
   * other half of the picture.
   */
  title: { type: TextType; lineHeight?: number; maxWidth?: '50%' };
  description: { type: TextType; numberOfLines: number; isShown: boolean; maxWidth?: '50%' };
  /**
   * `secondary` is the look of the right button; the left one does not take its look from here.
   */
  button: { size: ButtonSize; secondary: Pick<ButtonProps, 'tone' | 'emphasis'> };
  /** `gap` stands before the buttons. */
  layout: { gap: SpacingStep };
  /** Above the text, or beside it. */
  icon: { size: 'sm' | 'md'; position: 'top' | 'left' };
}

/**
 * Typed as a full record, so a size added to `FeaturedSize` does not compile until it has an
 * entry.
 */
const SIZES: Record<FeaturedSize, FeaturedSizeConfig> = {
  default: {
    title: { type: 'editorial3', lineHeight: 26 },
    description: { type: 'body2', numberOfLines: 2, isShown: true },
    button: { size: 'sm', secondary: { tone: 'primary', emphasis: 'low' } },
    layout: { gap: 4 },
    icon: { size: 'md', position: 'top' },
  },
  compact: {
    title: { type: 'label2', maxWidth: '50%' },
    description: { type: 'body3', numberOfLines: 3, isShown: true, maxWidth: '50%' },
    button: { size: 'xxs', secondary: { tone: 'neutral', emphasis: 'low' } },
    layout: { gap: 3 },
    icon: { size: 'sm', position: 'left' },
  },
};

/** An editor may write a size that this version does not know. */
export const useSizeConfig = (size: FeaturedSize = 'default'): FeaturedSizeConfig =>
  SIZES[size] ?? SIZES.default;

import { Foundation, type SpacingProps, type SpacingStep } from '@frontend/design-system-core';
import { Children } from 'react';
import { Layout } from '../Layout';
import { BaseCarousel, type BaseCarouselProps } from './BaseCarousel';

export interface CarouselProps
  extends Omit<BaseCarouselProps, keyof SpacingProps | 'gap' | 'paddingHorizontal'>,
    Pick<SpacingProps, 'spacingBottom' | 'spacingTop' | 'spacingVertical'> {
  gap?: SpacingStep;
  /** Inside the row: the pages slide through it. */
  spacingHorizontal?: SpacingStep;
}

/** Pages to swipe through. It takes any number: one is a plain box, and none is nothing. */
export function Carousel({ gap = 0, spacingHorizontal = 0, ...props }: CarouselProps) {
  const { children, pageWidth, spacingBottom, spacingTop, spacingVertical, testID } = props;
  const count = Children.count(children);
  const padding = Foundation.spacing[spacingHorizontal];
  if (count === 0) return null;
  if (count > 1) {
    return <BaseCarousel {...props} gap={Foundation.spacing[gap]} paddingHorizontal={padding} />;
  }
  const width = pageWidth === undefined ? undefined : pageWidth + 2 * padding;
  return (
    <Layout
      {...{ spacingBottom, spacingTop, spacingVertical, testID }}
      style={{ width, paddingHorizontal: padding }}
    >
      {children}
    </Layout>
  );
}

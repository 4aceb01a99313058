import { Carousel, type CarouselProps } from '@frontend/design-system-ui-kit-mobile';
import { Fragment, type ReactElement } from 'react';

export const BannerCarousel = (props: CarouselProps) => (
  <Carousel {...props} gap={3} spacingHorizontal={5} />
);

export interface RecommendedBannersCarouselProps extends Omit<CarouselProps, 'children'> {
  /** A banner that is not recommended now is an empty entry. */
  banners: readonly (ReactElement | null | undefined | false)[];
}

export const RecommendedBannersCarousel = ({
  banners,
  ...props
}: RecommendedBannersCarouselProps) => (
  <BannerCarousel {...props}>
    {banners.filter(Boolean).map((banner, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a page is its position in the row
      <Fragment key={position}>{banner}</Fragment>
    ))}
  </BannerCarousel>
);

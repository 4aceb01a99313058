export {
  BannerCarousel,
  RecommendedBannersCarousel,
  type RecommendedBannersCarouselProps,
} from './BannerCarousel';
export { createRecommendedBannerHook } from './createRecommendedBannerHook';

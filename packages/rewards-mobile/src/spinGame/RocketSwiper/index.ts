export * from './BaseSwiper';
export * from './DefaultSwiper';
export * from './RocketSwiper';
export * from './SwiperHandleContent';
export * from './sizes';
export * from './swiperStyles';
export * from './useSwiperAnimation';

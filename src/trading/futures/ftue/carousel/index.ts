export * from './Carousel';
export * from './CarouselDots';
export * from './CarouselScreen';

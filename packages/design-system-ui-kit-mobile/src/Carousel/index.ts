export { BaseCarousel, type BaseCarouselProps, type CarouselHandle } from './BaseCarousel';
export { Carousel, type CarouselProps } from './Carousel';
export { Pagination, usePaginationStyle } from './Pagination';
export { ScrollRow } from './ScrollRow';
export { SnapRow, type SnapRowProps } from './SnapRow';

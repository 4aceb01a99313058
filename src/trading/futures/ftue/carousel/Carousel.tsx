/*
 * Combines a pager with a row of dots that also serves as its clock. The current dot asks for the
 * next page when its time is up, the pager scrolls there and reports the page, and that report
 * moves the dots on. A parent can scroll through the ref and hears of page changes through
 * `onPageChange`.
 */
import {
  type CarouselHandle,
  Layout,
  Carousel as Pager,
} from '@frontend/design-system-ui-kit-mobile';
import { useIsVisible } from '@frontend/hooks';
import { Children, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { CarouselDots } from './CarouselDots';

const ACTIVE_DOT_WIDTH = 32;

interface CarouselProps {
  /** One `CarouselScreen` for each page. */
  children: ReactNode;
  /** How long a page shows, in milliseconds. */
  duration?: number;
  onPageChange?: (page: number) => void;
  ref?: Ref<CarouselHandle>;
}

/** Pages that turn by themselves, until they are touched or left. */
export function Carousel({ children, duration, onPageChange, ref }: CarouselProps) {
  const pager = useRef<CarouselHandle>(null);
  const [page, setPage] = useState(0);
  const [isTouched, setIsTouched] = useState(false);
  const isVisible = useIsVisible();
  const isStill = useReducedMotion();
  // Holds the turning while the carousel is out of view, while a finger is on it, or where the
  // system asks for reduced motion. Scrolling by a dot or through the ref still works then.
  const isPaused = !isVisible || isStill || isTouched;
  const scrollToPage = (next: number) => pager.current?.scrollToPage(next);
  // Exposes only the scrolling, so the pager's own ref stays internal.
  useImperativeHandle(ref, () => ({ scrollToPage }));
  return (
    <Layout gap={5}>
      <View onTouchEnd={() => setIsTouched(false)} onTouchStart={() => setIsTouched(true)}>
        <Pager
          gap={5}
          onPageChange={(next) => {
            // The pager's report is the only thing that sets the page, so swipes, dot taps and
            // timed turns keep the dots in step alike.
            setPage(next);
            onPageChange?.(next);
          }}
          ref={pager}
          showPagination={false}
          spacingHorizontal={5}
        >
          {children}
        </Pager>
      </View>
      <CarouselDots
        activeDotWidth={ACTIVE_DOT_WIDTH}
        currentIndex={page}
        dotsCount={Children.count(children)}
        duration={duration}
        isPaused={isPaused}
        onDotTap={scrollToPage}
        onNext={() => scrollToPage(page + 1)}
      />
    </Layout>
  );
}

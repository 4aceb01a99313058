import { Layout } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';
import { CarouselDot, type CarouselDotProps } from './CarouselDot';

export interface CarouselDotsProps
  extends Pick<CarouselDotProps, 'activeDotWidth' | 'onNext'>,
    Partial<Pick<CarouselDotProps, 'duration' | 'isPaused' | 'shouldGrow'>> {
  /** Of the page that is shown. */
  currentIndex: number;
  dotsCount: number;
  onDotTap?: (index: number) => void;
}

/** One dot for each page. The current one fills while its page shows, and then asks for the next. */
export function CarouselDots({
  currentIndex,
  dotsCount,
  duration = 5000,
  isPaused = false,
  onDotTap,
  shouldGrow = true,
  ...dot
}: CarouselDotsProps) {
  const { t } = useTranslation();
  return (
    <Layout align="center" gap={3} horizontal justify="center">
      {Array.from({ length: dotsCount }, (_, index) => (
        <CarouselDot
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place in the row
          key={index}
          {...{ ...dot, duration, isPaused, shouldGrow }}
          accessibilityLabel={t('FUTURES.INTRO.PAGE', {
            page: String(index + 1),
            pages: String(dotsCount),
          })}
          isCurrent={index === currentIndex}
          isLast={index === dotsCount - 1}
          isPrevious={index < currentIndex}
          onPress={onDotTap && (() => onDotTap(index))}
        />
      ))}
    </Layout>
  );
}

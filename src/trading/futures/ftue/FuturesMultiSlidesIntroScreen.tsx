/*
 * Walks the customer through four pages on futures, and then opens the contract list. The carousel
 * reports the page it shows, and the button below either asks it for the next page or, on the last
 * one, leaves.
 */
import {
  Derivatives,
  RocketMoon,
  Security,
  TargetPrice,
} from '@frontend/design-system-mobile-illustrations';
import {
  Actions,
  type CarouselHandle,
  MainAction,
  Screen,
} from '@frontend/design-system-ui-kit-mobile';
import { useRef, useState } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { Carousel, CarouselScreen } from './carousel';
import { useTranslation } from './texts';
import { useFuturesFtue } from './useFuturesFtue';

/**
 * Each name is part of two text keys: `DIRECTION` gives `FUTURES.INTRO.DIRECTION.TITLE` and
 * `FUTURES.INTRO.DIRECTION.BODY`. `as const` keeps the names literal, so the keys built from them
 * stay exact types.
 */
const PAGES = [
  { name: 'DIRECTION', illustration: Derivatives },
  { name: 'LEVERAGE', illustration: RocketMoon },
  { name: 'LIMITS', illustration: Security },
  { name: 'COSTS', illustration: TargetPrice },
] as const;

/** Explains perpetual futures, and ends at the contracts. */
export function FuturesMultiSlidesIntroScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { markFtueAsSeen } = useFuturesFtue();
  const carousel = useRef<CarouselHandle>(null);
  // Follows the carousel's reports; pressing the button does not set it. So the button's text and
  // action also fit after the pages have turned by themselves.
  const [page, setPage] = useState(0);
  const isLast = page === PAGES.length - 1;
  // Only this way out marks the introduction as seen; closing it from the navigation bar does not.
  function leave() {
    markFtueAsSeen();
    navigation.popTo('FuturesContractSelect');
  }
  return (
    <Screen
      footer={
        <Actions>
          <MainAction
            onPress={() => (isLast ? leave() : carousel.current?.scrollToPage(page + 1))}
            text={t(isLast ? 'FUTURES.INTRO.CHOOSE' : 'FUTURES.INTRO.NEXT')}
          />
        </Actions>
      }
      header={<Screen.NavBar onClose={navigation.goBack} title={t('FUTURES.INTRO.TITLE')} />}
      scrollable
      testID="FuturesMultiSlidesIntroScreen"
    >
      <Screen.ScrollView>
        <Carousel onPageChange={setPage} ref={carousel}>
          {PAGES.map(({ name, illustration }) => (
            <CarouselScreen
              body={t(`FUTURES.INTRO.${name}.BODY`)}
              illustration={illustration}
              key={name}
              title={t(`FUTURES.INTRO.${name}.TITLE`)}
            />
          ))}
        </Carousel>
      </Screen.ScrollView>
    </Screen>
  );
}

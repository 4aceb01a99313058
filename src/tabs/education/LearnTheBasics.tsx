/*
 * Shows a short course on trading basics as a carousel with one button below. The button scrolls
 * on page by page and closes the screen from the last one. `page` is set by the carousel's own
 * `onPageChange`, so swiping and pressing keep the button's text in step.
 */
import { CalendarClock, Coins, PieChart, Wallet } from '@frontend/design-system-icons';
import {
  Actions,
  Carousel,
  type CarouselHandle,
  CircleIcon,
  Layout,
  MainAction,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useRef, useState } from 'react';
import { useRootNavigation } from '../../base/navigation';
import { CarouselPageContent } from './CarouselPageContent';
import { useTranslation } from './texts';

/**
 * The order is the order of the pages. `name` is part of the translation keys, and `as const`
 * keeps it a literal so that those keys can be checked by type.
 */
const PAGES = [
  { name: 'CRYPTO', icon: Coins },
  { name: 'AMOUNT', icon: Wallet },
  { name: 'REGULARLY', icon: CalendarClock },
  { name: 'SPREAD', icon: PieChart },
] as const;

export function LearnTheBasics() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const carousel = useRef<CarouselHandle>(null);
  const [page, setPage] = useState(0);
  // Pages count from 0, so with four entries the last is 3. Deriving it from the length lets a
  // page be added without touching the button.
  const isLast = page === PAGES.length - 1;
  return (
    <Screen
      footer={
        <Actions>
          <MainAction
            onPress={() =>
              isLast ? navigation.goBack() : carousel.current?.scrollToPage(page + 1)
            }
            text={t(isLast ? 'LEARN_THE_BASICS.DONE' : 'LEARN_THE_BASICS.NEXT')}
          />
        </Actions>
      }
      header={<Screen.NavBar onClose={navigation.goBack} title={t('LEARN_THE_BASICS.TITLE')} />}
      scrollable
      testID="LearnTheBasics"
    >
      <Screen.ScrollView>
        <Carousel onPageChange={setPage} ref={carousel} spacingHorizontal={5} gap={5}>
          {PAGES.map(({ name, icon }) => (
            <Layout key={name} gap={5} spacingVertical={5}>
              <CircleIcon emphasis="low" icon={icon} size="xxl" tone="brand" />
              <Text accessibilityRole="header" type="editorial3">
                {t(`LEARN_THE_BASICS.PAGES.${name}.TITLE`)}
              </Text>
              <CarouselPageContent i18nKey={`LEARN_THE_BASICS.PAGES.${name}.BODY`} />
            </Layout>
          ))}
        </Carousel>
      </Screen.ScrollView>
    </Screen>
  );
}

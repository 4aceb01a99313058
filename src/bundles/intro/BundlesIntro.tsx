/*
 * Explains bundles before a customer buys or browses them, either as a two-page carousel or as a
 * single page. The carousel screens share one component and differ in the text of the last button
 * and in what follows it. The screens that lead to a buy hand their route params and the setter of
 * the seen flag to `useGoOnToBuy`, and use the function it returns as the button's handler. The
 * one that leads to the search sets the flag itself.
 */
import { Balance, Bitcoin, PieChart } from '@frontend/design-system-icons';
import {
  Actions,
  Carousel,
  type CarouselHandle,
  Layout,
  MainAction,
  Screen,
  Text,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import { type ReactNode, useRef, useState } from 'react';
import { setHasSeenBundlesIntro } from '../../markets';
import { useRootNavigation, useRouteParams } from '../../navigation';
import { bundlesInfoService } from '../bundlesInfoService';
import { useTranslation } from '../texts';
import { type Bullet, BulletRow, IntroHeading, IntroPage } from './IntroPage';
import { useGoOnToBuy } from './useGoOnToBuy';

/**
 * The numbers complete the translation keys, so 2 reads `BULLET_2_TITLE` and `BULLET_2_SUBTITLE`.
 * `as const` keeps them as literals, which lets the built key be a literal type and not just a
 * string.
 */
const BULLETS = [
  { number: 1, icon: Bitcoin },
  { number: 2, icon: Balance },
  { number: 3, icon: PieChart },
] as const;

/**
 * Everything but `children` is passed on to `IntroHeading`, so the remaining props have to match
 * what that component takes.
 */
const Slide = ({
  children,
  ...heading
}: {
  title: string;
  text: ReactNode;
  children?: ReactNode;
}) => (
  <Layout gap={5} spacingHorizontal={5}>
    <IntroHeading {...heading} />
    {children}
  </Layout>
);

/** Why one would buy a bundle. */
function useBullets(): Bullet[] {
  const { t } = useTranslation();
  return BULLETS.map(({ number, icon }) => ({
    icon,
    title: t(`CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_${number}_TITLE`),
    text: t(`CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_${number}_SUBTITLE`),
  }));
}

function WhatBundlesAre() {
  const { t } = useTranslation();
  return (
    <Slide
      text={t('CRYPTO_BUNDLES.INTRO.SCREEN.SUBTITLE')}
      title={t('CRYPTO_BUNDLES.INTRO.SCREEN.TITLE')}
    >
      <Layout gap={5}>
        {useBullets().map((bullet) => (
          <BulletRow key={bullet.title} {...bullet} />
        ))}
      </Layout>
    </Slide>
  );
}

/**
 * The text is a fragment, not a string, because it ends in an inline link that opens a bottom
 * sheet; this is why the heading accepts a `ReactNode`.
 */
function WhoseTheyAre() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <Slide
      text={
        <>
          {t('CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_4_SUBTITLE')}
          <Text
            accessibilityRole="link"
            onPress={() => navigation.navigate('BundleIntroBottomSheet')}
            textDecorationLine="underline"
            type="body1"
          >
            {t('CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_4_SUBTITLE_LINK')}
          </Text>
        </>
      }
      title={t('CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_4_TITLE')}
    >
      <Layout align="center">
        <TextLink
          onPress={() => void bundlesInfoService.openBundlesFAQ()}
          text={t('CRYPTO_BUNDLES.INTRO.FAQ')}
        />
      </Layout>
    </Slide>
  );
}

function BundlesIntro({ lastText, onDone }: { lastText: string; onDone: () => void }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const carousel = useRef<CarouselHandle>(null);
  // Follows what the carousel reports, so a swipe changes the button's text just as a press does.
  const [page, setPage] = useState(0);
  // On page 0 this only asks the carousel to scroll; `page` changes when `onPageChange` fires. On
  // the second page it calls `onDone`. A third slide would need this test and the button's text
  // changed, as both treat any page but 0 as the last.
  function goOn() {
    if (page === 0) carousel.current?.scrollToPage(1);
    else onDone();
  }
  return (
    <Screen
      footer={
        <Actions>
          <MainAction
            onPress={goOn}
            text={page === 0 ? t('CRYPTO_BUNDLES.INTRO.NEXT') : lastText}
          />
        </Actions>
      }
      header={<Screen.NavBar onClose={navigation.goBack} />}
      scrollable
      testID="BundlesIntro"
    >
      <Screen.ScrollView>
        <Carousel onPageChange={setPage} ref={carousel}>
          <WhatBundlesAre />
          <WhoseTheyAre />
        </Carousel>
      </Screen.ScrollView>
    </Screen>
  );
}

/** Stands before a customer's first buy, and leads on to it. */
export function BundlesUnlockIntroScreen() {
  // `useGoOnToBuy` is a hook, although it is called within the props below: it has to run on every
  // render, so it can't be moved into a press handler or behind a condition.
  const { t } = useTranslation();
  const params = useRouteParams<'BundlesUnlockIntroScreen'>();
  return (
    <BundlesIntro
      lastText={t('CRYPTO_BUNDLES.INTRO.CONTINUE')}
      onDone={useGoOnToBuy(params, setHasSeenBundlesIntro)}
    />
  );
}

export function BundlesEducationScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <BundlesIntro
      lastText={t('CRYPTO_BUNDLES.INTRO.SEE_BUNDLES')}
      onDone={() => {
        // The flag is set only here, on the last button. Closing the screen from the bar leaves it
        // as it was.
        setHasSeenBundlesIntro();
        // `replace` takes the intro out of the stack, so going back from the search doesn't return
        // to it.
        navigation.replace('Search', { variant: 'explore', tab: 'bundle' });
      }}
    />
  );
}

/** The same on one page, for those who are taken to it. */
export function BundlesOnboardingIntro() {
  const { t } = useTranslation();
  const params = useRouteParams<'BundlesOnboardingIntro'>();
  return (
    <IntroPage
      action={{
        text: t('CRYPTO_BUNDLES.INTRO.CONTINUE'),
        onPress: useGoOnToBuy(params, setHasSeenBundlesIntro),
      }}
      bullets={useBullets()}
      testID="BundlesOnboardingIntro"
      text={t('CRYPTO_BUNDLES.INTRO.SCREEN.SUBTITLE')}
      title={t('CRYPTO_BUNDLES.INTRO.SCREEN.TITLE')}
    />
  );
}

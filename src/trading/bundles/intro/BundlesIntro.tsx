/*
 * Introduces bundles before a customer buys or browses them. Two of the screens share a carousel
 * of two slides and differ in the last button's text and in where it leads; the third puts the
 * first slide's points on a single page. The two that stand before a buy pass their route
 * parameters to `useGoOnToBuy`, while the education screen goes on to the search for bundles. Each
 * ties `setHasSeenBundlesIntro` to its final press; closing the carousel doesn't call it.
 */
import { Balance, Bitcoin, PieChart } from '@frontend/design-system-icons';
import { Bundles } from '@frontend/design-system-mobile-illustrations';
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
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import {
  IntroHeading,
  type IntroPoint,
  IntroPoints,
  IntroScreen,
} from '../../../components/IntroScreen';
import { setHasSeenBundlesIntro } from '../../../markets/markets';

import { bundlesInfoService } from '../bundlesInfoService';
import { useTranslation } from '../texts';
import { useGoOnToBuy } from './useGoOnToBuy';

/**
 * `as const` keeps each `number` a literal, so the keys built from it are typed as
 * 'BULLET_1_TITLE' and so on, not with any number in that place.
 */
const BULLETS = [
  { number: 1, icon: Bitcoin },
  { number: 2, icon: Balance },
  { number: 3, icon: PieChart },
] as const;

/**
 * Title and body pass through to the heading as rest props, and `children` follow below it.
 */
const Slide = ({
  children,
  ...heading
}: {
  title: string;
  body: ReactNode;
  children?: ReactNode;
}) => (
  <Layout gap={7} spacingHorizontal={5}>
    <IntroHeading illustration={Bundles} {...heading} />
    {children}
  </Layout>
);

/** Why one would buy a bundle. */
function usePoints(): IntroPoint[] {
  const { t } = useTranslation();
  return BULLETS.map(({ number, icon }) => ({
    icon,
    heading: t(`CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_${number}_TITLE`),
    body: t(`CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_${number}_SUBTITLE`),
  }));
}

function WhatBundlesAre() {
  const { t } = useTranslation();
  return (
    <Slide
      body={t('CRYPTO_BUNDLES.INTRO.SCREEN.SUBTITLE')}
      title={t('CRYPTO_BUNDLES.INTRO.SCREEN.TITLE')}
    >
      <IntroPoints points={usePoints()} />
    </Slide>
  );
}

/**
 * The body is a node and not a string because part of the sentence can be pressed: the nested
 * `Text` opens a sheet that says more.
 */
function WhoseTheyAre() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <Slide
      body={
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
  const [page, setPage] = useState(0);
  // On slide 0 a press only asks the carousel to scroll. `page` becomes 1 when the carousel
  // reports the change, and the next press then calls `onDone`. The button's text hangs on the
  // same `page`, so text and effect change together.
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
  const { t } = useTranslation();
  // `useGoOnToBuy` is a hook that returns the press handler, so it has to run on each render and
  // can't be moved into a callback.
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
        // Marks the intro as seen, then leaves. `replace` takes this screen off the stack, so
        // going back from the search doesn't lead into the intro again.
        setHasSeenBundlesIntro();
        navigation.replace('Search', { variant: 'explore', tab: 'bundle' });
      }}
    />
  );
}

/** The same on one page, for those who are taken to it. */
export function BundlesOnboardingIntro() {
  const { t } = useTranslation();
  // `useGoOnToBuy` and `usePoints` are called within the props below, which still counts as
  // calling them during render, so neither may be put behind a condition.
  const params = useRouteParams<'BundlesOnboardingIntro'>();
  return (
    <IntroScreen
      body={t('CRYPTO_BUNDLES.INTRO.SCREEN.SUBTITLE')}
      confirmText={t('CRYPTO_BUNDLES.INTRO.CONTINUE')}
      illustration={Bundles}
      onConfirm={useGoOnToBuy(params, setHasSeenBundlesIntro)}
      points={usePoints()}
      testID="BundlesOnboardingIntro"
      title={t('CRYPTO_BUNDLES.INTRO.SCREEN.TITLE')}
    />
  );
}

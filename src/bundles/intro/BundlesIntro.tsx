import { Balance, Bitcoin, PieChart } from '@frontend/design-system-icons';
import { Bundles } from '@frontend/design-system-mobile-illustrations';
import {
  Actions,
  Carousel,
  type CarouselHandle,
  CircleIcon,
  Illustration,
  Layout,
  MainAction,
  Screen,
  Text,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import { type ReactNode, useRef, useState } from 'react';
import { setHasSeenBundlesIntro } from '../../markets';
import { useRootNavigation, useRouteParams } from '../../navigation';
import { buildTradeRouteParams } from '../../trade/router/params';
import { bundlesInfoService } from '../bundlesInfoService';
import { useTranslation } from '../texts';

const BULLETS = [
  { number: 1, icon: Bitcoin },
  { number: 2, icon: Balance },
  { number: 3, icon: PieChart },
] as const;
const PICTURE_WIDTH = 160;

const Slide = ({
  title,
  text,
  children,
}: {
  title: string;
  text: ReactNode;
  children?: ReactNode;
}) => (
  <Layout gap={5} spacingHorizontal={5}>
    <Layout align="center">
      <Illustration source={Bundles} width={PICTURE_WIDTH} />
    </Layout>
    <Layout gap={2}>
      <Text accessibilityRole="header" textAlign="center" type="heading3">
        {title}
      </Text>
      <Text textAlign="center" tone="neutral" type="body1">
        {text}
      </Text>
    </Layout>
    {children}
  </Layout>
);

function WhatBundlesAre() {
  const { t } = useTranslation();
  return (
    <Slide
      text={t('CRYPTO_BUNDLES.INTRO.SCREEN.SUBTITLE')}
      title={t('CRYPTO_BUNDLES.INTRO.SCREEN.TITLE')}
    >
      <Layout gap={5}>
        {BULLETS.map(({ number, icon }) => (
          <Layout key={number} align="center" gap={4} horizontal>
            <CircleIcon emphasis="low" icon={icon} />
            <Layout flex>
              <Text type="label1">{t(`CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_${number}_TITLE`)}</Text>
              <Text tone="neutral" type="body2">
                {t(`CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_${number}_SUBTITLE`)}
              </Text>
            </Layout>
          </Layout>
        ))}
      </Layout>
    </Slide>
  );
}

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
  const [page, setPage] = useState(0);
  function goOn() {
    if (page === 0) return carousel.current?.scrollToPage(1);
    setHasSeenBundlesIntro();
    onDone();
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
  const navigation = useRootNavigation();
  const { asset } = useRouteParams<'BundlesUnlockIntroScreen'>();
  return (
    <BundlesIntro
      lastText={t('CRYPTO_BUNDLES.INTRO.CONTINUE')}
      onDone={() => navigation.replace('Trade', buildTradeRouteParams('buy', { receive: asset }))}
    />
  );
}

export function BundlesEducationScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <BundlesIntro
      lastText={t('CRYPTO_BUNDLES.INTRO.SEE_BUNDLES')}
      onDone={() => navigation.replace('Search', { variant: 'explore', tab: 'bundle' })}
    />
  );
}

/*
 * Draws the cards that introduce futures and bundles at the top of their lists. Both share one
 * layout with an icon, a line of text and a chevron, and differ in their text and in the optional
 * route they open.
 */
import { ChevronForwardSmall } from '@frontend/design-system-icons';
import { Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import type { ComponentProps } from 'react';
import { useOptionalRoute } from '../../../base/navigation';
import { CardIcon } from '../../../components/CardIcon';

import { useTranslation } from './texts';

interface IntroCardProps extends Pick<ComponentProps<typeof CardIcon>, 'iconName'> {
  text: string;
  onPress: () => void;
}

/**
 * The text sits in a flexible layout, so it takes the free width and keeps the chevron at the end;
 * longer text is cut after one line.
 */
const IntroCard = ({ iconName, text, onPress }: IntroCardProps) => (
  <Card onPress={onPress} spacingHorizontal={3} spacingVertical={2}>
    <Layout align="center" gap={4} horizontal>
      <CardIcon iconName={iconName} size={28} />
      <Layout flex>
        <Text numberOfLines={1} type="label2">
          {text}
        </Text>
      </Layout>
      <ChevronForwardSmall tone="dimmed" />
    </Layout>
  </Card>
);

export function PerpsIntroBanner() {
  const { t } = useTranslation();
  // The opener is undefined where the route doesn't exist, hence the optional call on press.
  const openIntro = useOptionalRoute('FuturesMultiSlidesIntroScreen');
  return (
    <IntroCard
      iconName="PerpetualFutures"
      onPress={() => openIntro?.(undefined)}
      text={t('HOME.PERPS_INTRO_CARD_TITLE')}
    />
  );
}

export function BundlesEducationBanner() {
  const { t } = useTranslation();
  const openEducation = useOptionalRoute('BundlesEducationScreen');
  function open() {
    trackingPlan.elementClicked({
      elementId: 'bundles-education',
      type: 'Button',
      displayedIn: 'BundlesEducationBanner',
    });
    // The click is recorded first, so it counts even where there is no screen to open.
    openEducation?.(undefined);
  }
  return <IntroCard iconName="Bundles" onPress={open} text={t('HOME.BUNDLES_INTRO_CARD_TITLE')} />;
}

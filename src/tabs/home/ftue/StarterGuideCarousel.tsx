/*
 * Shows the starter guide as a row of cards that scrolls sideways, together with the sheet that
 * explains the pressed card. The item id links the two: a press navigates with it, and the sheet
 * reads it back from the route to find its icon and texts. Which cards appear, and in what order,
 * is left to `getCarouselItems`.
 */
import { Card, InfoSheet, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { Dimensions, ScrollView, View } from 'react-native';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { SectionTitle } from '../list/SectionTitle';
import type { HomeFtueState } from './homeFtueState';
import {
  getCarouselItems,
  iconMap,
  type StarterGuideId,
  starterGuideNameMap,
} from './starterGuide';
import { useTranslation } from './texts';

/**
 * Read once when the module loads, so the card width derived from it stays fixed afterwards. For a
 * window of 390, 144 is 36.9 per cent, rounded to 37, which makes a card 144.3 wide.
 */
const WINDOW_WIDTH = Dimensions.get('window').width;
/** About 144 points, as a whole per cent of the window. */
const CARD_WIDTH = (WINDOW_WIDTH * Math.round((144 / WINDOW_WIDTH) * 100)) / 100;
const MARGIN = 16;
const GAP = 8;
/** A scrolling row cuts off what reaches beyond it, as the keyboard's ring around a card does. */
const RING_ROOM = 4;

interface CarouselItemProps {
  isFirst: boolean;
  isLast: boolean;
  title: string;
  description: string;
  itemId: StarterGuideId;
  onPress: () => void;
}

/**
 * Space goes before each card, and after the last one only, so gaps do not add up. Of three cards,
 * the first has 16 before it, the second 8, and the third 8 before and 16 after. A single card is
 * both first and last and gets 16 on either side.
 */
export function CarouselItem({ isFirst, isLast, itemId, ...item }: CarouselItemProps) {
  const Icon = iconMap[itemId];
  return (
    <View
      style={{
        width: CARD_WIDTH,
        marginStart: isFirst ? MARGIN : GAP,
        marginEnd: isLast ? MARGIN : 0,
      }}
    >
      <Card fullHeight onPress={item.onPress} paddingSize="none" variant="on-background">
        <Layout gap={2} spacing={5}>
          <Icon size="lg" tone="brand" />
          <Text spacingTop={2} type="label1">
            {item.title}
          </Text>
          <Text tone="neutral" type="body3">
            {item.description}
          </Text>
        </Layout>
      </Card>
    </View>
  );
}

/** A newcomer's questions, those of their step first. */
export function StarterGuideCarousel({ ftueState }: { ftueState: HomeFtueState }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // Tracking gets the name from the map rather than the id itself, and is told before the sheet
  // opens.
  function open(itemId: StarterGuideId) {
    const elementId = starterGuideNameMap[itemId];
    trackingPlan.elementClicked({ displayedIn: 'Home', elementId, type: 'Card' });
    navigation.navigate('StarterGuideSheet', { itemId });
  }
  // The items come back with translated texts and an `onPress` of their own, which are spread onto
  // the cards below.
  const items = getCarouselItems(ftueState, { t, open });
  // Leaves out the heading as well, which would otherwise stand over an empty row.
  if (items.length === 0) return null;
  // The padding of 4 inside the row and the margin of -4 around it cancel out: the ring gets its
  // room, and the neighbours stay where they were. Changing one without the other would shift the
  // layout.
  return (
    <>
      <SectionTitle title={t('HOME.FTUE.STARTER_GUIDE.HEADING')} />
      <ScrollView
        contentContainerStyle={{ paddingVertical: RING_ROOM }}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={{ marginVertical: -RING_ROOM }}
        testID="StarterGuide"
      >
        {items.map(({ id, ...item }, place) => (
          <CarouselItem
            key={id}
            {...item}
            isFirst={place === 0}
            isLast={place === items.length - 1}
            itemId={id}
          />
        ))}
      </ScrollView>
    </>
  );
}

export function StarterGuideSheet() {
  const { t } = useTranslation();
  // The id is the only parameter, so the sheet builds its content without the carousel.
  const { itemId } = useRouteParams<'StarterGuideSheet'>();
  return (
    <InfoSheet
      body={t(`HOME.FTUE.STARTER_GUIDE.BODY.${itemId}`)}
      icon={iconMap[itemId]}
      title={t(`HOME.FTUE.STARTER_GUIDE.TITLE.${itemId}`)}
    />
  );
}

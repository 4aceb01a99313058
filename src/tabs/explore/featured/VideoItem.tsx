/*
 * Shows a card whose background is a muted, looping film, and opens the full-screen player when
 * pressed. The picture is drawn at once, and the film is laid over it after the first render,
 * provided that the customer has not asked for reduced motion. The full-screen route gets the
 * film's address directly, without that delay.
 */
import { deferComponent } from '@frontend/app-core';
import { transformImageSource } from '@frontend/explore-content';
import { useIsVisible } from '@frontend/hooks';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useRootNavigation } from '../../../base/navigation';
import { CardActions, CardText } from './CardText';
import { FeaturedCard } from './FeaturedCard';
import { CardButtonFace, type FeaturedItemProps } from './items';
import { getCardId } from './model';
import { useTranslation } from './texts';

// The player is needed only where editors have placed a film.
const Film = deferComponent(
  () => import('../video/Film'),
  (module) => module.Film,
);

/** Nothing at first, so that the card and its neighbours are drawn before a film loads. */
export function useVideoUrl(url: string | undefined): string | undefined {
  // Undefined on the first render, even when an address is given.
  const [played, setPlayed] = useState<string>();
  // Effects run after the render is committed, so the film mounts in a second pass. A changed
  // address likewise takes one more render to come through.
  useEffect(() => setPlayed(url), [url]);
  return played;
}

/** Plays without sound while it is in sight; a press shows the film in full. */
export function VideoItem({ item, title: displayedIn, exploreTab, size }: FeaturedItemProps) {
  // All hooks run before the return for a missing film, so their order stays the same if one is
  // added later.
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // The item's title is the card's own, while `displayedIn` is the title of the section.
  const { title, description, image, left_cta: cta } = item;
  const video = transformImageSource(item.video);
  const uri = useVideoUrl(video);
  const isVisible = useIsVisible();
  const isStill = useReducedMotion();
  if (!video) return null;
  // Hands over all that the full-screen view needs, including the section, tab and card that the
  // press came from.
  const open = () =>
    navigation.navigate('ExploreFullScreenVideo', {
      video,
      image,
      title,
      description,
      cta,
      displayedIn,
      exploreTab,
      cardId: getCardId(item),
    });
  return (
    <FeaturedCard
      backdrop={
        uri &&
        !isStill && (
          <View style={StyleSheet.absoluteFill}>
            <Film isMuted isPlaying={isVisible} loop style={styles.film} uri={uri} />
          </View>
        )
      }
      item={item}
      onPress={open}
      size={size}
    >
      <CardText item={item} size={size} />
      <CardActions size={size}>
        <CardButtonFace size={size} text={t('EXPLORE.VIDEO.WATCH')} />
      </CardActions>
    </FeaturedCard>
  );
}

const styles = StyleSheet.create({ film: { width: '100%', height: '100%' } });

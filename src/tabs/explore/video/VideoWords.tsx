/*
 * Shows the title and description of the film on the current route, and a button when its call to
 * action leads somewhere. The parameters come from the route and not from props, so whoever opens
 * the screen has to supply them.
 */
import { Button, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { AssetTab } from '@frontend/explore-content';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import type { FeaturedCta } from '../featured/model';
import { useFeaturedCta } from '../featured/useFeaturedCta';

export interface FullScreenVideoParams {
  /** The address of the film, and of the picture that stands for it until it begins. */
  video: string;
  image?: string;
  title?: string;
  description?: string;
  cta?: FeaturedCta;
  displayedIn: string;
  exploreTab: AssetTab;
  /**
   * Not optional, unlike the fields above: a caller without a card has to say so with undefined.
   */
  cardId: string | undefined;
}

/**
 * One shared object, so that a missing action keeps the same identity from render to render.
 */
const NO_CTA: FeaturedCta = {};

/** What the film is about, and where it leads. */
export function VideoWords() {
  const { title, description, displayedIn, exploreTab, cardId, cta } =
    useRouteParams<'ExploreFullScreenVideo'>();
  const navigation = useRootNavigation();
  const [follow, text] = useFeaturedCta({
    displayedIn,
    title: title ?? '',
    cta: cta ?? NO_CTA,
    exploreTab,
    cardId,
    ctaPosition: 'left',
  });
  // The film is closed first, so the target opens from the screen beneath it. The other way round,
  // going back could close the target instead.
  function leave() {
    navigation.goBack();
    follow?.();
  }
  return (
    <>
      <Layout gap={2}>
        {title && (
          <Text accessibilityRole="header" type="heading5">
            {title}
          </Text>
        )}
        {description && (
          <Text tone="neutral" type="body2">
            {description}
          </Text>
        )}
      </Layout>
      {follow && <Button fullWidth onPress={leave} text={text} />}
    </>
  );
}

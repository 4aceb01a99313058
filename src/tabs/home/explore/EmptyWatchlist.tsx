/*
 * Fills the place of the watchlist when it holds no assets, with an explanation and a button that
 * opens the search in its watchlist variant. The tap is recorded before the screen changes.
 */
import { Star } from '@frontend/design-system-icons';
import { Button, CircleIcon, Container, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import type { useRootNavigation } from '../../../base/navigation';
import { useTranslation } from './texts';

interface EmptyWatchlistProps {
  /**
   * Only navigate is required, so a caller can hand in any object with that one method, and this
   * component needs no navigation hook of its own.
   */
  navigation: Pick<ReturnType<typeof useRootNavigation>, 'navigate'>;
}

export function EmptyWatchlist({ navigation }: EmptyWatchlistProps) {
  const { t } = useTranslation();
  function create() {
    trackingPlan.elementClicked({
      displayedIn: 'Home',
      elementId: 'CreateFavorites',
      type: 'Button',
    });
    // The variant goes along as a route parameter; it is what sets this visit to the search apart
    // from a plain one.
    navigation.navigate('Search', { variant: 'watchlist' });
  }
  return (
    <Container spacingHorizontal={5}>
      <Layout align="center" gap={2} spacingVertical={5}>
        <CircleIcon emphasis="high" icon={Star} size="lg" spacingBottom={3} tone="neutral" />
        <Text textAlign="center" type="label1">
          {t('HOME.EMPTY_WATCHLIST_TITLE')}
        </Text>
        <Text textAlign="center" tone="neutral" type="body2">
          {t('HOME.EMPTY_WATCHLIST_TEXT')}
        </Text>
        <Button
          accessibilityHint={t('ACCESSIBILITY.HOME.NEW_WATCHLIST_BUTTON_HINT')}
          emphasis="medium"
          onPress={create}
          spacingTop={4}
          text={t('HOME.CREATE_FAVORITES')}
        />
      </Layout>
    </Container>
  );
}

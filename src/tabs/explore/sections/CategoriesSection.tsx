/*
 * Shows the categories of a tab as picture cards in a row that scrolls sideways. The query comes
 * from useGetCategories, and QueryState turns it into placeholders or cards. Pressing a card
 * tracks it and opens the list view, which receives the category's own title and description along
 * with its name as the filter.
 */
import { ColorThemeProvider, Foundation } from '@frontend/design-system-core';
import {
  GradientView,
  Layout,
  QueryState,
  ScrollRow,
  Skeleton,
  Text,
  Touchable,
} from '@frontend/design-system-ui-kit-mobile';
import type { AssetTab, MarketGroupingItem } from '@frontend/explore-content';
import { Image, StyleSheet, View } from 'react-native';
import { useRootNavigation } from '../../../base/navigation';
import { StackedAssetsGroup } from '../../../markets/markets';
import type { ExploreCmsSection } from '../../content';

import { trackExploreButtonClick } from '../data/tracking';
import { ExploreSection } from './ExploreSection';
import { useGetCategories } from './useGetCategories';

const { black } = Foundation.color;
/**
 * Lies over the picture and under the text, to keep light text readable on bright pictures.
 */
const SHADE = [black['opacity-4'], black['opacity-64']];
const PLACEHOLDERS = ['first', 'second', 'third'];

/**
 * The order of the children is the order of drawing: picture, shade, then content. The dark theme
 * is forced inside because the text sits on a shaded picture whatever theme the app has. Without a
 * picture address the gradient image takes its place.
 */
const CategoryCard = ({ item, onPress }: { item: MarketGroupingItem; onPress: () => void }) => (
  <Touchable activeOpacity={1} activeScale={0.97} onPress={onPress}>
    <View style={styles.card}>
      <Image
        aria-hidden
        resizeMode="cover"
        source={item.cardImage?.uri ? { uri: item.cardImage.uri } : item.gradientImage}
        style={styles.picture}
      />
      <GradientView colors={SHADE} style={StyleSheet.absoluteFill} />
      <ColorThemeProvider theme="trade-dark">
        <Layout flex justify="between" spacingHorizontal={4} spacingVertical={4}>
          <StackedAssetsGroup
            assetNames={(item.userHubAssets ?? []).map(({ asset, asset_class }) => ({
              assetName: asset,
              assetClass: asset_class,
            }))}
            size="sm"
          />
          <View>
            <Text numberOfLines={1} type="label1">
              {item.title}
            </Text>
            <Text numberOfLines={2} tone="neutral" type="body3">
              {item.description}
            </Text>
          </View>
        </Layout>
      </ColorThemeProvider>
    </View>
  </Touchable>
);

/** Themes and sectors, each leading to what belongs to it. */
export function CategoriesSection({
  section,
  exploreTab,
}: {
  section: ExploreCmsSection;
  exploreTab: AssetTab;
}) {
  const navigation = useRootNavigation();
  const { title = '', title_meta: titleMeta, draft } = section;
  const categories = useGetCategories(exploreTab);
  // Hides the section only once an empty list has arrived. Undefined data goes on to QueryState,
  // which can show the placeholders.
  if (categories.data?.length === 0) return null;
  // The category's title is renamed to `name` so that it doesn't shadow the section's title, which
  // tracking needs. Missing texts become empty strings for the route.
  function open({ categoryName, title: name = '', description = '' }: MarketGroupingItem) {
    void trackExploreButtonClick(title, titleMeta, `Category-${categoryName}`, exploreTab);
    // ExploreSectionListView turns `category` into the single tag of its query, so this name has
    // to be the one the query knows, not the displayed title.
    navigation.navigate('ExploreSectionListView', {
      variant: 'mostPopular',
      title: name,
      subtitle: description,
      assetTab: exploreTab,
      category: categoryName,
    });
  }
  return (
    <ExploreSection draft={draft} overflowContent title={title}>
      <QueryState
        name="explore-categories"
        query={categories}
        skeleton={
          <ScrollRow gap={4}>
            {PLACEHOLDERS.map((key) => (
              <Skeleton key={key} style={styles.card} />
            ))}
          </ScrollRow>
        }
      >
        {(items) => (
          <ScrollRow gap={4}>
            {items.map((item) => (
              <CategoryCard item={item} key={item.categoryName} onPress={() => open(item)} />
            ))}
          </ScrollRow>
        )}
      </QueryState>
    </ExploreSection>
  );
}

/**
 * Cards and placeholders share the `card` size, so the row keeps its height when the data arrives.
 * The hidden overflow clips the absolutely placed picture and shade to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    width: 172,
    height: 148,
    overflow: 'hidden',
    borderRadius: Foundation.borderRadius[6],
    borderCurve: 'continuous',
  },
  picture: { position: 'absolute', width: '100%', height: '100%' },
});

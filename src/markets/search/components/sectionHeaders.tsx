/*
 * Draws the title rows between the sections of a search list, with an optional link at the right.
 * One base row does the layout; the two others fill it, one from a tab's label and one from a
 * header entry with its counts. Their links don't navigate but pass the tab to `onShowMore`.
 */
import { ChevronForwardSmall } from '@frontend/design-system-icons';
import { Layout, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import type { AssetTab } from '@frontend/explore-content';
import type { ReactElement } from 'react';
import type { HeaderEntry } from '../engine/entries';
import { assetTabToTranslatedLabel, useTranslation } from '../texts';

interface TitleProps {
  /**
   * A string is drawn as a header and also serves as the link's hint. An element is drawn as it
   * is, so it must bring its own role, and the link goes without a hint.
   */
  title: string | ReactElement;
  contentRight?: { title: string; onPress: () => void; hasChevron?: boolean };
}

export const SearchListTitleItem = ({ title, contentRight }: TitleProps) => (
  <Layout align="center" gap={4} horizontal justify="between" spacingBottom={2} spacingTop={5}>
    {typeof title === 'string' ? (
      <Text accessibilityRole="header" flexShrink={1} type="label1">
        {title}
      </Text>
    ) : (
      title
    )}
    {contentRight && (
      <Touchable
        accessibilityHint={typeof title === 'string' ? title : undefined}
        accessibilityRole="button"
        hitSlop={12}
        onPress={contentRight.onPress}
      >
        <Layout align="center" horizontal>
          <Text tone="brand" type="label2">
            {contentRight.title}
          </Text>
          {contentRight.hasChevron && <ChevronForwardSmall size="sm" tone="brand" />}
        </Layout>
      </Touchable>
    )}
  </Layout>
);

interface SectionProps {
  tab: AssetTab;
  onShowMore?: (tab: AssetTab) => void;
}

export function SearchListSectionItem({ tab, onShowMore }: SectionProps) {
  const { t } = useTranslation();
  // Without `onShowMore` the right side is undefined and the title stands alone.
  return (
    <SearchListTitleItem
      contentRight={onShowMore && { title: t('COMMON.SHOW_MORE'), onPress: () => onShowMore(tab) }}
      title={assetTabToTranslatedLabel(t, tab)}
    />
  );
}

/** Its link tells how many more there are. */
export function CountingHeaderItem({
  entry: { header, showMoreTab, itemsCount = 0, maxItems = 0, isPaginated },
  onShowMore,
}: {
  entry: HeaderEntry;
  onShowMore: (tab: AssetTab) => void;
}) {
  const { t } = useTranslation();
  // With 12 items of which 5 are shown, the link counts 7; a paginated section adds "+", since
  // later pages may hold more. Missing numbers count as 0, so an entry with a `showMoreTab` should
  // carry both.
  const more = { count: itemsCount - maxItems, plusSign: isPaginated ? '+' : '' };
  return (
    <SearchListTitleItem
      contentRight={
        showMoreTab && {
          title: t('SEARCH.SHOW_MORE_COUNT', more),
          onPress: () => onShowMore(showMoreTab),
          hasChevron: true,
        }
      }
      title={header}
    />
  );
}

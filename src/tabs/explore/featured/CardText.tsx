/*
 * Lays out the title, description and icon of a card, and the row of buttons below them. Both
 * parts read the same size configuration, so they must be given the same `size` to match.
 */
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { CardIcon, isCardIconName } from '../../../components/CardIcon';
import type { FeaturedSize } from '../../content';
import { FeaturedTitleText } from './FeaturedTitleText';
import type { FeaturedCmsItem } from './model';
import { useSizeConfig } from './sizeConfig';

/**
 * In layout points. A default card asks for "md" and gets 40, a compact one asks for "sm" and gets
 * 24.
 */
const ICON_SIZES = { sm: 24, md: 40 };

/** The words of a card, with the icon that some have. */
export function CardText({ item, size }: { item: FeaturedCmsItem; size?: FeaturedSize }) {
  const { title, description, icon } = useSizeConfig(size);
  const words = (
    <Layout gap={3} shrink>
      {item.title && <FeaturedTitleText {...title}>{item.title}</FeaturedTitleText>}
      {description.isShown && item.description && (
        <Text
          maxWidth={description.maxWidth}
          numberOfLines={description.numberOfLines}
          tone="neutral"
          type={description.type}
        >
          {item.description}
        </Text>
      )}
    </Layout>
  );
  // A missing or unknown icon name leaves the words alone, without an empty place beside or above
  // them.
  if (!isCardIconName(item.icon)) return words;
  return (
    <Layout align="start" gap={3} horizontal={icon.position === 'left'}>
      <CardIcon iconName={item.icon} size={ICON_SIZES[icon.size]} />
      {words}
    </Layout>
  );
}

/** Keeps the size's distance between the words and what can be pressed. */
export const CardActions = ({ size, children }: { size?: FeaturedSize; children: ReactNode }) => (
  <Layout gap={3} horizontal spacingTop={useSizeConfig(size).layout.gap}>
    {children}
  </Layout>
);

/*
 * Draws the heading of a portfolio section: its name, an optional figure and a chevron, in a row
 * that folds or unfolds the section when pressed. SectionHeader wraps that row in the top of a
 * card and adds the total of the section's holdings, while the bundles, futures and
 * empty-portfolio cards use SectionTitle alone and bring their own container. The fold itself is
 * kept in collapsedSections, so a title and the rows it governs follow the same stored value.
 */
import type { SpacingProps } from '@frontend/design-system-core';
import { ChevronDownSmall, ChevronTopSmall } from '@frontend/design-system-icons';
import { Container, Layout, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedAsset } from '@frontend/formatting-core';
import type { ReactNode } from 'react';
import { type BalanceSectionKey, getTotalValue } from '../../../markets/balances';
import { useLiveFigure } from '../../../markets/markets';

import { useTranslation } from '../texts';
import { useIsCollapsed$, useSectionVisibilityState } from './collapsedSections';
import type { PortfolioSection } from './listItems';

interface SectionHeaderProps {
  item: PortfolioSection;
  quoteAsset: string;
}

function SectionTotal({ item, quoteAsset }: SectionHeaderProps) {
  // Worked out from the holdings and the prices handed to the callback, not read from a stored
  // sum.
  const value = useLiveFigure((prices) => getTotalValue(item.holdings, prices));
  return (
    <Text type="value2" tone="neutral" testID="SectionTotal">
      {useFormattedAsset(value, quoteAsset, { isOwn: true })}
    </Text>
  );
}

interface SectionTitleProps extends Pick<SpacingProps, 'spacingVertical'> {
  /**
   * Serves both as the key under which the fold is stored and as the ending of the text key, so a
   * new section needs a text under PORTFOLIO.SECTIONS too.
   */
  section: BalanceSectionKey | 'bundles' | 'futures';
  total?: ReactNode;
}

/** Names a section; a press folds it. */
export function SectionTitle({ section, total, spacingVertical = 4 }: SectionTitleProps) {
  const { t } = useTranslation();
  const { toggleSectionVisibility } = useSectionVisibilityState();
  const isCollapsed = useIsCollapsed$(section);
  const Chevron = isCollapsed ? ChevronDownSmall : ChevronTopSmall;
  return (
    <Touchable
      accessibilityState={{ expanded: !isCollapsed }}
      onPress={() => toggleSectionVisibility(section)}
    >
      {/* The margins can be pressed too. */}
      <Layout
        horizontal
        align="center"
        justify="between"
        spacingHorizontal={5}
        spacingVertical={spacingVertical}
      >
        <Text type="label1">{t(`PORTFOLIO.SECTIONS.${section}`)}</Text>
        <Layout horizontal align="center" gap={2}>
          {total}
          <Chevron size="sm" tone="neutral" />
        </Layout>
      </Layout>
    </Touchable>
  );
}

/** The top of a section's card, with what the section is worth. */
export function SectionHeader(props: SectionHeaderProps) {
  const { section } = props.item;
  const isCollapsed = useIsCollapsed$(section);
  // Unfolded, this is only the top piece, and the rows below continue the card down to the one
  // marked isLast. Folded, no rows follow, so the card takes no position and stands by itself.
  return (
    <Container
      paddingSize="none"
      position={isCollapsed ? undefined : 'top'}
      spacingHorizontal={5}
      spacingTop={4}
    >
      <SectionTitle section={section} total={<SectionTotal {...props} />} />
    </Container>
  );
}

/*
 * Draws the header of a section with its name, its live total and a chevron, and folds or unfolds
 * the section on a press. The folded state is kept per section outside this component, so the list
 * can leave out the rows that belong to a folded header.
 */
import { ChevronDownSmall, ChevronTopSmall } from '@frontend/design-system-icons';
import { Container, Layout, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedAsset } from '@frontend/formatting-core';
import { useLiveFigure } from '../../markets';
import { useTranslation } from '../texts';
import { useIsCollapsed$, useSectionVisibilityState } from './collapsedSections';
import type { PortfolioSection } from './listItems';
import { getTotalValue } from './valuation';

interface SectionHeaderProps {
  item: PortfolioSection;
  balancesHidden: boolean;
  quoteAsset: string;
}

/**
 * A component of its own, so that a price tick renders the total again and not the whole header.
 */
function SectionTotal({ item, balancesHidden, quoteAsset }: SectionHeaderProps) {
  const value = useLiveFigure((prices) => getTotalValue(item.rows, prices));
  return (
    <Text type="value2" tone="neutral" testID="SectionTotal">
      {useFormattedAsset(value, quoteAsset, { obscure: balancesHidden })}
    </Text>
  );
}

/** Names a section and what it is worth; a press folds it. */
export function SectionHeader(props: SectionHeaderProps) {
  const { t } = useTranslation();
  const { toggleSectionVisibility } = useSectionVisibilityState();
  // The section also completes the text key, as in `PORTFOLIO.SECTIONS.fiat`, so a new section
  // needs a text of its own.
  const { section } = props.item;
  const isCollapsed = useIsCollapsed$(section);
  // A folded header stands alone and takes a whole container. Unfolded, it is only the top piece,
  // which the rows below continue and the last one closes.
  const Surface = isCollapsed ? Container : Container.Top;
  const Chevron = isCollapsed ? ChevronDownSmall : ChevronTopSmall;

  return (
    <Surface paddingSize="none" spacingTop={4} spacingHorizontal={5}>
      <Touchable
        accessibilityState={{ expanded: !isCollapsed }}
        onPress={() => toggleSectionVisibility(section)}
        spacingHorizontal={5}
        spacingVertical={4}
      >
        <Layout horizontal align="center" justify="between">
          <Text type="label1">{t(`PORTFOLIO.SECTIONS.${section}`)}</Text>
          <Layout horizontal align="center" gap={2}>
            <SectionTotal {...props} />
            <Chevron size="sm" tone="neutral" />
          </Layout>
        </Layout>
      </Touchable>
    </Surface>
  );
}

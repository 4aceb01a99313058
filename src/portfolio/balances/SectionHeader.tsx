import { ChevronDownSmall, ChevronTopSmall } from '@frontend/design-system-icons';
import { Container, Layout, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedAsset } from '@frontend/formatting-core';
import { useTranslation } from 'react-i18next';
import { useSectionVisibilityState } from './collapsedSections';
import type { SectionListItem } from './listItems';

interface SectionHeaderProps {
  item: SectionListItem;
  balancesHidden: boolean;
  quoteAsset: string;
}

/** Names a section and what it is worth; a press folds it. */
export function SectionHeader({ item, balancesHidden, quoteAsset }: SectionHeaderProps) {
  const { t } = useTranslation();
  const { toggleSectionVisibility } = useSectionVisibilityState();
  const { section, value, isCollapsed } = item;
  const amount = useFormattedAsset(value, quoteAsset, { obscure: balancesHidden });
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
            <Text type="body2" tone="neutral">
              {amount}
            </Text>
            <Chevron size="sm" tone="neutral" />
          </Layout>
        </Layout>
      </Touchable>
    </Surface>
  );
}

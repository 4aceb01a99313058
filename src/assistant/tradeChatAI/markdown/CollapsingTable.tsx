/*
 * Draws a markdown table with a button that shows or hides its further rows. useMarkdownTable
 * picks the header and rows out of the children and keeps the expanded state, while this component
 * places them and words the button. The count in the label is that of all rows, not of the hidden
 * ones.
 */
import { ChevronDownSmall, ChevronTopSmall } from '@frontend/design-system-icons';
import { Button, Layout } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TableFrame } from '../../../components/markdown';
import { useTranslation } from '../texts';
import { useMarkdownTable } from './useMarkdownTable';

export function CollapsingTable({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  const table = useMarkdownTable(children);
  return (
    <Layout gap={2}>
      <TableFrame>
        {table.tableHeader}
        <View role="rowgroup">{table.visibleRows}</View>
      </TableFrame>
      {table.canExpand && (
        <Button
          alignSelf="start"
          emphasis="none"
          iconEnd={table.isExpanded ? ChevronTopSmall : ChevronDownSmall}
          size="xs"
          text={
            table.isExpanded
              ? t('TRADE_CHAT_AI.CHAT.TABLE.LESS')
              : t('TRADE_CHAT_AI.CHAT.TABLE.MORE', { count: table.rowCount })
          }
          tone="neutral"
          onPress={table.toggleExpand}
        />
      )}
    </Layout>
  );
}

/*
 * Lays out a list item as a mark beside its text; the numbered and the bulleted item differ only
 * in the mark that they pass.
 */
import type { TextType } from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import type { KitTextProps } from '../../../core/kit';
import { useOneFundingDepComponents } from '../../context';

interface ListItemProps {
  type?: TextType;
  tone?: KitTextProps['tone'];
  children: ReactNode;
}

/**
 * The mark may not shrink and the text may, so a long text gives way beside a mark that stays
 * whole on one line.
 */
function MarkedListItem({
  mark,
  type = 'body2',
  tone = 'neutral',
  children,
}: ListItemProps & { mark: string }) {
  const { Layout, Text } = useOneFundingDepComponents();
  return (
    <Layout gap={2} horizontal>
      <Text flexShrink={0} numberOfLines={1} tone={tone} type={type}>
        {mark}
      </Text>
      <Text flexShrink={1} tone={tone} type={type}>
        {children}
      </Text>
    </Layout>
  );
}

export const NumberedListItem = ({ number, ...props }: ListItemProps & { number: number }) => (
  <MarkedListItem {...props} mark={`${number}.`} />
);

export const BulletListItem = (props: ListItemProps) => <MarkedListItem {...props} mark="•" />;

/*
 * Lays out a label on the left and a value on the right. Strings get the standard text style,
 * while elements are placed as they are and bring their own.
 */
import { type Tone, useIsDense } from '@frontend/design-system-core';
import { Layout, ListItem, Text } from '@frontend/design-system-ui-kit-mobile';
import type { ReactElement } from 'react';

/**
 * While loading, a placeholder replaces the value, even an element. The tone colours string values
 * only.
 */
export interface RowProps {
  label: string | ReactElement;
  value: string | ReactElement;
  loading?: boolean;
  valueTone?: Tone;
}

/** One fact about the order. */
export const Row = ({ label, value, loading, valueTone = 'primary' }: RowProps) => (
  <ListItem verticalPaddingSize={useIsDense() ? 'sm' : 'md'}>
    <ListItem.Left>
      {typeof label === 'string' ? (
        <Text tone="neutral" type="body2">
          {label}
        </Text>
      ) : (
        label
      )}
    </ListItem.Left>
    <ListItem.Right>
      {loading || typeof value === 'string' ? (
        <Text skeleton={loading} skeletonWidth={150} tone={valueTone} type="label2">
          {loading ? '' : value}
        </Text>
      ) : (
        <Layout align="end">{value}</Layout>
      )}
    </ListItem.Right>
  </ListItem>
);

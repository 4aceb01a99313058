import type { ReactNode } from 'react';
import { Layout } from '../Layout';

export interface ListItemBlockProps {
  children?: ReactNode;
  /** Decides alone, when given, whether the block takes the free width. */
  flex?: boolean;
  /** True for the left block and false for the right one, unless given. */
  expanded?: boolean;
  grow?: boolean;
  shrink?: boolean;
}

export const Left = ({ expanded = true, flex = expanded, ...props }: ListItemBlockProps) => (
  <Layout {...props} align="start" flex={flex} />
);

export const Right = ({ expanded = false, flex = expanded, ...props }: ListItemBlockProps) => (
  <Layout {...props} align="end" flex={flex} spacingStart={2} />
);

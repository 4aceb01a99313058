/*
 * Gives the tabs the same spacing and reports a tab's height with its id whenever its layout
 * changes. TabId is derived from TAB_CONFIG, so an entry added there widens the type.
 */
import { Layout } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import type { PageAsset } from '../params';

export const TAB_CONFIG = ['overview', 'orders', 'activity'] as const;
export type TabId = (typeof TAB_CONFIG)[number];

export interface TabProps {
  asset: PageAsset;
  isAuthenticated: boolean;
  onLayout: (height: number, tab: TabId) => void;
}

export const TabFrame = ({
  id,
  onLayout,
  children,
}: Pick<TabProps, 'onLayout'> & { id: TabId; children: ReactNode }) => (
  <Layout
    gap={5}
    spacingHorizontal={5}
    spacingTop={4}
    onLayout={({ nativeEvent }) => onLayout(nativeEvent.layout.height, id)}
  >
    {children}
  </Layout>
);

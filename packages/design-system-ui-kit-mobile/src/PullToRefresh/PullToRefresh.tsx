import { useTextColor } from '@frontend/design-system-core';
import { RefreshControl, type RefreshControlProps } from 'react-native';
import { useNavBarHeightContext } from '../NavBar';

/** The `refreshControl` of a screen's list; its spinner shows below the header. */
export const PullToRefresh = (props: RefreshControlProps) => (
  <RefreshControl
    progressViewOffset={useNavBarHeightContext().navBarHeight}
    {...props}
    tintColor={useTextColor({ tone: 'neutral' })}
  />
);

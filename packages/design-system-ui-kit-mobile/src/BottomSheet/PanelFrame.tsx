import { NavigationContext, NavigationRouteContext, StackActions } from '@react-navigation/native';
import { use } from 'react';
import { PanelGestureContext } from './PanelGestureContext';
import { SlidingPanel, type SlidingPanelProps } from './SlidingPanel';

export type PanelFrameProps = Pick<
  SlidingPanelProps,
  'accessibilityLabel' | 'children' | 'dismissible'
>;

/** Draws the sheet of a panel's route, which is a page over the one below. */
export function PanelFrame({ children, dismissible = true, ...props }: PanelFrameProps) {
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  const isGestureEnabled = use(PanelGestureContext);
  if (!navigation) return children;
  // A target marks the action as the customer's, like the swipe on a phone.
  const leave = () => {
    navigation.dispatch({ ...StackActions.pop(), target: navigation.getState().key });
    return !navigation.getState().routes.some(({ key }) => key === route?.key);
  };
  return (
    <SlidingPanel {...props} dismissible={dismissible && isGestureEnabled} onDismissed={leave}>
      {children}
    </SlidingPanel>
  );
}

import { NavigationContext, StackActions } from '@react-navigation/native';
import { use } from 'react';
import type { PanelFrameProps } from './PanelFrame';
import { SlidingPanel } from './SlidingPanel';

/** Browsers show a panel's route as a page over the one below: the sheet is drawn here. */
export function PanelFrame({ children, ...props }: PanelFrameProps) {
  const navigation = use(NavigationContext);
  if (!navigation) return children;
  // A target marks the action as the customer's, like the swipe on a phone.
  const leave = () => {
    navigation.dispatch({ ...StackActions.pop(), target: navigation.getState().key });
  };
  return (
    <SlidingPanel {...props} onDismissed={leave}>
      {children}
    </SlidingPanel>
  );
}

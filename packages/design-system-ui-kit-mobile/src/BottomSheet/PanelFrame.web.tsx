import { NavigationContext, StackActions } from '@react-navigation/native';
import { type ReactNode, use } from 'react';
import { SlidingPanel } from './SlidingPanel';

/** Browsers show a panel's route as a page over the one below: the sheet is drawn here. */
export function PanelFrame({
  accessibilityLabel,
  children,
}: {
  accessibilityLabel?: string;
  children: ReactNode;
}) {
  const navigation = use(NavigationContext);
  if (!navigation) return children;
  // A target marks the action as the customer's, like the swipe on a phone.
  const leave = () => {
    navigation.dispatch({ ...StackActions.pop(), target: navigation.getState().key });
  };
  return (
    <SlidingPanel accessibilityLabel={accessibilityLabel} onDismissed={leave}>
      {children}
    </SlidingPanel>
  );
}

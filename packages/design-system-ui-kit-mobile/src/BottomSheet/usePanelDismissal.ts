import { type NavigationAction, NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/**
 * The phone's back button names no source, and a swipe also names its navigator as the target;
 * a screen's own `goBack` has only a source.
 */
const isByCustomer = ({ type, source, target }: NavigationAction) =>
  (type === 'GO_BACK' || type === 'POP') && (source === undefined || target !== undefined);

/**
 * Calls back when the customer dismisses the panel that is the current route. Many callers go back
 * in answer to that and others don't, so the panel itself leaves afterwards if it is still there.
 */
export function usePanelDismissal(onDismiss: () => void) {
  const navigation = use(NavigationContext);
  const dismiss = useEffectEvent(onDismiss);

  useEffect(() => {
    let isLeaving = false;
    return navigation?.addListener('beforeRemove', (event) => {
      const { action } = event.data;
      if (isLeaving || !isByCustomer(action)) return;
      isLeaving = true;
      event.preventDefault();
      dismiss();
      const isStillThere = navigation.getState().routes.some(({ key }) => key === event.target);
      if (isStillThere) navigation.dispatch(action);
      isLeaving = false;
    });
  }, [navigation]);
}

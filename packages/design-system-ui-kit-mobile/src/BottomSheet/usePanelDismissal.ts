import { isAimedHere, isStepBack } from '@frontend/hooks';
import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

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
      if (isLeaving || !isStepBack(action) || !isAimedHere(action, navigation)) return;
      isLeaving = true;
      event.preventDefault();
      dismiss();
      const isStillThere = navigation.getState().routes.some(({ key }) => key === event.target);
      if (isStillThere) navigation.dispatch(action);
      isLeaving = false;
    });
  }, [navigation]);
}

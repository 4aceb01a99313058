import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useStackNavigation } from '../../../../base/navigation';
import type { DefineRouteParams } from '../../router/params';

/** Opens a sheet once when the route asks for it, which an error panel also does on the way back. */
export function useOpenOnMountPanel(
  params: DefineRouteParams,
  panel: DefineRouteParams['openOnMountPanelType'],
  open: () => void,
): void {
  const navigation = useStackNavigation<'Trade'>();
  const isAsked = useIsFocused() && params.openOnMountPanelType === panel;
  const openOnce = useEffectEvent(() => {
    navigation.setParams({ openOnMountPanelType: undefined });
    open();
  });
  useEffect(() => {
    if (!isAsked) return;
    // The navigator takes no action in the turn in which it shows a screen.
    const timer = setTimeout(openOnce, 0);
    return () => clearTimeout(timer);
  }, [isAsked]);
}

import { closeThen } from '@frontend/hooks';
import { useRootNavigation } from './useRootNavigation';

/** For the buttons of a sheet. A second tap would close the screen below, so it does nothing. */
export function useCloseThen() {
  const navigation = useRootNavigation();
  return (open?: () => unknown): void => {
    if (navigation.isFocused()) closeThen(navigation, () => open?.());
  };
}

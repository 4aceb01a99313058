import { Touchable, type TouchableProps } from '@frontend/design-system-ui-kit-mobile';
import { useBalancesVisibility } from './useBalancesVisibility';

/** An amount that a press hides, and all others with it. */
export function BalancesVisibilityToggle(props: Omit<TouchableProps, 'onPress'>) {
  const { toggleBalancesVisibility } = useBalancesVisibility();
  return <Touchable {...props} onPress={toggleBalancesVisibility} />;
}

import { NavigationContext } from '@react-navigation/native';
import { type DependencyList, type EffectCallback, useContext, useEffect } from 'react';

/** Runs while the screen is the one shown; outside any navigator it always is. */
export function useVisibleEffect(effect: EffectCallback, dependencies: DependencyList): void {
  const navigation = useContext(NavigationContext);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what it depends on
  useEffect(() => {
    let cleanUp: ReturnType<EffectCallback>;
    const show = () => {
      cleanUp ??= effect();
    };
    const hide = () => {
      cleanUp?.();
      cleanUp = undefined;
    };
    const ends = [navigation?.addListener('focus', show), navigation?.addListener('blur', hide)];
    if (navigation?.isFocused() ?? true) show();
    return () => {
      for (const end of ends) end?.();
      hide();
    };
  }, [navigation, ...dependencies]);
}

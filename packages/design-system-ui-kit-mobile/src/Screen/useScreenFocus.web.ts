import { NavigationContext } from '@react-navigation/native';
import { type RefObject, use, useEffect } from 'react';
import type { View } from 'react-native';
import { namePage } from './namePage';

/** A page that has only just loaded is read from its top. */
function isFocusLost(): boolean {
  const { activeElement, body } = document;
  if (!navigator.userActivation?.hasBeenActive) return false;
  return (
    !activeElement ||
    activeElement === body ||
    activeElement.closest('[inert], [aria-hidden="true"]') !== null
  );
}

function focusBeginning(screen: HTMLElement): void {
  const beginning = screen.querySelector<HTMLElement>('[role="heading"]') ?? screen;
  beginning.tabIndex = -1;
  beginning.dataset.beginning = '';
  beginning.focus({ preventScroll: true });
}

/**
 * Takes a screen out of the keyboard's reach while another tab or route is in front. When it comes
 * to the front, it takes a focus that has no place: to where it last was, or else to the heading.
 */
export function useScreenFocus(screen: RefObject<View | null>): void {
  const navigation = use(NavigationContext);
  useEffect(() => {
    const element = screen.current as unknown as HTMLElement | null;
    if (!element || !navigation) return;
    let last: HTMLElement | undefined;
    let stopNaming = () => {};
    // A tab has its label for a title.
    const isTab = navigation.getState()?.type === 'tab';
    const remember = ({ target }: FocusEvent) => {
      if (target instanceof HTMLElement) last = target;
    };
    const beginAtTitle = () => {
      const begins = document.activeElement?.matches('[data-beginning]');
      if (begins || isFocusLost()) focusBeginning(element);
    };
    const follow = () => {
      element.inert = !navigation.isFocused();
      stopNaming();
      if (element.inert) return;
      if (!isTab) stopNaming = namePage(element, beginAtTitle);
      if (isFocusLost()) last?.focus({ preventScroll: true });
      if (isFocusLost()) focusBeginning(element);
    };

    element.addEventListener('focusin', remember);
    const stops = [navigation.addListener('focus', follow), navigation.addListener('blur', follow)];
    follow();
    return () => {
      element.removeEventListener('focusin', remember);
      stopNaming();
      for (const stop of stops) stop();
    };
  }, [navigation, screen]);
}

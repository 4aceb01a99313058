import { computed, observable, opaqueObject } from '@legendapp/state';
import { useEffect } from 'react';
import type { DiscoverCardResult } from './card';
import { type CustomCardType, isCustomCardType } from './cardTypes';

/** True for each type whose card has said that it has nothing to show. */
export const discoverabilityCardsState$ = observable<Partial<Record<CustomCardType, boolean>>>({});
// Opaque, or the observable would take any two sets for the same.
export const cmsCardTypes$ = observable(opaqueObject(new Set<string>()));
export const carouselDisabled$ = observable(false);

/** Speaks of the custom cards only: simple cards report nothing. */
export const allCardsEmpty$ = computed(() => {
  if (carouselDisabled$.get()) return true;
  const types = [...cmsCardTypes$.get()];
  const isEmpty = discoverabilityCardsState$.get();
  return types.length > 0 && types.filter(isCustomCardType).every((type) => isEmpty[type]);
});

export const setCardEmpty = (type: CustomCardType, isEmpty: boolean): void =>
  void discoverabilityCardsState$.set((state) => ({ ...state, [type]: isEmpty }));

export const setCmsCardTypes = (types: Iterable<string>): void =>
  void cmsCardTypes$.set(opaqueObject(new Set(types)));

export const setCarouselDisabled = (isDisabled: boolean): void =>
  void carouselDisabled$.set(isDisabled);

export function useSetCardEmpty(type: CustomCardType, result: DiscoverCardResult): void {
  const isEmpty = result === 'EMPTY';
  useEffect(() => setCardEmpty(type, isEmpty), [type, isEmpty]);
}

/*
 * Registers the card routes, state and effects with the app; the route names must match the keys
 * in `screens.ts`.
 */
import { defineFeature, modal, screen } from '../../base/registry';
import { creditCardEffects } from './creditCardEffects';
import { creditCardReducer } from './creditCardSlice';
import type { DropdownOptions } from './dropdown/Dropdown';

export const routes = {
  root: {
    AddCardPciVault: screen(),
    /** `newCountryCode` is a choice that was made in the list of countries. */
    AddressCard: screen<{ newCountryCode?: string }>(),
    DropdownOptionsPanel: modal<DropdownOptions>(),
  },
};

export const feature = defineFeature({
  routes,
  // The dynamic import keeps the screens' code out of the initial load.
  screens: () => import('./screens'),
  reducers: { creditCard: creditCardReducer },
  effects: { creditCardEffects },
});

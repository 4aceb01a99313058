/*
 * Assigns a component to the name of each route in `feature.ts`, which imports this lazily.
 */
import { AddCardScreen } from './addCard/AddCardScreen';
import { AddressCardScreen } from './addCard/AddressCardScreen';
import { DropdownOptionsPanel } from './dropdown/DropdownOptionsPanel';

export const screens = {
  AddCardPciVault: AddCardScreen,
  AddressCard: AddressCardScreen,
  DropdownOptionsPanel,
};

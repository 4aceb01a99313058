/*
 * Gathers the card's screens under the names of their components.
 */
import { VorlanCardHub } from './hub/VorlanCardHub';
import { VorlanCardOnboarding } from './onboarding/VorlanCardOnboarding';

export const screens = { VorlanCardHub, VorlanCardOnboarding };

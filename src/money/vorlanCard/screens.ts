/*
 * Gathers the card area's two screens under their names.
 */
import { VorlanCardOnboarding } from './onboarding/VorlanCardOnboarding';
import { VorlanCardHub } from './VorlanCardHub';

export const screens = { VorlanCardHub, VorlanCardOnboarding };

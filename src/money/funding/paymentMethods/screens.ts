/*
 * Ties the route's name to its component; the name must match the one in the routes.
 */
import { PaymentMethodsSettingsScreen } from './PaymentMethodsSettingsScreen';

export const screens = { PaymentMethodsSettings: PaymentMethodsSettingsScreen };

/*
 * Opens this app's page in the system settings, without waiting for the outcome.
 */
import { Linking } from 'react-native';

export const openAppSettings = (): void => void Linking.openSettings();

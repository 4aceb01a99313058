/*
 * The native answers: codes are always readable, and the system settings can be opened.
 */
import { Linking } from 'react-native';

export const canReadCodes = (): boolean => true;

export const openCameraSettings: (() => void) | undefined = () => void Linking.openSettings();

/*
 * Hands `disabled` to the Android back-button hook as the handler's answer.
 */
import { useAndroidBackButton } from '@frontend/security-mobile';

export const useDisableAndroidBackPress = (disabled = true) => useAndroidBackButton(() => disabled);

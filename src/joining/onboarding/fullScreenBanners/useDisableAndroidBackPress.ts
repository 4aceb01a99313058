/*
 * Gives the Android back button a handler that returns the disabled flag; by React Native's
 * convention, true marks the press as handled, so the screen stays.
 */
import { useAndroidBackButton } from '@frontend/hooks';

/**
 * A screen that blocks the button only at times should pass false rather than skip the call, since
 * hooks must run on every render.
 */
export const useDisableAndroidBackPress = (disabled = true) => useAndroidBackButton(() => disabled);

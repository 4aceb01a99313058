import { AccessibilityInfo } from 'react-native';

/** Has a screen reader say what is otherwise only seen. */
export const announce = (text: string): void => AccessibilityInfo.announceForAccessibility(text);

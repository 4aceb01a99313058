import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Lets a screen reader read out a text that has come by itself. It shows nothing. */
export function Announcement({ text }: { text: string }) {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
  return null;
}

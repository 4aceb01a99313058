import { type ReactNode, useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

export interface ReadOutProps {
  /** What the children say. */
  text: string;
  isComplete: boolean;
  children: ReactNode;
}

/** Lets a screen reader read out a text that comes by itself, once it is complete. */
export function ReadOut({ text, isComplete, children }: ReadOutProps) {
  useEffect(() => {
    if (isComplete) AccessibilityInfo.announceForAccessibility(text);
  }, [text, isComplete]);
  return children;
}

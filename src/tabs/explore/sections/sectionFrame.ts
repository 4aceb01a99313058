import { createContext } from 'react';
import type { ViewProps } from 'react-native';

/** For the view of the section itself: one around it would take room while it is empty. */
export const SectionFrameContext = createContext<Pick<ViewProps, 'testID' | 'onLayout' | 'style'>>(
  {},
);

import { createContext } from 'react';

/** The option `gestureEnabled` of a panel's route, which a phone's own sheets follow by themselves. */
export const PanelGestureContext = createContext(true);

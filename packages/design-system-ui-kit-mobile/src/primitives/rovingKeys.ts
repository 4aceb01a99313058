import type { ViewProps } from 'react-native';

export type RovingRole = 'tab' | 'radio' | 'menuitem';

/** Phones have no arrow keys to move between the choices of a group. */
export const rovingKeys = (_role: RovingRole): ViewProps => ({});

import type { Role } from 'react-native';

/** What a menu offers: things to do, one choice, or several. */
export type MenuKind = 'actions' | 'single' | 'multiple';

export const menuItemRole = (_kind: MenuKind): Role => 'menuitem';

import type { MenuKind } from './menuItemRole';

const ROLES = { actions: 'menuitem', single: 'menuitemradio', multiple: 'menuitemcheckbox' };

/** Browsers announce a menu item as checked only under a role of its own. */
export const menuItemRole = (kind: MenuKind) => ROLES[kind];

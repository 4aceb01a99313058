/**
 * The cookie's name, shared by the phone's and browser's cookie code.
 */
export const SESSION_COOKIE_NAME = 'vorlan_session';

/** The browser's `I18nManager` always says left-to-right; the page itself knows. */
export const isRightToLeft = (): boolean => document.documentElement.dir === 'rtl';

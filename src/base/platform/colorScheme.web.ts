import type { ColorScheme } from '@frontend/app-core';

export { colorScheme$ } from './colorSchemeStream';

/** Browsers take the page's word for scroll bars and form controls only. */
export function setColorScheme(scheme: ColorScheme | undefined): void {
  document.documentElement.style.colorScheme = scheme ?? 'light dark';
}

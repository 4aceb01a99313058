import { readColor, useIsDarkTheme, useTheme } from '@frontend/design-system-core';
import { createElement } from 'react';

/**
 * Of a screen behind another. The navigators display none, whose views all measure 0, and lay
 * themselves out for that. On a phone, too, each keeps its size.
 */
const COVERED_SCREEN = '[aria-hidden="true"][style*="display: none"]';

/** The page behind the app, and the ring around what the keyboard has reached. */
export function PageStyle() {
  const theme = useTheme();
  const scheme = useIsDarkTheme() ? 'dark' : 'light';
  const background = readColor('BG', theme, 'main-bg');
  const focus = readColor('TYPE&ICONS', theme, 'brand');
  return createElement(
    'style',
    null,
    `:root { color-scheme: ${scheme}; }
    :root, body { background: ${background}; -webkit-font-smoothing: antialiased; }
    :focus { outline: none; }
    :focus-visible { outline: 2px solid ${focus}; outline-offset: 2px; }
    :is([role="dialog"], [data-beginning], input, textarea):focus-visible { outline: none; }
    ${COVERED_SCREEN} { display: flex !important; visibility: hidden; content-visibility: hidden; }
    /* A mouse brings lasting bars, which would take their width from the content. */
    @media (hover: hover) and (pointer: fine) { :not(textarea) { scrollbar-width: none; } }
    /* What the Tab key reaches is scrolled clear of what covers the screen's edges. */
    @media (hover: hover) and (pointer: fine) {
      * { scroll-padding-block: var(--covered-top, 0px) var(--covered-bottom, 0px); }
    }`,
  );
}

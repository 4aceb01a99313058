/** In a browser, the design system reads the keyboard's height from the viewport. */
export { Fragment as KeyboardProvider } from 'react';

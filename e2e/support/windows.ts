const phone = { hasTouch: true, isMobile: true };

/** Where the tests open the app: on a phone, unless they or `npm run screens` ask for another. */
export const WINDOWS = {
  phone: { ...phone, viewport: { width: 390, height: 844 } },
  narrow: { ...phone, viewport: { width: 320, height: 640 } },
  /** What a browser leaves of the lowest screen that is common, with a mouse. */
  laptop: { hasTouch: false, isMobile: false, viewport: { width: 1280, height: 593 } },
};

export type WindowName = keyof typeof WINDOWS;

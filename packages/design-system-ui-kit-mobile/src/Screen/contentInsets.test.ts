/** @jest-environment node */
import { contentInsets } from './contentInsets';

/**
 * Each case below overrides some of these. The spread is shallow, so a case that gives `spacing`
 * replaces both side paddings.
 */
const surroundings = {
  bottomPadding: true,
  hasFooter: false,
  hasHeader: true,
  navBarHeight: 90,
  safeArea: { top: 48, right: 0, bottom: 34, left: 0 },
  scrollable: false,
  spacing: { paddingLeft: 16, paddingRight: 16 },
};

// When scrolling, 58 is the lower safe area of 34 plus 24 of end spacing. With its own spacing, 98
// is the header's 90 plus 8, and `left` falls to 0.
it.each([
  ['lies between the header and the home bar', {}, { top: 90, bottom: 34 }],
  ['leaves the home bar to a footer', { hasFooter: true }, { top: 90, bottom: 0 }],
  ['ends with some room when it scrolls', { scrollable: true }, { top: 90, bottom: 58 }],
  ['reaches the edge without padding', { scrollable: true, bottomPadding: false }, { bottom: 0 }],
  ['starts at the upper edge without a header', { hasHeader: false }, { top: 0 }],
  ['clears the status bar itself if told', { hasHeader: false, hasSafeArea: true }, { top: 48 }],
  ['is left to itself if told', { hasHeader: false, hasSafeArea: false }, { top: 0, bottom: 0 }],
  ['adds its own spacing', { spacing: { paddingTop: 8 } }, { top: 98, left: 0 }],
])('the content %s', (_, change, expected) => {
  // `toMatchObject` compares only the edges that a case names.
  expect(contentInsets({ ...surroundings, ...change })).toMatchObject(expected);
});

import type { TextProps } from 'react-native';

/** The least that is left of the letters' size. Below it the line is cut. */
const SMALLEST = 0.5;

/** The size that the text is given, and the one that it has instead. */
const sizes = new WeakMap<HTMLElement, { given: string; fitting: string }>();

function fitLine(element: HTMLElement) {
  const { style } = element;
  const last = sizes.get(element);
  const given = last?.fitting === style.fontSize ? last.given : style.fontSize;
  style.fontSize = given;
  const { clientWidth, scrollWidth } = element;
  if (clientWidth > 0 && scrollWidth > clientWidth) {
    const size = Number.parseFloat(getComputedStyle(element).fontSize);
    // Both are rounded, and a fraction of a point too much would cut the line.
    const fitting = Math.floor((size * (clientWidth - 1)) / scrollWidth);
    style.fontSize = `${Math.max(fitting, size * SMALLEST)}px`;
  }
  sizes.set(element, { given, fitting: style.fontSize });
}

const watched = new WeakSet<HTMLElement>();

function watch(element: HTMLElement | null) {
  if (!element || watched.has(element)) return;
  watched.add(element);
  // Both let go of an element that has left the page.
  new ResizeObserver(() => fitLine(element)).observe(element);
  new MutationObserver(() => fitLine(element)).observe(element, {
    characterData: true,
    childList: true,
    subtree: true,
  });
  fitLine(element);
}

const FITTING = { ref: watch } as object;

/** Does what phones do for `adjustsFontSizeToFit`, which browsers don't know. */
export const fitToWidth = ({ adjustsFontSizeToFit }: TextProps): TextProps =>
  adjustsFontSizeToFit ? FITTING : {};

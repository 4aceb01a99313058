import { foundationTypeStyle } from '@frontend/design-system-core';

const STYLES = {
  small: foundationTypeStyle('vorlan/36/semibold'),
  medium: foundationTypeStyle('vorlan/48/semibold'),
  large: { ...foundationTypeStyle('vorlan/64/semibold'), lineHeight: 72 },
};

export type AmountFontSize = keyof typeof STYLES | 'auto';

function sizeFor(length: number) {
  if (length >= 18) return 'small';
  return length >= 14 ? 'medium' : 'large';
}

/** In "auto" the line keeps its height while the letters shrink, so that nothing below it moves. */
export function useAutoScaleFont(size: AmountFontSize, text: string, asset?: { asset: string }) {
  const isAuto = size === 'auto';
  return {
    typeStyle: STYLES[isAuto ? sizeFor(text.length + (asset?.asset.length ?? 0)) : size],
    lineHeight: STYLES[isAuto ? 'large' : size].lineHeight,
  };
}

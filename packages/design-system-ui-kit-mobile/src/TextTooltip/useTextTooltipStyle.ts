import { readColor, type Tone, useTextColor, useTheme } from '@frontend/design-system-core';

export function useTextTooltipStyle({ tone }: { tone: Tone }) {
  const theme = useTheme();
  const isMuted = tone === 'dimmed' || tone === 'disabled' || tone === 'inverted';
  return {
    borderColor:
      isMuted || tone === 'brand'
        ? 'transparent'
        : readColor('text-tooltip', theme, `border-${tone}`),
    contentColor: useTextColor({ tone }),
    hoverColor: readColor('text-link', theme, `content-${isMuted ? 'neutral' : tone}-hover`),
  };
}

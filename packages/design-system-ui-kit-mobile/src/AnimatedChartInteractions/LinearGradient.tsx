import { Defs, Stop, LinearGradient as SvgLinearGradient } from 'react-native-svg';

export const PRIMARY_GRADIENT_COLOR = '#9152CB';
export const SECONDARY_GRADIENT_COLOR = '#5E2BC8';

const STOPS = [
  ['0', PRIMARY_GRADIENT_COLOR],
  ['0.35', PRIMARY_GRADIENT_COLOR],
  ['0.55', SECONDARY_GRADIENT_COLOR],
  ['1', SECONDARY_GRADIENT_COLOR],
] as const;

/** Two colours from left to right, for drawings that take `url(#gradientId)` as their colour. */
export const LinearGradient = ({ gradientId }: { gradientId: string }) => (
  <Defs>
    <SvgLinearGradient id={gradientId} x1="0" y1="0" x2="1" y2="0">
      {STOPS.map(([offset, color]) => (
        <Stop key={offset} offset={offset} stopColor={color} stopOpacity={1} />
      ))}
    </SvgLinearGradient>
  </Defs>
);

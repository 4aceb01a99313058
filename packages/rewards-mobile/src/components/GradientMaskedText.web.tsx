import {
  DEFAULT_GRADIENT,
  type GradientMaskedTextProps,
  type GradientProps,
  useGradientBackdrop,
} from './maskedGradient';

function toCssGradient({ colors, locations, start, end }: GradientProps): string {
  const { x: fromX, y: fromY } = start ?? { x: 0, y: 0 };
  const { x: toX, y: toY } = end ?? { x: 0, y: 1 };
  // CSS counts from the top, clockwise.
  const angle = (Math.atan2(toX - fromX, fromY - toY) * 180) / Math.PI;
  const stops = colors.map((color, index) => {
    const location = locations?.[index];
    return location === undefined ? color : `${color} ${100 * location}%`;
  });
  return `linear-gradient(${angle}deg, ${stops.join(', ')})`;
}

/** Browsers can mask by no element, but they cut a background to the letters on it. */
export function GradientMaskedText({
  maskElement,
  gradientProps = DEFAULT_GRADIENT,
}: GradientMaskedTextProps) {
  const backgroundColor = useGradientBackdrop();
  return (
    <div
      style={{
        // Like any view; otherwise the background of a card would lie over it.
        position: 'relative',
        display: 'flex',
        flexDirection: 'column',
        backgroundColor,
        backgroundImage: toCssGradient(gradientProps),
        backgroundClip: 'text',
        WebkitBackgroundClip: 'text',
        WebkitTextFillColor: 'transparent',
      }}
    >
      {maskElement}
    </div>
  );
}
